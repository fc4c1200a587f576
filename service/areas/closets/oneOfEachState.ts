import compact from 'lodash/compact';
import { accessories, clothes, inSampleSize, type Product } from '../catalogue/sampleProducts';

const isGoneInSampleSize = ({ id, swappable }: Product) =>
  swappable && !inSampleSize(id).product_size?.swappable;

/** Sold out, rentable but not in her size, off the catalogue, rentable, and still to come. */
export const oneOfEachState = compact([
  clothes.find(({ swappable, disabled, state }) => !swappable && !disabled && state === 'active'),
  clothes.find(isGoneInSampleSize),
  clothes.find(({ disabled }) => disabled),
  accessories.find(({ swappable }) => swappable),
  clothes.find(({ state }) => state === 'future_active'),
]);
