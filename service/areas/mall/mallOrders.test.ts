/*
 * Takes one mall order through creation, payment, shipping and delivery, then checks that no
 * courier scan is dated before the order itself.
 */
import { testClient } from '../../testClient';

const CREATE = `mutation { CreateMallOrder(input: {
  product_size_ids: ["1041"], payment_method_id: -8, shipping_address: { address_1: "海棠路18号" }
}) { errors { message } } }`;
const ORDERS = `{ orders(order_type: MallOrder) {
  created_at mall_order_state outbound_label_scans { carrier_updated_at }
} }`;

test('no courier fetches a mall order before it was made', async () => {
  const { post, ask } = await testClient();
  await post('/_service/seed');
  await ask(CREATE);
  for (const action of ['payOrder', 'shipMallOrder', 'deliverMallOrder'])
    await post('/_service/do', { action });
  const [order] = (await ask(ORDERS)).data.orders;
  const times = order.outbound_label_scans.map(
    (scan: { carrier_updated_at: string }) => scan.carrier_updated_at,
  );
  expect(order.mall_order_state).toBe('complete');
  // The times are sorted as text, with the order's own among them, so the earliest comes first and
  // a scan at the same time still passes.
  expect([...times, order.created_at].sort()[0]).toBe(order.created_at);
});
