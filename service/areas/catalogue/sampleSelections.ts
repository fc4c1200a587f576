import { scene } from '../../pictures/addresses';
import type { ColorFamily } from '../../wardrobe/Design';
import { clothes, inSlots, type Product } from './sampleProducts';

const FIRST_ID = 901;
const FIRST_PICK_ID = 911;
const FIRST_MOOD_ID = 921;

const rentable = clothes.filter(({ swappable }) => swappable);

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
const selections = ROWS.map(([slug, name, slots], index) => {
  const products = rentable.filter(inSlots(slots));
  const { figures, ...shape } = slug.startsWith('next_week') ? TALL_TILE : STRIP;
  const productIds = products.slice(0, figures).map(({ id }) => id);
  const sign = scene({ productIds, variant: index, ...shape });
  return { id: FIRST_ID + index, slug, name, sign, selected: false, products };
});

// biome-ignore format: one line a pick
const PICKS: [name: string, slots: string, count: number][] = [
  ['通勤不费力', '优雅职场 年轻职场', 20],
  ['一条裙子出门', '连衣裙', 12],
  ['换季叠穿', '外套 毛衫', 8],
  ['晚宴盛装', '高贵优雅', 5],
  ['新中式', '汉服', 0],
];

/** The stylist has not filled the last one yet. */
export const stylistPicks = PICKS.map(([name, slots, count], index) => ({
  id: FIRST_PICK_ID + index,
  name,
  selected: false,
  products: rentable.filter(inSlots(slots)).slice(0, count),
}));

// biome-ignore format: one line a mood
const MOODS: [name: string, title: string, color: string, font: string, ...ColorFamily[]][] = [
  ['纯净', '纯净白', '#FFFFFF', '#5E5E5E', 'white'],
  ['温柔', '温柔奶油色', '#F1E4CF', '#7A6244', 'cream', 'brown'],
  ['心动', '心动粉', '#F3CDD0', '#8E4A52', 'pink', 'purple'],
  ['热烈', '热烈红', '#B8423F', '#FFFFFF', 'red'],
  ['明朗', '明朗黄', '#EFC468', '#6B4C10', 'yellow', 'orange'],
  ['自在', '自在绿', '#7C9A7E', '#FFFFFF', 'green'],
  ['沉静', '沉静蓝', '#5B7BA3', '#FFFFFF', 'blue'],
  ['利落', '利落黑灰', '#33343A', '#FFFFFF', 'black', 'gray'],
];

/** The colours of the personal closet. */
export const colourMoods = MOODS.map(([name, title, color, font_color, ...families], index) => {
  const products = clothes.filter(({ design }) => families.includes(design.colorFamily));
  const product_search_slot = { id: FIRST_MOOD_ID + index, name: title, products };
  return { name, title, color, font_color, product_search_slot };
});

const productsBySlot = new Map(
  [...selections, ...stylistPicks, ...colourMoods.map((mood) => mood.product_search_slot)].map(
    ({ id, products }) => [id, products],
  ),
);

export const isSelectedFor = (slotId: number, product: Product) =>
  productsBySlot.get(slotId)?.includes(product) ?? false;

const tiles = (prefix: string) => selections.filter(({ slug }) => slug.startsWith(prefix));

export const selectionSections = Object.entries({
  她们都在穿: tiles('same'),
  我的专属衣橱: [],
  // The app doesn't know this one.
  本周热门: selections.slice(0, 2),
  下周穿什么: tiles('next_week'),
  搭配师推荐: stylistPicks,
}).map(([name, product_search_slots], index) => ({
  id: String(index + 1),
  name,
  product_search_slots,
}));
