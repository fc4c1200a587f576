import { testClient } from '../../testClient';

const HAD = '{ totes(filter: history, per_page: 99) { tote_products { product { title } } } }';
const FILL = `mutation { AutoFullToteCart(input: {}) { tote_cart {
  validate_result_v1 { success } clothing_items { product { title } }
} } }`;

test('“一键填满衣箱” fills her tote with garments that she has never had', async () => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { cart: 'empty' });
  const had = JSON.stringify((await ask(HAD)).data.totes);
  const { clothing_items, validate_result_v1 } = (await ask(FILL)).data.AutoFullToteCart.tote_cart;
  expect(validate_result_v1.success).toBe(true);
  const titles: string[] = clothing_items.map(
    (item: { product: { title: string } }) => item.product.title,
  );
  expect(titles.filter((title) => had.includes(title))).toEqual([]);
});
