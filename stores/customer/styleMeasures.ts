import type { CustomerStyle } from './CustomerRecord';

type StyleMember = keyof CustomerStyle;

/** Measures that she has entered and not saved yet. */
export type ExtraMeasures = Partial<Record<StyleMember, unknown>>;

export const FIT_FIRST_MEASURES: StyleMember[] = [
  'height_inches',
  'weight',
  'shape',
  'waist_size',
  'hip_size_inches',
  'bust_size_number',
];

export const ALL_MEASURES: StyleMember[] = [...FIT_FIRST_MEASURES, 'shoulder_size', 'inseam'];

const PROFILE_MEASURES: StyleMember[] = [
  'top_size',
  'dress_size',
  'pant_size',
  'jean_size',
  'skirt_size',
  'shape',
  'shoulder_size',
  'bust_size_number',
  'waist_size',
  'hip_size_inches',
  'inseam',
];

/** The extra measures count instead of the style's, and none of them may be empty either. */
export function knowsMeasures(
  style: CustomerStyle,
  measures: StyleMember[],
  extra?: ExtraMeasures,
): boolean {
  return Object.values({ ...pick(style, measures), ...extra }).every(Boolean);
}

/** What the analytics profile holds of her style. */
export function toProfileProperties(style: CustomerStyle) {
  return pick(style, PROFILE_MEASURES);
}

function pick(style: CustomerStyle, members: StyleMember[]) {
  return Object.fromEntries(members.map((member) => [member, style[member] || '']));
}
