import groupBy from 'lodash/groupBy';
import once from 'lodash/once';
import range from 'lodash/range';
import sortBy from 'lodash/sortBy';
import { nth } from '../../core/nth';
import { seedFlag, type World } from '../../core/World';
import { accessoryDesigns } from '../../wardrobe/accessories/accessoryDesigns';
import { clothingDesigns, restyle } from '../../wardrobe/clothingDesigns';
import type { Design } from '../../wardrobe/Design';
import { keepApart } from '../listing/keepApart';
import { makeProduct, type Product } from './makeProduct';
import { slotIds } from './searchSlots';

export type { Product };

const FIRST_ID = 101;
const FIRST_EXTRA_ID = 2001;
const LARGE_CLOTHING_COUNT = 1000;

/** Carts, totes and orders name the first sixteen by id. */
const numbered = [
  ...clothingDesigns.slice(0, 12),
  ...accessoryDesigns.slice(0, 4),
  ...clothingDesigns.slice(12),
  ...accessoryDesigns.slice(4),
].map((design, index) => ({ id: String(FIRST_ID + index), design }));

/** Each category spread evenly over the whole length. */
function spreadOut<Piece extends { design: Design }>(pieces: Piece[]): Piece[] {
  const placed = Object.values(groupBy(pieces, ({ design }) => design.slotId)).flatMap((group) =>
    group.map((piece, index) => ({ piece, at: (index + 0.5) / group.length })),
  );
  return keepApart(sortBy(placed, 'at').map(({ piece }) => piece));
}

/** The newest first. */
export const products = spreadOut(numbered).map(({ id, design }, place) =>
  makeProduct(id, design, place),
);
export const clothes = products.filter(({ type }) => type === 'Clothing');
export const accessories = products.filter(({ type }) => type === 'Accessory');

/** The same cuts in other colours, made only when somebody asks for them. */
export const largeCatalogue = once(() => [
  ...products,
  ...range(LARGE_CLOTHING_COUNT - clothes.length).map((index) => {
    const design = restyle(nth(clothes, index).design, 1 + Math.floor(index / clothes.length));
    return makeProduct(String(FIRST_EXTRA_ID + index), design, products.length + index);
  }),
]);

export const catalogueSize = seedFlag('catalogue', ['normal', 'large']);

export const productsOf = (world: World) =>
  catalogueSize.of(world) === 'large' ? largeCatalogue() : products;

const byId = new Map(products.map((product) => [product.id, product]));

export function findProduct(id: string | undefined): Product | undefined {
  if (Number(id) >= FIRST_EXTRA_ID) return largeCatalogue().find((product) => product.id === id);
  return byId.get(String(id));
}

/** The same cut in its first further colours, which the large catalogue has. */
export function inOtherColors(id: string, count: number) {
  const place = clothes.findIndex((product) => product.id === id);
  return range(count).map((round) =>
    findProduct(String(FIRST_EXTRA_ID + place + round * clothes.length)),
  );
}

/** Tells the products that hang on one of the named search slots. */
export function inSlots(names: string) {
  const wanted = slotIds(names);
  return (product: Product) => wanted.some((id) => product.slotIds.includes(id));
}

/** A product in the size of the sample customers, as carts and orders hold it. */
export function inSampleSize(id: string) {
  const product = findProduct(id);
  if (!product) throw new Error(`There is no product ${id}.`);
  const sizes = product.product_sizes;
  return {
    product,
    product_size: sizes.find((size) => size.size_abbreviation === 'M') ?? sizes[0],
  };
}
