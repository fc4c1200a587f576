/*
 * Refusing one category must also refuse the suit that contains it, which isRefused can tell only
 * from the title, and must leave the other suits alone.
 */
import { products } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { isRefused } from './isRefused';

test('who never wears shorts gets no suit with shorts either', () => {
  const customer_category_filters = { clothing_category_values: ['977'] };
  const customer = { customer_product_and_category_filter: { customer_category_filters } };
  const refused = products.filter(
    (product) => product.title.endsWith('套装') && isRefused(product, customer as Customer),
  );
  expect(refused.map(({ title }) => title)).toEqual(['杏橙西装短裤套装']);
});
