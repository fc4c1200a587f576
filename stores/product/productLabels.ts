import type { Maybe } from '../records';

const ATTRIBUTES = new Map([
  ['fabric', '面料成分'],
  ['fit', '商品版型'],
  ['stretch', '弹力指数'],
  ['opacity', '透明指数'],
  ['thickness', '厚薄指数'],
  ['metal', '商品材质'],
  ['closure', '闭合方式'],
]);

const BODY_PARTS = new Map([
  ['bust', '胸部'],
  ['waist', '腰部'],
  ['shoulder', '肩部'],
  ['length', '长度'],
  ['inseam', '内腿长'],
  ['thigh', '大腿'],
  ['hips', '臀部'],
]);

const VERDICTS = new Map([
  ['tight', '太紧了'],
  ['fit', '合适'],
  ['loose', '太松了'],
  ['short', '太短了'],
  ['long', '太长了'],
]);

/** Splits a line such as "Fabric: 棉" into the attribute's label and its value. */
export function l10nForDetail(line: Maybe<string>): {
  localDescription?: string;
  localValue?: string;
} {
  // Some lines come with their colon doubled: "Fit: :修身".
  const [, name, localValue] = line?.match(/^([^:]*):(?: :?)?(.*)$/s) ?? [];
  if (name === undefined) return {};
  return { localDescription: ATTRIBUTES.get(name.toLowerCase()), localValue };
}

export function l10nForRatingKey(bodyPart: string): string {
  return BODY_PARTS.get(bodyPart.toLowerCase()) ?? bodyPart;
}

export function l10nForRatingValue(verdict: string): string {
  return VERDICTS.get(verdict.toLowerCase()) ?? verdict;
}
