/*
 * Turns a cart into the answer that the app reads, without keeping anything itself. Validation
 * runs before the items, limits and coupons are read, and the seed flags of the cart's world then
 * add tips, a reminder and the free-service banner. The reminder is worked out once, because the
 * banner depends on it too.
 */
import type { Answer } from '../../core/Answer';
import { totesOf } from '../totes/totesOf';
import { type Cart, type Kind, MOST_BOUGHT_SLOTS, slotsOf } from './Cart';
import { cartExtras, orderReminder } from './cartSeeds';
import { validateCart } from './validateCart';

const REMINDERS = {
  stylist_without_complete: '搭配师还在为你挑选，现在下单将错过本次搭配',
  tote_used_too_fast: '本期衣箱用得有些快，确认现在下单吗？',
  remind_open_free_service: '开通raz，每个衣箱可多选2件',
  invite_trial_free_service: '免费试用raz',
};

const EXTRA_TIPS = {
  tote_cart_top_tips: [{ code: 'help_request', message: '好友已帮你助力，本箱可多选1件' }],
  tote_cart_bottom_tips: '衣箱内的单品不会为你保留库存，下单后才会锁定，喜欢就尽快下单吧。',
};

function reminderOf({ world, freeSelection }: Cart) {
  const type = orderReminder.of(world);
  // Both types that end in 'free_service' advertise the free selection, so they are dropped once
  // it is anything but 'none'. With 'on', invite_trial_free_service gives null, while
  // tote_used_too_fast is still shown.
  const isNeedless = type?.endsWith('free_service') && freeSelection !== 'none';
  return type && !isNeedless ? { type, message: REMINDERS[type] } : null;
}

export function describeCart(cart: Cart): Answer<'ToteCart'> {
  // These four are taken before validateCart runs. Whatever validation may change has to be read
  // from cart further down, as the items are.
  const { world, customer, prices, freeSelection } = cart;
  // First: it makes a seed's pending order, which fills the cart.
  const validation = validateCart(cart);
  const hasExtras = cartExtras.of(world);
  const reminder = reminderOf(cart);
  const itemsOf = (kind: Kind) =>
    cart.itemsOf(kind).map((item) => ({ ...item, id: item.product_size?.id, slot: slotsOf(item) }));

  // nth_tote counts the tote being filled: after two from totesOf it is 3. A freeSelection of
  // 'off' still reports with_free_service as true, and disable_free_service is what tells it from
  // 'on'.
  return {
    id: customer.id,
    state: cart.state,
    nth_tote: totesOf(world, customer).length + 1,
    clothing_items: itemsOf('clothing'),
    accessory_items: itemsOf('accessory'),
    max_clothing_count: cart.maxOf('clothing'),
    max_accessory_count: cart.maxOf('accessory'),
    clothing_bonus_slots_sum: cart.bonusOf('clothing'),
    accessory_bonus_slots_sum: cart.bonusOf('accessory'),
    premium_clothing_slot_count: cart.bought.clothing,
    premium_accessory_slot_count: cart.bought.accessory,
    clothing_customer_coupon: cart.coupons.clothing,
    accessory_customer_coupon: cart.coupons.accessory,
    premium_service: prices && {
      switch_express: false,
      max_purchase_clothing_slot: MOST_BOUGHT_SLOTS,
      max_purchase_accessory_slot: MOST_BOUGHT_SLOTS,
      clothing_slot_price: prices.clothing,
      accessory_slot_price: prices.accessory,
      origin_clothing_slot_price: 69,
      origin_accessory_slot_price: 39,
    },
    subscription_type_express_type: { express_title: '标准快递', tips: '往返包邮' },
    validate_result_v1: validation,
    place_order_remind: reminder,
    ...(hasExtras ? EXTRA_TIPS : { tote_cart_top_tips: [] }),
    onboarding: cart.isOnboarding,
    can_auto_full: cart.items.length === 0,
    has_replaced_product: cart.hasReplaced,
    disable_coupon: false,
    display_more_product_entry: true,
    display_free_service_banner:
      freeSelection === 'none' && (hasExtras || reminder?.type === 'remind_open_free_service'),
    with_free_service: freeSelection !== 'none',
    used_free_service: freeSelection !== 'none',
    disable_free_service: freeSelection === 'off',
  };
}
