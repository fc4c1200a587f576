import groupBy from 'lodash/groupBy';
import sortBy from 'lodash/sortBy';
import type { Product } from '../catalogue/sampleProducts';
import { currentSeason, SEASONS, seasonsApart } from '../catalogue/seasons';
import type { Customer } from '../customers/sampleCustomers';
import { isInHerSize } from './filterProducts';
import { keepApart } from './keepApart';
import type { ListArguments } from './ListArguments';

/** So many places at the head of a list go to what can be rented now. */
const SHOP_WINDOW = 6;

function withRentableFirst(products: Product[]): Product[] {
  const window = products.filter(({ swappable }) => swappable).slice(0, SHOP_WINDOW);
  return [...window, ...products.filter((product) => !window.includes(product))];
}

/**
 * A sort's name is read word by word ("season_and_in_stock_in_my_size_newest"), so that one never
 * seen before still does what it says. Without such words the products keep their order.
 */
export function sortProducts(
  products: Product[],
  { filters, sorts }: ListArguments,
  customer: Customer | null,
): Product[] {
  const says = (words: string) => filters?.sort?.includes(words) ?? false;
  if (filters?.ids) return sortBy(products, ({ id }) => filters.ids?.indexOf(id));
  if (says('closet') || says('perfect')) {
    return sortBy(
      products,
      ({ swappable }) => !swappable,
      (product) => says('in_my_size') && !isInHerSize(product, customer),
    );
  }

  // An option such as "summer_fall" means the season that is coming.
  const chosenSeason = SEASONS.find((known) => sorts?.season?.endsWith(known));
  const season = chosenSeason ?? (says('season') ? currentSeason() : null);
  const rankOf = (product: Product) =>
    [
      says('clothing_first') && product.type !== 'Clothing',
      says('in_my_size') && !isInHerSize(product, customer),
      season && seasonsApart(product.season, season),
    ]
      .map(Number)
      .join();

  const ordered = sortBy(products, ({ ageInHours, popularity }) => {
    if (says('newest')) return ageInHours;
    return says('recommended') ? -popularity : 0;
  });
  const ranks = sortBy(Object.entries(groupBy(ordered, rankOf)), ([rank]) => rank);
  return ranks.flatMap(([, equals]) => withRentableFirst(keepApart(equals)));
}
