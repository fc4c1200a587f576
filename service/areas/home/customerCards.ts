import type { Area } from '../../core/Area';
import { seedFlag, type World } from '../../core/World';
import { inSampleSize } from '../catalogue/sampleProducts';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, seededCustomerOf, signedIn } from '../customers/sessions';
import { deliver } from '../totes/life';
import { currentTotesOf, placeTote } from '../totes/totesOf';

const FIRST_TOTE = { pastTotes: 0 };
const NO_TOTE_YET = { tote: 'none', pastTotes: 0 };

/** For each code, the flags that put her where the card finds her. */
// biome-ignore format: one line a code
const SITUATIONS = {
  first_tote_delivered_at_5day_not_place_order_next_tote_or_not_scheduled_pickup: FIRST_TOTE,
  first_tote_delivered_at_5day_not_wear: FIRST_TOTE,
  first_tote_delivered_next_tote_not_delivered_style_not_completed: { ...FIRST_TOTE, measures: 'incomplete' },
  return_remind_return_free_service_with_prev_tote: { newerTote: 'delivered', freeItems: 'selection' },
  return_remind_need_return_free_service_alone_not_scheduled_pickup: { freeItems: 'selection' },
  return_remind_delivered_more_then_48hour_not_scheduled_pickup: { newerTote: 'delivered' },
  return_remind_scheduled_pickup_and_delivered_at_48hour_without_shunfeng_route: { tote: 'returnBooked' },
  first_tote_without_place_order_without_tote_cart: { ...NO_TOTE_YET, entry: 'normal_question' },
  first_tote_without_place_order_without_pass_identity: { ...NO_TOTE_YET, unverified: true },
  first_tote_without_place_order_with_tote_cart: { ...NO_TOTE_YET, cart: 'full' },
  disabled_and_unscheduled_return_tote: { customer: 'expired' },
  tote_transaction_needs_payment: { unpaidOrder: true },
  remind_place_order_without_tote_in_hand: { tote: 'none' },
  remind_add_adviser: {},
};

type Code = keyof typeof SITUATIONS;

const card = seedFlag('card', [null, ...(Object.keys(SITUATIONS) as Code[])]);

const answeredBy = customerRecords(() => new Set<string | undefined>());

function cardOf(world: World, customer: Customer) {
  const card_code = card.of(world);
  if (!card_code || answeredBy(customer).has(card_code)) return null;
  const isAboutTote = card_code !== 'remind_add_adviser';
  return { card_code, tote: isAboutTote ? currentTotesOf(world, customer).at(-1) : null };
}

export const customerCards: Area = {
  flags: [{ ...card, implies: (code) => SITUATIONS[code as Code] }],

  // The lapsed member has otherwise sent everything back.
  onSeed(world) {
    if (card.of(world) !== 'disabled_and_unscheduled_return_tote') return;
    const customer = seededCustomerOf(world);
    if (!customer || currentTotesOf(world, customer).length > 0) return;
    deliver(placeTote(world, customer, { items: ['103', '105', '106'].map(inSampleSize) }), 240);
  },

  resolvers: {
    Query: {
      customer_card_v1(_root, _args, request) {
        const customer = signedIn(request);
        return customer ? cardOf(request.world, customer) : null;
      },
    },
    Mutation: {
      AnswerCustomerCard: forSignedIn((customer, { input }: { input: { card_code?: string } }) => {
        answeredBy(customer).add(input.card_code);
        return { errors: [] };
      }),
    },
  },
};
