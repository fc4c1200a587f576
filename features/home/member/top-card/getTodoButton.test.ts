/*
 * Checks, for each type of to-do item, what its button says and what a tap on it does. Customer
 * service, the confirmation and the navigation all write into one list, so a case compares the
 * text and the calls, with their order and arguments, as a single array. The tote errands aren't
 * mocked, so a change in where they lead shows up here too.
 */
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { TodoItem } from '@/stores/customer/CustomerRecord';
import { getTodoButton, URGENT_TODO } from './getTodoButton';
import { reactivateSubscriptionWithAlert } from './reactivateSubscription';

// Jest lifts these mocks above the imports, so getTodoButton receives them although it is imported
// first.
jest.mock('@/common/customerService/CustomerService', () => ({
  CustomerService: { toCustomerService: jest.fn() },
}));
// `reactivation` is left out and is undefined under this mock. That works as long as tap doesn't
// call isBusy, which reads it.
jest.mock('./reactivateSubscription', () => ({ reactivateSubscriptionWithAlert: jest.fn() }));

const tote = { id: 7, outbound_shipping_code: 'SF1' };
/**
 * Has a rating, so returning it opens SatisfiedProduct, where the unrated tote opens RateTote.
 */
const rated = { ...tote, tote_rating: { id: 1 } };

/**
 * Gives the button's text followed by a record of each call, such as ['联系客服', ['chat']]. A type
 * without a button gives [undefined], as there is nothing to act on.
 */
function tap(type: string, about: object | null) {
  // New for each tap, and the mocks are pointed at it below, so no call carries over from one case
  // to the next.
  const done: unknown[][] = [];
  const note =
    (what: string) =>
    (...details: unknown[]) =>
      done.push([what, ...details]);
  jest.mocked(CustomerService.toCustomerService).mockImplementation(note('chat'));
  jest.mocked(reactivateSubscriptionWithAlert).mockImplementation(note('confirm'));
  // The store is shared by the cases, so each tap sets the state it starts from.
  rootStores.currentCustomerStore.subscription = { tote_entry_state: 'normal_question' };

  const navigation = { navigate: note('open'), push: note('push') } as unknown as AppNavigation;
  const button = getTodoButton(type);
  button?.act(navigation, about as TodoItem['tote']);
  return [button?.text, ...done];
}

// biome-ignore format: one line a case
test.each<[string, object | null, unknown[]]>([
  ['first_tote_without_place_order_without_tote_cart', null, ['立即开启', ['open', 'CustomizeTote']]],
  ['first_tote_without_place_order_without_pass_identity', null, ['联系客服', ['chat']]],
  ['first_tote_without_place_order_with_tote_cart', null, ['立即下单', ['push', 'ShoppingCar']]],
  ['return_remind_need_return_free_service_alone_not_scheduled_pickup', tote, ['去归还', ['open', 'ToteReturn', { toteId: 7, isOnlyReturnToteFreeProduct: true }]]],
  ['return_remind_return_free_service_with_prev_tote', tote, ['去归还', ['open', 'RateTote', { toteId: 7 }]]],
  [URGENT_TODO, rated, ['去归还', ['open', 'SatisfiedProduct', { toteId: 7 }]]],
  [URGENT_TODO, null, ['去归还', ['open', 'Totes']]],
  ['subscription_on_hold_pending', null, [undefined]],
  ['subscription_on_hold', null, ['提前恢复', ['confirm']]],
  ['remind_place_order_without_tote_in_hand', null, ['去下单', ['open', 'ShoppingCar']]],
  ['disabled_and_unscheduled_return_tote', null, ['去续费', ['open', 'JoinMember']]],
  ['renew_subscription', null, ['立即续费', ['open', 'JoinMember']]],
  ['first_tote_on_the_way', tote, ['查看物流', ['open', 'ExpressInformation', { toteId: 7, tracking_code: 'SF1' }]]],
  ['first_tote_on_the_way', null, ['查看物流', ['open', 'Totes']]],
  ['remind_open_free_service', null, ['免费开通', ['open', 'OpenFreeService']]],
  ['constructor', null, [undefined]],
])('%s', (type, about, outcome) => {
  // An extra call, a missing one or another argument fails the case. 'constructor' makes sure that
  // the lookup doesn't find members inherited from Object.
  expect(tap(type, about)).toEqual(outcome);
});
