import type { Customer } from '../customers/sampleCustomers';
import { makeStylingRun } from './stylingRun';

const SHIRTS = '972';
const SHORTS = 1003;

test.each([
  ['in her profile', [SHIRTS], [], '衬衣'],
  ['to the stylist', [], [{ mvp_option_id: SHORTS }], '短裤'],
])('the stylist picks nothing that she refuses %s', (_where, categories, answers, word) => {
  const customer = {
    customer_product_and_category_filter: {
      customer_category_filters: { clothing_category_values: categories },
    },
  } as unknown as Customer;
  const titlesFor = (...of: Parameters<typeof makeStylingRun>) =>
    makeStylingRun(...of)
      .recommend_styling_products.flatMap((pick) => [
        pick.product,
        ...pick.recommend_styling_product_units.flatMap(({ units }) =>
          units.map(({ product }) => product),
        ),
      ])
      .map(({ title }) => title)
      .join();
  expect(titlesFor({} as Customer, [], false)).toContain(word);
  expect(titlesFor(customer, answers, false)).not.toContain(word);
});

test('whoever refuses much still gets looks and garments', () => {
  const picksFor = (customer_product_filters: Customer['customer_product_filters']) =>
    makeStylingRun({ customer_product_filters } as Customer, [], false).recommend_styling_products;
  const looks = picksFor({ accessory_categories: ['handbags'] }).flatMap(
    (pick) => pick.recommend_styling_product_units,
  );
  expect(looks).toHaveLength(16);
  expect(
    looks.filter(({ units }) => units.some(({ product }) => /包$/.test(product.title))),
  ).toEqual([]);
  expect(picksFor({ prints: ['solid_color', 'stripes', 'plaid'] })).toHaveLength(5);
});
