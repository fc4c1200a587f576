/*
 * Checks the table of cards from outside: which kind a code has, which panel options it gets, and
 * what its buttons do. `offersOf` runs each button against a fake navigation and writes down what
 * was called, so a whole card can be compared with one literal. The gateway and the customer
 * service are mocked.
 */
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import { findCard, getValidCustomerCard } from './customerCards';

jest.mock('@/api/gateway');
jest.mock('@/common/customerService/CustomerService', () => ({
  CustomerService: { toCustomerService: jest.fn() },
}));

const tote = { id: 7 };
const OVERDUE = 'return_remind_delivered_more_then_48hour_not_scheduled_pickup';
const FREE_ITEMS = 'return_remind_need_return_free_service_alone_not_scheduled_pickup';

/** The first question, or each button with what it does; a highlighted one has a star. */
function offersOf(code: string, about: object | null = tote) {
  // Only reminders have `buttons`. A questionnaire is told by its first question, and the
  // advisor's card or an unknown code gives null.
  const card = findCard(code);
  if (!card || !('buttons' in card))
    return card && 'questionnaire' in card ? card.questionnaire.start : null;

  return card.buttons.map(({ value, type, act }) => {
    // The label comes first and the calls follow in order. For a highlighted 去归还 with tote 7 the
    // list becomes '去归还*', 'RateTote', { toteId: 7 }.
    const done: unknown[] = [type ? `${value}*` : value];
    // `navigate` adds its arguments one by one, while `push` adds a single string, so the two
    // can't be mistaken for each other.
    const navigation = {
      navigate: (...route: unknown[]) => done.push(...route),
      push: (route: string) => done.push(`push ${route}`),
    };
    // Set anew for each button, so that 'chat' lands in the list of the button that is being run.
    jest.mocked(CustomerService.toCustomerService).mockImplementation(() => void done.push('chat'));
    // The list is compared right after this, so only what `act` does synchronously is seen.
    act?.(navigation as unknown as AppNavigation, about as CustomerCard['tote']);
    return done;
  });
}

const LATER = ['稍后再说'];

// biome-ignore format: one line a case
test.each<[string, number, unknown]>([
  ['first_tote_delivered_at_5day_not_place_order_next_tote_or_not_scheduled_pickup', 1, 'question_whether_received_tote'],
  ['first_tote_delivered_at_5day_not_wear', 1, 'question_whether_satisfied'],
  ['first_tote_delivered_next_tote_not_delivered_style_not_completed', 1, 'question_whether_received_flexible_rule'],
  ['return_remind_return_free_service_with_prev_tote', 2, [LATER, ['去归还*', 'RateTote', { toteId: 7 }]]],
  [FREE_ITEMS, 2, [LATER, ['去归还*', 'ToteReturn', { toteId: 7, isOnlyReturnToteFreeProduct: true }]]],
  [OVERDUE, 2, [LATER, ['去归还*', 'RateTote', { toteId: 7 }]]],
  ['return_remind_scheduled_pickup_and_delivered_at_48hour_without_shunfeng_route', 2, [['我知道了']]],
  ['first_tote_without_place_order_without_tote_cart', 3, [['立即开启*', 'ConfirmName']]],
  ['first_tote_without_place_order_without_pass_identity', 3, [LATER, ['联系客服*', 'chat']]],
  ['first_tote_without_place_order_with_tote_cart', 3, [LATER, ['去下单*', 'push ShoppingCar']]],
  ['disabled_and_unscheduled_return_tote', 4, [['去归还', 'RateTote', { toteId: 7 }], ['去续费*', 'push JoinMember']]],
  ['tote_transaction_needs_payment', 4, [['去看看*', 'push PaymentPending']]],
  ['remind_place_order_without_tote_in_hand', 4, [LATER, ['去下单*', 'push ShoppingCar']]],
])('%s', (code, kind, offers) => {
  // Set before the buttons run, as the expected ConfirmName of 立即开启 is the outcome with this
  // state. It stays in the shared store for the tests that follow.
  rootStores.currentCustomerStore.subscription = { tote_entry_state: 'onboarding_question' };
  expect(findCard(code)?.kind).toBe(kind);
  expect(getValidCustomerCard(code)).toEqual({ isValid: true, config: { backgroundDisabled: true } });
  expect(offersOf(code)).toEqual(offers);
});

// Matches only the options named here. The layout that the floating panel also sets may change
// without failing this test.
test('the advisor’s card floats', () => {
  expect(getValidCustomerCard('remind_add_adviser')).toMatchObject({
    isValid: true,
    config: {
      backgroundDisabled: true,
      componentType: 'Float',
      contentStyle: { backgroundColor: 'transparent' },
    },
  });
});

// 'constructor' is a name that every plain object inherits, so this case fails if the lookup reads
// the object directly instead of the map.
test.each([null, '', 'newer_card', 'constructor'])('the code %p is not shown', (code) => {
  expect(getValidCustomerCard(code)).toEqual({ isValid: false });
});

// Null is passed on purpose: undefined would bring back the default tote with id 7.
test.each([OVERDUE, FREE_ITEMS])('without its tote, %s opens her totes', (code) => {
  expect(offersOf(code, null)).toEqual([LATER, ['去归还*', 'Totes']]);
});
