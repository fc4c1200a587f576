import { TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';
import { hoursSince } from '../../core/dates';
import type { Product } from '../catalogue/sampleProducts';
import { isSelectedFor } from '../catalogue/sampleSelections';
import type { Customer } from '../customers/sampleCustomers';
import { recommendSize } from '../toteCart/recommendSize';
import type { ListArguments } from './ListArguments';

const sizesInStock = ({ product_sizes }: Product) =>
  product_sizes.filter(({ swappable }) => swappable).map(({ size }) => size);

/** By her measures, else by her top size. With neither, any size in stock will do. */
export function isInHerSize(product: Product, customer: Customer | null): boolean {
  const { top_size: hers, bust_size_number, waist_size } = customer?.style ?? {};
  if (bust_size_number && waist_size) return !!recommendSize(customer, product)?.swappable;
  const letters = TOP_SIZES_ABBR.find(({ type }) => type === hers)?.name;
  return sizesInStock(product).some(
    (size) => !hers || [hers, letters, 'OS'].includes(size?.name ?? ''),
  );
}

/** Nothing chosen lets everything through. */
export const allows = (chosen: readonly unknown[] | null | undefined, values: unknown[]) =>
  !chosen?.length || values.some((value) => chosen.includes(value));

/** One of the choices within each filter and each section must hold. */
export function filterProducts(
  products: Product[],
  { filters, search_context }: ListArguments,
  customer: Customer | null,
): Product[] {
  const { ids, activated_since, ...chosen } = filters ?? {};
  const maxAge = activated_since
    ? Math.floor(hoursSince(activated_since))
    : Number.POSITIVE_INFINITY;
  const sections = (search_context?.product_search_sections ?? [])
    .map((section) => (section.product_search_slots ?? []).filter(({ selected }) => selected))
    .filter((slots) => slots.length > 0);

  return products.filter(
    (product) =>
      // Unlike the other lists, an empty list of ids finds nothing.
      (!ids || ids.includes(product.id)) &&
      allows(chosen.filter_terms, [product.type.toLowerCase(), product.category?.name]) &&
      allows(chosen.color_families, [product.design.colorFamily]) &&
      allows(chosen.temperature, product.design.temperatures) &&
      allows(chosen.in_brand_ids, [product.brand.id]) &&
      allows(
        chosen.in_stock_in_sizes,
        sizesInStock(product).map((size) => size?.abbreviation),
      ) &&
      (!chosen.in_stock_in_my_size || isInHerSize(product, customer)) &&
      (!chosen.in_product_mall || product.isInMall) &&
      product.ageInHours <= maxAge &&
      sections.every((slots) =>
        slots.some(({ id }) => product.slotIds.includes(id) || isSelectedFor(id, product)),
      ),
  );
}
