/*
 * Reduces a product's flags to one number through a chain of early returns, so the first condition
 * that holds decides and the order of the checks is the order of precedence. Null means that no
 * code applies: there is no product, the type is another one, or the product doesn't list the
 * size.
 */
import type { Maybe } from '../records';
import { DAQ_TYPE, type DaqType } from './DAQ_TYPE';

type Size = { id?: Maybe<string | number> };

export interface StockProduct {
  id?: Maybe<string | number>;
  disabled?: Maybe<boolean>;
  state?: Maybe<string>;
  swappable?: Maybe<boolean>;
  product_sizes?: Maybe<readonly Maybe<{ size?: Maybe<Size>; swappable?: Maybe<boolean> }>[]>;
}

const STOCK = {
  withdrawn: -100,
  comingSoon: -10,
  sizeUnknown: -2,
  sizeOut: -1,
  out: 0,
  available: 1,
  sizeAvailable: 2,
};

/** The stock code of a viewability record. Outside a list it is about the given size. */
export function getStockStatus(
  type: Maybe<DaqType>,
  product: Maybe<StockProduct>,
  isList = false,
  size?: Maybe<Size>,
): number | null {
  // A missing type counts as a product.
  if (!product || (type && type !== DAQ_TYPE.Product)) return null;
  if (product.disabled) return STOCK.withdrawn;
  if (product.state === 'future_active') return STOCK.comingSoon;
  // A null or absent flag counts as out, whatever the sizes say.
  if (!product.swappable) return STOCK.out;
  if (isList) return STOCK.available;
  if (!product.product_sizes || !size) return STOCK.sizeUnknown;

  const productSize = product.product_sizes.find((entry) => entry?.size?.id === size.id);
  if (!productSize) return null;
  return productSize.swappable ? STOCK.sizeAvailable : STOCK.sizeOut;
}
