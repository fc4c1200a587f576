/**
 * Most taps send at once, and each answer replaces the whole cart, so the last one wins. A request
 * that fails shows nothing: the cart stands as it was.
 */

import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { couponsChanged } from '@/common/events/facts';
import { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';
import { getPool, type SlotKind } from '../kit/slotPools';
import { COUPON_NAMES } from './cartTexts';

type Edited = Maybe<{
  errors: Maybe<readonly { message: Maybe<string> }[]>;
  tote_cart: Maybe<ToteCart>;
}>;

function store(answer: Edited) {
  toastFirstError(answer?.errors);
  rootStores.toteCartStore.updateToteCart(answer?.tote_cart);
}

const storeUnlessRefused = (answer: Edited) =>
  answer?.errors?.length ? toastFirstError(answer.errors) : store(answer);

/** Tapped twice, it would buy a second slot. */
const adding = new Sender();

export const addToteCartSlot = (type: SlotKind) =>
  adding.mutate(
    SERVICE_TYPES.toteCart.MUTATION_ADD_TO_TOTE_CART_SLOT,
    { input: { type } },
    { onAnswer: (data) => storeUnlessRefused(data.AddToteCartSlot) },
  );

/** The sender is that of the slot's tile: tapped twice, it would give back another slot too. */
export const removeToteCartSlot = (type: SlotKind, sender: Sender) =>
  sender.mutate(
    SERVICE_TYPES.toteCart.MUTATION_REMOVE_TOTE_CART_SLOT,
    { input: { type } },
    { onAnswer: (data) => storeUnlessRefused(data.RemoveToteCartSlot) },
  );

/** Two at a time would both fill the same slots. */
const filling = new Sender();

export const autoFullToteCart = () =>
  filling.mutate(
    SERVICE_TYPES.toteCart.MUTATION_AUTO_FULL_TOTE_CART,
    { input: {} },
    { onAnswer: (data) => store(data.AutoFullToteCart) },
  );

function askFirst(message: string, cancelType: 'normal' | 'highLight', onClick: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView
      message={message}
      cancel={{ title: '取消', type: cancelType }}
      other={[{ title: '确认', type: 'highLight', onClick }]}
    />,
  );
}

export function removeCoupon(kind: SlotKind, customer_coupon_id: Maybe<string>) {
  const { MUTATION_REMOVE_COUPON_FROM_TOTE } = SERVICE_TYPES.toteCart;
  askFirst(`确认本次不使用${COUPON_NAMES[kind]}？`, 'normal', () =>
    Mutate(MUTATION_REMOVE_COUPON_FROM_TOTE, { input: { customer_coupon_id } }, ({ data }) => {
      store(data.RemoveCouponFromToteCart);
      if (data.RemoveCouponFromToteCart?.success) couponsChanged();
    }),
  );
}

/** Switching it off takes slots away, so she is asked first when they may hold something. */
export function switchFreeService(isOn: boolean, onAnswer: () => void) {
  const { appStore, currentCustomerStore: customer, toteCartStore } = rootStores;
  const documents = SERVICE_TYPES.toteCart;
  const finish = (answer: Edited, message: string) => {
    store(answer);
    if (answer && !answer.errors?.length) appStore.showToastWithOpacity(message);
    onAnswer();
  };
  if (isOn) {
    return Mutate(documents.MUTATION_APPLY_FREE_SERVICE_TOTOTE_CART, { input: {} }, ({ data }) =>
      finish(data.ApplyFreeServiceToToteCart, '已启用raz'),
    );
  }

  const switchOff = () =>
    Mutate(documents.MUTATION_REMOVE_FREE_SERVICE_TOTOTE_CART, { input: {} }, ({ data }) =>
      finish(data.RemoveFreeServiceFromToteCart, '已临时关闭raz'),
    );
  const { max, items } = getPool(toteCartStore, 'clothing');
  if (max - items.length >= 2) return switchOff();

  const count =
    customer.freeService?.free_service_type?.clothing_count ??
    customer.subscription?.subscription_type?.free_service_type?.clothing_count;
  askFirst(`本衣箱不开启raz，将删除最后${count ?? ''}个衣位？`, 'highLight', switchOff);
}
