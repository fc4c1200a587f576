import sortBy from 'lodash/sortBy';
import { chance } from '../../core/chance';
import { type SceneOptions, scene } from '../../pictures/addresses';
import { keepApart } from '../listing/keepApart';
import type { Product } from './sampleProducts';

const PIECES = 3;

/** The address of a picture with a few of these products, clothes first. The variant picks them. */
export function showcase(products: Product[], options: Omit<SceneOptions, 'productIds'>): string {
  const shuffled = keepApart(sortBy(products, ({ id }) => chance(id, options.variant ?? 0)));
  const shown = sortBy(shuffled, ({ type }) => type !== 'Clothing').slice(0, PIECES);
  return scene({ ...options, productIds: shown.map(({ id }) => id) });
}
