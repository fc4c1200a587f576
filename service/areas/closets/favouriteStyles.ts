import { scene } from '../../pictures/addresses';
import { clothes, inSlots } from '../catalogue/sampleProducts';

/** The garment on a style's tile hangs on both of its slots. */
type Row = [key: string, name: string, occasion: string, garment: string, collections: number[]];

// biome-ignore format: one line a style
const ROWS: Row[] = [
  ['executive', '干练精英', '精英职场', '套装', [17, 16, 12, 1, 14]],
  ['minimal', '都市简约', '都市简约', '外套', [9, 13, 12, 8, 3]],
  ['elegant', '优雅通勤', '优雅职场', '连衣裙', [22, 2, 1, 9, 21]],
  ['romantic', '甜美浪漫', '都市浪漫', '连衣裙', [18, 15, 11, 2, 22]],
  ['androgynous', '摩登中性', '摩登中性', '西装外套 裤子', [16, 13, 17, 19, 12]],
  ['casual', '休闲潮流', '休闲潮流', '上衣 外套', [14, 23, 24, 3, 20]],
  ['designer', '小众设计', '小众设计', '连衣裙 半裙', [19, 6, 8, 18, 21]],
  ['holiday', '度假文艺', '度假旅行', '连衣裙', [24, 20, 5, 23, 15]],
];

const TILE = { width: 316, height: 704 };

/** The options of the first persona question. A portrait has the id and name of her first style. */
export const favouriteStyles = ROWS.map(([key, content, occasion, garment, collections], index) => {
  const worn = clothes.filter(inSlots(occasion)).find(inSlots(garment));
  const productIds = worn ? [worn.id] : [];
  const image = scene({ ...TILE, productIds, title: content, variant: index });
  return { id: String(index + 1), key, content, image, collections };
});

/** Two looks side by side, for her who can't choose. */
const OPPOSITES = ['连衣裙', '西装外套'].flatMap((slot) => clothes.find(inSlots(slot))?.id ?? []);

export const unsureOption = {
  id: String(ROWS.length + 1),
  content: '我不确定',
  image: scene({ ...TILE, productIds: OPPOSITES, title: '我不确定', variant: ROWS.length }),
};
