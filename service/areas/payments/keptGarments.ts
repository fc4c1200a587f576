/*
 * Lets a signed-in customer price and buy garments from her totes. `preview` only reckons, while
 * `buy` checks that the items can still be sold, makes an order and starts its payment. Both look
 * the items up by id through `findItems`. The module also adds its sample orders to the order
 * seeds and fills in the order and promotion fields of a tote.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag, type World } from '../../core/World';
import { scene } from '../../pictures/addresses';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, signedIn } from '../customers/sessions';
import { stageOf, type Tote } from '../totes/Tote';
import { findToteItem } from '../totes/totesOf';
import { addItemOrder, itemsOf, ordersFor } from './itemOrders';
import { findOrder, orderSeeds, startPayment } from './orders';
import { type CodeChoice, previewItems, TIERED_PLAN } from './priceItems';
import { paidOrder, purchases, sampleItemOrders, unpaidOrder } from './sampleItemOrders';

/** A delivered tote carries the banner of the tiered discount. */
const totePromotion = seedFlag('totePromotion', [false, true]);

const BANNER: Answer<'OperationPlan'> = {
  ...TIERED_PLAN,
  new_banner_url: scene({
    productIds: ['101', '110', '113'],
    width: 933,
    height: 180,
    title: '留下喜欢的',
    subtitle: '3件9折',
    variant: 3,
  }),
  new_banner_width: 933,
  new_banner_height: 180,
  landing_page_url: ownAddress('/agreement'),
};

interface Choice extends CodeChoice {
  order_id?: string;
  tote_product_ids?: string[];
  payment_method_id?: number;
}

/**
 * Unknown ids drop out, so the result can be shorter than `ids`; `buy` compares the lengths to
 * notice that.
 */
const findItems = (world: World, customer: Customer, ids: string[] = []) =>
  ids.flatMap((id) => findToteItem(world, customer, id) ?? []);

function preview(customer: Customer, choice: Choice, world: World) {
  // An existing order takes precedence over the listed item ids, so paying it again is priced from
  // its own items.
  const order = findOrder(customer, choice.order_id);
  const items = order
    ? itemsOf(order)
    : findItems(world, customer, choice.tote_product_ids).map(({ item }) => item);
  return items.length > 0 ? previewItems(customer, items, choice) : null;
}

/** The payload has no `errors`: a refusal is an answer without an order. */
function buy(customer: Customer, { input }: { input: Choice }, world: World) {
  const found = findItems(world, customer, input.tote_product_ids);
  const items = found.map(({ item }) => item);
  // With two of three ids found, the lengths differ and nothing is sold. An unpaid order for the
  // same items is no obstacle, as `handOver` cancels it once this one is paid.
  const isForSale =
    items.length === input.tote_product_ids?.length &&
    items.every((item) => item.transition_state === 'with_customer') &&
    !ordersFor(customer, items).some((order) => order.isCharged);
  // An empty list of ids passes the checks above, so the missing first item has to be caught here.
  if (!found[0] || !isForSale) return {};

  // No code is picked for her here, whereas `preview` falls back on her best one.
  const code = input.promo_code ?? undefined;
  const order = addItemOrder(customer, { tote: found[0].tote, items, code });
  return startPayment(order, input.payment_method_id);
}

// `ordersOf` runs the seeds just once per customer, so this must happen before her orders are
// first read.
orderSeeds.push(sampleItemOrders);

export const keptGarments: Area = {
  flags: [unpaidOrder, paidOrder, purchases, totePromotion],

  resolvers: {
    Query: { multi_tote_transaction_preview: forSignedIn(preview) },
    Mutation: { CreateMultiToteTransaction: forSignedIn(buy) },
    Tote: {
      orders(tote: Tote, _args, request) {
        const customer = signedIn(request);
        return (
          customer && ordersFor(customer, tote.tote_products).filter((order) => order.successful)
        );
      },
      eligiable_operation_plans: (tote: Tote, _args, { world }) =>
        totePromotion.of(world) && stageOf(tote) === 'delivered' ? [BANNER] : [],
    },
  },
};
