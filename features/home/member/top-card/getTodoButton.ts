/*
 * Finds the button that goes with a type of to-do item: its text, its look and its action. An
 * action opens a screen, runs an errand with the item's tote, or goes beyond navigation, as with
 * customer service and the end of a pause. The to-do row looks the button up while rendering and
 * calls the action on a tap. A new type needs just a row in the table.
 */
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { TodoItem } from '@/stores/customer/CustomerRecord';
import { returnFreeItems, returnTote, startFirstTote, withTote } from '../../toteErrands';
import { reactivateSubscriptionWithAlert, reactivation } from './reactivateSubscription';

type Tote = NonNullable<TodoItem['tote']>;

interface TodoButton {
  text: string;
  isOutlined?: boolean;
  /**
   * A function and not a value, because the table is built once and a plain boolean would stay as
   * it was at that moment.
   */
  isBusy?(): boolean;
  /**
   * An action that needs a tote must handle null itself or be wrapped in withTote, as trackTote
   * is.
   */
  act(navigation: AppNavigation, tote: Tote | null): void;
}

/**
 * The top card also compares with this type, to load again when she comes back.
 */
export const AWAITS_FIRST_TOTE = 'first_tote_without_place_order_without_tote_cart';
/**
 * The to-do row also compares with this type, to draw its mark and accent colour.
 */
export const URGENT_TODO = 'return_remind_delivered_more_then_48hour_not_scheduled_pickup';

/**
 * Runs only with a tote: tote 7 with code SF1 opens ExpressInformation with both. Without one,
 * withTote opens Totes instead.
 */
const trackTote = withTote<Tote>((navigation, { id, outbound_shipping_code }) =>
  navigation.navigate('ExpressInformation', { toteId: id, tracking_code: outbound_shipping_code }),
);

const renew = (navigation: AppNavigation) => navigation.navigate('JoinMember');

// biome-ignore format: one line a type
const BUTTONS = new Map<string | null, TodoButton>([
  [AWAITS_FIRST_TOTE, { text: '立即开启', act: startFirstTote }],
  ['first_tote_without_place_order_without_pass_identity', { text: '联系客服', isOutlined: true, act: () => CustomerService.toCustomerService() }],
  ['first_tote_without_place_order_with_tote_cart', { text: '立即下单', act: (navigation) => navigation.push('ShoppingCar') }],
  ['return_remind_need_return_free_service_alone_not_scheduled_pickup', { text: '去归还', act: returnFreeItems }],
  ['return_remind_return_free_service_with_prev_tote', { text: '去归还', act: returnTote }],
  [URGENT_TODO, { text: '去归还', act: returnTote }],
  ['subscription_on_hold', { text: '提前恢复', isOutlined: true, isBusy: () => reactivation.isBusy, act: () => reactivateSubscriptionWithAlert() }],
  ['remind_place_order_without_tote_in_hand', { text: '去下单', act: (navigation) => navigation.navigate('ShoppingCar') }],
  ['disabled_and_unscheduled_return_tote', { text: '去续费', act: renew }],
  ['renew_subscription', { text: '立即续费', act: renew }],
  ['first_tote_on_the_way', { text: '查看物流', isOutlined: true, act: trackTote }],
  ['remind_open_free_service', { text: '免费开通', act: (navigation) => navigation.navigate('OpenFreeService') }],
]);

/** A pause that has yet to begin has no button, nor has a type that the app doesn't know. */
export const getTodoButton = (type: string | null) => BUTTONS.get(type);
