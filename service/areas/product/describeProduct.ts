/*
 * Writes the words of a product's page: its description with the digests inside it, its attributes
 * and its tags. Nothing is stored; the texts are picked by the product's id or follow from its
 * design, age, popularity and season.
 */
import compact from 'lodash/compact';
import type { Answer } from '../../core/Answer';
import { nth } from '../../core/nth';
import { isClothing } from '../../wardrobe/Piece';
import type { Product } from '../catalogue/sampleProducts';

// What stands in brackets is a digest.
const OF_GARMENTS = [
  '剪裁利落，[肩线与腰线都恰到好处]，上身显得人很精神。面料[柔软亲肤]，穿一整天也不觉得拘束。',
  '版型留有余量，[不挑身形]，走动时线条自然流畅。颜色[衬肤色]，和衣橱里的基础款都合得来。',
  '细节处理得很讲究，[走线细密平整]。质地[垂顺有分量]，在灯光下有柔和的光泽。',
];
const OF_ACCESSORIES = '线条简洁，[做工精致]，是整身造型的[点睛之笔]。';
const TIPS = [
  '\n搭配建议：配一双低跟鞋，[从办公室到晚餐]都合适。',
  '\n搭配建议：换上平底鞋和草编包，就是[轻松的周末]。',
  '',
];

export function describeProduct({ id, title, brand, type }: Product) {
  const praise = type === 'Clothing' ? nth(OF_GARMENTS, Number(id)) : OF_ACCESSORIES;
  const marked = `来自${brand.name}的${title}。${praise}${nth(TIPS, Number(id) >> 1)}`;

  let description = '';
  const product_digests: Answer<'ProductDigest'>[] = [];
  // Splitting at both brackets puts the digests at the odd places. Offsets count in the text
  // without brackets, with `stop` exclusive: 'ab[cd]e' gives 'abcde' and a digest from 2 to 4.
  // Titles and brand names must have no brackets, or the places shift.
  marked.split(/[[\]]/).forEach((text, place) => {
    const start = description.length;
    description += text;
    if (place % 2) product_digests.push({ text, start, stop: description.length });
  });
  return { description, product_digests };
}

const FABRICS: Record<string, string> = {
  silk: '100%桑蚕丝',
  satin: '醋酸纤维 72%，聚酯纤维 28%',
  leather: '羊皮革',
  denim: '棉 98%，氨纶 2%',
  wool: '羊毛 90%，羊绒 10%',
  tweed: '羊毛 55%，棉 45%',
};

const choice = (title: string, options: string, place: number) => ({
  title,
  options: options.split(' '),
  value: nth(options.split(' '), place),
});

export function attributesOf({ id, design, code }: Product): Answer<'ProductAttribute'>[] {
  const number = Number(id);
  const last = { title: '商品编号', value: code };
  if (!isClothing(design)) return [choice('风格', '简约 优雅 复古', number), last];

  const { pattern } = design.piece;
  const { temperatures } = design;
  // Cold is tested first, so a design for both cold and warm weather counts as thick: 2 picks 厚实,
  // 0 picks 轻薄.
  const warmth = temperatures.includes('cold') ? 2 : temperatures.includes('warm') ? 0 : 1;
  return compact([
    { title: '面料', value: FABRICS[pattern] ?? '棉 65%，莱赛尔 35%' },
    choice('版型', '修身 合身 宽松', number),
    choice('厚度', '轻薄 适中 厚实', warmth),
    choice('弹性', '无弹 微弹 高弹', number % 2),
    (pattern === 'silk' || pattern === 'satin') && { title: '打理', value: '容易褶皱' },
    last,
  ]);
}

/**
 * Gives one to three tags. New means under 7 * 24 = 168 hours, and both limits are strict: a
 * popularity of exactly 0.5 earns no tag.
 */
export const tagsOf = ({ ageInHours, popularity, season }: Product): Answer<'ProductTag'>[] =>
  compact([
    ageInHours < 7 * 24 && { title: '本周上新', font_color: '#e85c40', bg_color: '#fdece8' },
    popularity > 0.5 && { title: '人气热租', font_color: '#b9822f', bg_color: '#fbf2e2' },
    { title: season ? '当季之选' : '四季可穿', font_color: '#5e5e5e', bg_color: '#f3f3f3' },
  ]);
