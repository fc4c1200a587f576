/*
 * Builds the selections of clothes when the module loads, each with a picture of its first
 * products. The sections group these same selection objects by the start of their slug.
 */
import { scene } from '../pictures/addresses';
import { clothes, inSlots, type Product } from './sampleProducts';

/**
 * Ids follow the order of the rows, and isSelectedFor subtracts this again: 903 leads to the third
 * row.
 */
const FIRST_ID = 901;

// biome-ignore format: one line a selection
const ROWS: [slug: string, name: string, slots: string][] = [
  ['same_city', '同城的她', '都市简约 都市浪漫'],
  ['same_constellation', '同星座的她', '小众设计 高贵优雅'],
  ['same_age_range', '同龄的她', '年轻职场 休闲潮流'],
  ['same_occupation', '同行的她', '精英职场 优雅职场'],
  ['same_style_shape', '同身型的她', '连衣裙 半裙'],
  ['next_week_work', '上班穿', '衬衣 西装外套 套装 裤子'],
  ['next_week_date', '约会穿', '都市浪漫'],
  ['next_week_weekend', '周末穿', '休闲潮流 度假旅行'],
];

/** Carries its name in white, hence the dusk. */
const STRIP = { figures: 2, width: 636, height: 180, dusk: true };
const TALL_TILE = { figures: 1, width: 428, height: 644 };

/** The search slots of the swap screen, each with the clothes picked for it. */
export const selections = ROWS.map(([slug, name, slots], index) => {
  const products = clothes.filter(inSlots(slots)).filter(({ swappable }) => swappable);
  // The slug decides the shape: next_week rows show one figure in a tall tile, the others two in a
  // strip.
  const { figures, ...shape } = slug.startsWith('next_week') ? TALL_TILE : STRIP;
  const productIds = products.slice(0, figures).map(({ id }) => id);
  const sign = scene({ productIds, variant: index, ...shape });
  return { id: FIRST_ID + index, slug, name, sign, selected: false, products };
});

/**
 * Compares objects, not ids, so a copy of a product isn't found. An unknown slot id gives false.
 */
export const isSelectedFor = (slotId: number, product: Product) =>
  selections[slotId - FIRST_ID]?.products.includes(product) ?? false;

export const selectionSections = Object.entries({
  same: '她们都在穿',
  next_week: '下周穿什么',
}).map(([prefix, name], index) => ({
  id: String(index + 1),
  name,
  product_search_slots: selections.filter(({ slug }) => slug.startsWith(prefix)),
}));
