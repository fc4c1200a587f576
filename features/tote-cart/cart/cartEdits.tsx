/** What she changes on the cart's own screen, each with how the cart then looks. */
import { SERVICE_TYPES } from '@/api';
import { couponsChanged } from '@/common/events/facts';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';
import { changeCart, isChanging } from '../kit/changeCart';
import { getPool, listLeaving, type SlotKind } from '../kit/slotPools';
import { COUPON_NAMES, nameLeaving } from './cartTexts';

/** What the free selection adds, where neither her service nor her plan says. */
const USUAL_FREE_SLOTS = 2;

const countBought = (cart: Maybe<ToteCart>, kind: SlotKind) =>
  cart?.[`premium_${kind}_slot_count`] ?? 0;

/** One slot more or less than there are when its turn has come, after her earlier changes. */
function slotChange(what: string, type: SlotKind, step: 1 | -1) {
  let before: number | undefined;
  const isIn = (cart: ToteCart) => {
    before ??= countBought(rootStores.toteCartStore.toteCart, type);
    return (countBought(cart, type) - before) * step >= 1;
  };
  return { what, isIn };
}

/** Tapped twice before the answer, it still buys one. */
export function addToteCartSlot(type: SlotKind) {
  const what = `more ${type}`;
  if (isChanging(what)) return;
  const { MUTATION_ADD_TO_TOTE_CART_SLOT } = SERVICE_TYPES.toteCart;
  changeCart(MUTATION_ADD_TO_TOTE_CART_SLOT, { input: { type } }, slotChange(what, type, 1));
}

/** `place`: of the slot that she has tapped, counted from the last one. */
export function removeToteCartSlot(type: SlotKind, place: number) {
  const what = `fewer ${type} ${place}`;
  if (isChanging(what)) return;
  const { MUTATION_REMOVE_TOTE_CART_SLOT } = SERVICE_TYPES.toteCart;
  changeCart(MUTATION_REMOVE_TOTE_CART_SLOT, { input: { type } }, slotChange(what, type, -1));
}

export const autoFullToteCart = () =>
  changeCart(
    SERVICE_TYPES.toteCart.MUTATION_AUTO_FULL_TOTE_CART,
    { input: {} },
    { what: 'fill', isIn: (cart) => !cart.can_auto_full },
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

/** Takes back the coupon that the cart uses, and with it its slots. */
export function removeCoupon(kind: SlotKind) {
  const { toteCartStore } = rootStores;
  const { customer_coupon_id, slot_count } =
    toteCartStore.toteCart?.[`${kind}_customer_coupon`] ?? {};
  const leaving = nameLeaving(listLeaving(toteCartStore, kind, slot_count ?? 0));
  askFirst(`确认本次不使用${COUPON_NAMES[kind]}？${leaving}`, 'normal', () =>
    changeCart(
      SERVICE_TYPES.toteCart.MUTATION_REMOVE_COUPON_FROM_TOTE,
      { input: { customer_coupon_id } },
      {
        what: `coupon ${kind}`,
        isIn: (cart) => !cart[`${kind}_customer_coupon`],
        onDone: couponsChanged,
      },
    ),
  );
}

/** Switching it off takes slots away, so she is asked first when they hold something. */
export function switchFreeService(isOn: boolean, onDone: () => void) {
  const { appStore, currentCustomerStore: customer, toteCartStore } = rootStores;
  const documents = SERVICE_TYPES.toteCart;
  const change = {
    what: isOn ? 'raz on' : 'raz off',
    isIn: (cart: ToteCart) => !cart.disable_free_service === isOn,
    onDone() {
      appStore.showToastWithOpacity(isOn ? '已启用raz' : '已临时关闭raz');
      onDone();
    },
  };
  if (isOn)
    return changeCart(documents.MUTATION_APPLY_FREE_SERVICE_TOTOTE_CART, { input: {} }, change);

  const switchOff = () =>
    changeCart(documents.MUTATION_REMOVE_FREE_SERVICE_TOTOTE_CART, { input: {} }, change);
  if (getPool(toteCartStore, 'clothing').free >= USUAL_FREE_SLOTS) return switchOff();

  const count =
    customer.freeService?.free_service_type?.clothing_count ??
    customer.subscription?.subscription_type?.free_service_type?.clothing_count;
  const leaving = nameLeaving(listLeaving(toteCartStore, 'clothing', count ?? USUAL_FREE_SLOTS));
  askFirst(`本衣箱不开启raz，将删除最后${count ?? ''}个衣位？${leaving}`, 'highLight', switchOff);
}
