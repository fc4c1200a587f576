/*
 * Holds the sample catalogue and finds products in it. When the module loads, each row becomes a
 * full product: its position gives the id and the brand, its category slot the type and the sizes.
 * A row whose slot is unknown stops the loading with an error. Other code then looks products up
 * by id, or takes one in the sample size.
 */
import type { Answer } from '../core/Answer';
import { ownAddress } from '../core/ownAddress';
import type { Cut } from '../pictures/drawGarment';
import { poster } from './pictures';
import { categorySlots } from './searchSections';

export type Product = Answer<'Product'> & {
  id: string;
  type: 'Clothing' | 'Accessory';
  product_sizes: Answer<'ProductSize'>[];
  cut: Cut;
  color: string;
};

const BRANDS = { qingwu: '青芜', sujian: '素笺', wanzhou: '晚舟', yunqi: '云栖' };

/**
 * Ids count from 1 in the order of BRANDS. One poster serves as the full, medium and thumb image.
 */
export const brands = Object.entries(BRANDS).map(([slug, name], index): Answer<'Brand'> => {
  const picture = poster(name, 600, 400);
  return {
    id: String(index + 1),
    name,
    slug,
    description: `${name}，为都市女性设计耐看、好穿的日常衣装。`,
    logo_url: poster(name, 200),
    image_url: picture,
    image_medium_url: picture,
    image_thumb_url: picture,
  };
});

type Row = [title: string, slot: number, cut: Cut, color: string, price: number];

/**
 * New rows belong at the end: one put in between would shift the id and the brand of every row
 * after it.
 */
const ROWS: Row[] = [
  ['砖红收腰大摆连衣裙', 971, 'dress', '#c4614c', 1280],
  ['雾蓝真丝衬衣', 972, 'blouse', '#b3c7da', 890],
  ['驼色系带风衣', 979, 'coat', '#cfab7e', 2380],
  ['墨绿百褶半裙', 976, 'skirt', '#5c8270', 760],
  ['奶油色羊毛套头衫', 980, 'sweater', '#f1e4c8', 980],
  ['烟灰高腰阔腿裤', 978, 'trousers', '#9b9ca3', 820],
  ['藏蓝无袖通勤连衣裙', 971, 'dress', '#55688f', 1160],
  ['珍珠白翻领衬衣', 972, 'blouse', '#fffdf9', 690],
  ['樱粉羊绒大衣', 979, 'coat', '#ebc3c1', 3280],
  ['姜黄伞摆半裙', 976, 'skirt', '#dcae4f', 680],
  ['香芋紫坑条毛衫', 980, 'sweater', '#bfaed2', 860],
  ['米色垂感长裤', 978, 'trousers', '#e2d5bd', 740],
  ['焦糖色翻盖手提包', 986, 'bag', '#b97c4b', 1680],
  ['金色水滴耳环', 983, 'earrings', '#e2c173', 360],
  ['宽檐度假草帽', 987, 'hat', '#e8d3a2', 420],
  ['酒红羊毛围巾', 991, 'scarf', '#a04f5b', 560],
];

const CLOTHING_SIZES = [
  { id: '1', name: 'X-Small', abbreviation: 'XS' },
  { id: '2', name: 'Small', abbreviation: 'S' },
  { id: '3', name: 'Medium', abbreviation: 'M' },
  { id: '4', name: 'Large', abbreviation: 'L' },
  { id: '5', name: 'X-Large', abbreviation: 'XL' },
];
/**
 * Accessories have this size only, so product 113, the bag, has the single product size 1139.
 */
const ONE_SIZE = { id: '9', name: 'One Size', abbreviation: 'OS' };

/** The app finds the close-up by its "_CU", and the large picture by "zoom_" for "giant_". */
function photosOf(productId: string): Answer<'ProductPhoto'>[] {
  // The size stands before the view, as in giant_detail_CU, so swapping "giant_" for "zoom_" gives
  // an address that exists too. The photo ids of product 101 are 1010 and 1011.
  return ['front', 'detail_CU'].map((view, index) => {
    const address = (size: string) =>
      ownAddress(`/pictures/products/${productId}/${size}_${view}.svg`);
    return {
      id: `${productId}${index}`,
      medium_url: address('medium'),
      giant_url: address('giant'),
      zoom_url: address('zoom'),
      product_detail_photos: [],
    };
  });
}

export const products = ROWS.map(([title, slotId, cut, color, price], index): Product => {
  const id = String(101 + index);
  const slot = categorySlots.find((known) => known.id === slotId);
  if (!slot) throw new Error(`${title} has no category.`);
  const { name, clothing } = slot;
  // Brands take turns, so the fifth row has the first brand again. A coat fills two tote slots,
  // anything else one. Members pay 60 percent, rounded to a whole number: 1280 becomes 768.
  return {
    id,
    title,
    cut,
    color,
    type: clothing ? 'Clothing' : 'Accessory',
    category: { id: String(slotId), name, clothing, accessory: !clothing },
    brand: brands[index % brands.length],
    state: 'active',
    disabled: false,
    swappable: true,
    tote_slot: cut === 'coat' ? 2 : 1,
    full_price: price,
    member_price: Math.round(price * 0.6),
    catalogue_photos: photosOf(id),
    catalogue_color_photos: [],
    feed: { items: [] },
    parts: [],
    product_sizes: (clothing ? CLOTHING_SIZES : [ONE_SIZE]).map((size) => ({
      id: `${id}${size.id}`,
      size,
      size_abbreviation: size.abbreviation,
      swappable: true,
    })),
  };
});

/**
 * Ids are text and compared strictly, so a number must be turned into a string first. An undefined
 * id finds nothing.
 */
export const findProduct = (id: string | undefined) =>
  products.find((product) => product.id === id);

/** A product in the size of the sample customers, as carts and orders hold it. */
export function inSampleSize(id: string) {
  const product = findProduct(id);
  if (!product) throw new Error(`There is no product ${id}.`);
  // Clothes come in M. Accessories have no M and fall back to their first size, OS.
  const sizes = product.product_sizes;
  return {
    product,
    product_size: sizes.find((size) => size.size_abbreviation === 'M') ?? sizes[0],
  };
}
