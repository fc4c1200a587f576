import { hoursSince } from '../../core/dates';
import type { Product } from '../catalogue/sampleProducts';
import { isSelectedFor } from '../catalogue/sampleSelections';
import type { Customer } from '../customers/sampleCustomers';
import { recommendSize } from '../toteCart/recommendSize';
import type { ListArguments } from './ListArguments';

const sizesInStock = ({ product_sizes }: Product) =>
  product_sizes.filter(({ swappable }) => swappable).map(({ size }) => size);

/** As recommended to her. Until she has told her bust or her top size, any size in stock will do. */
export function isInHerSize(product: Product, customer: Customer | null): boolean {
  const { top_size, bra_size, bust_size_number } = customer?.style ?? {};
  return top_size || bra_size || bust_size_number
    ? !!recommendSize(customer, product)?.swappable
    : sizesInStock(product).length > 0;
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
