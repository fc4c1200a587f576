/*
 * Plays 25 rounds of filling, ordering and sending back through the service's own interface. Each
 * round reads her history before it fills the cart, so that the new pieces can be compared with
 * the earlier ones by title.
 */
import { testClient } from '../../testClient';

const HAD = '{ totes(filter: history, per_page: 99) { tote_products { product { title } } } }';
const FILL = `mutation { AutoFullToteCart(input: {}) { tote_cart {
  validate_result_v1 { success } clothing_items { product { title } }
} } }`;
const ORDER = `mutation { ToteCartCheckoutV2(input: { subscription_type_express_type_id: "2",
  shipping_address: { full_name: "周雨桐", telephone: "13900001111", state: "广东省",
    city: "深圳市", district: "南山区", address_1: "海棠路18号" } }) { tote { id } } }`;

interface Item {
  product: { title: string };
}

test('“一键填满衣箱” fills her tote with what is new to her, and at last with what she has sent back', async () => {
  const { post, ask } = await testClient();
  const act = (action: string, details: object) => post('/_service/do', { action, ...details });
  const titlesOf = (items: Item[]) => items.map(({ product }) => product.title);
  await post('/_service/seed', { cart: 'empty' });

  let inHand: string[] = [];
  for (let count = 1; count <= 25; count++) {
    // Every round ends in an order, so one tote is granted anew each time.
    await act('setTotesLeft', { count: 1 });
    const past: { tote_products: Item[] }[] = (await ask(HAD)).data.totes;
    const had = past.flatMap(({ tote_products }) => titlesOf(tote_products));
    const { tote_cart } = (await ask(FILL)).data.AutoFullToteCart;
    const filled = titlesOf(tote_cart.clothing_items);
    const again = (titles: string[]) => filled.filter((title) => titles.includes(title));

    // The count is compared along with the result only so that a failure shows its round.
    expect([count, tote_cart.validate_result_v1]).toEqual([count, { success: true }]);
    expect(again(inHand)).toEqual([]);
    // For nine rounds nothing may repeat. From the tenth on, returned pieces may come again, but
    // those of the tote still with her may not.
    if (count < 10) expect(again(had)).toEqual([]);
    const { tote } = (await ask(ORDER)).data.ToteCartCheckoutV2;
    // She has sent back all but this one.
    for (const { id } of (await ask('{ totes(filter: current) { id } }')).data.totes)
      if (id !== tote.id) await act('receiveTote', { toteId: id });
    inHand = filled;
  }
});
