import isEqual from 'lodash/isEqual';
import { reaction } from 'mobx';
import type { ReactElement } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { toteCartChanged, toteOrdered } from '@/common/events/facts';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { LastLook } from '@/common/requests/Sender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { isValidCustomerName } from '@/common/validators';
import { Checkout } from '@/features/payments/kit/Checkout';
import { cancelOrder } from '@/features/payments/kit/cancelOrder';
import { payments } from '@/features/payments/kit/payments';
import { toastUnpaid } from '@/features/payments/kit/toastUnpaid';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { REAL_NAME_NOTICE } from '../kit/addresses/addressForm';
import { showOrderPrompt } from '../kit/order/showOrderPrompt';
import { ExpressBannerModal } from './ExpressBannerModal';
import { ExpressPickerPanel } from './ExpressPickerPanel';
import { OrderDraft } from './OrderDraft';
import { finishOrder, showRefusal } from './orderOutcomes';
import { isToteOrderCancelled, type PlacedOrder, TOTE_ORDER, toteOrderFlow } from './toteOrderFlow';

export type OrderScreenProps = ScreenProps<'ToteLock' | 'ToteLockSlot'>;

/** What the order screen's controls do. Made once for the screen's life. */
export function createOrderFlow({ navigation, route }: OrderScreenProps) {
  const { appStore, guideStore, modalStore, panelStore } = rootStores;
  const draft = new OrderDraft();
  const checkout = new Checkout(() => ({
    getKeys: () => TOTE_ORDER,
    isInFront: navigation.isFocused,
    onPaid({ tote }: PlacedOrder) {
      if (navigation.isFocused()) finishOrder(navigation, tote);
      // Under what she has opened meanwhile lies the cart that she has ordered.
      else navigation.goBack();
    },
    onUnpaid(ending) {
      if (ending.reason === 'refused') showRefusal(navigation, ending.errors);
      else toastUnpaid(ending);
    },
  }));
  let cancelQuestion: ReactElement | undefined;
  let isOpen = true;

  /** Returns the function that closes it. */
  function open() {
    isOpen = true;
    loadCustomer();
    const ends = [
      checkout.open(),
      draft.follow(),
      whenWelcome({
        kind: 'popup',
        place: route.name,
        choose: findExpressBanner,
        open(url) {
          guideStore.isShowedPlaceOrderExpressBanner = true;
          modalStore.show(<ExpressBannerModal url={url} />);
        },
      }),
      // An attempt may have left a pending order, or ended one.
      reaction(
        () => checkout.isConfirmed,
        (isConfirmed) => isConfirmed || draft.makePreview(),
      ),
      // On her other phone. Here she could only fill a new cart.
      reaction(
        () => draft.hasOrderedElsewhere && checkout.isFree,
        // It may be the very one that she is paying here: that leads on by itself.
        (isOrdered) => void (isOrdered && isOpen && payments.hold(TOTE_ORDER, leaveToTotes)),
      ),
    ];
    return () => {
      isOpen = false;
      for (const end of ends) end();
    };
  }

  async function leaveToTotes() {
    if (!isOpen) return;
    appStore.showToast('衣箱已下单');
    toteOrdered();
    const isSeen = navigation.isFocused();
    leave();
    if (isSeen) navigation.navigate('Totes');
  }

  function findExpressBanner() {
    const { open_change_express, popup_change_express_banner_url: url } = draft.config ?? {};
    return !!open_change_express && !guideStore.isShowedPlaceOrderExpressBanner && url;
  }

  // The draft follows the address book by itself, so these screens need no callbacks.
  const addAddress = () => navigation.push('EditAndAddShippingAddress', { edit: false });
  const askForAddress = () => showOrderPrompt('请先添加收货地址', '添加', addAddress);

  function chooseAddress() {
    if (!draft.address?.address_1) return addAddress();
    navigation.push('ShippingAddress', { isSelectAddress: true });
  }

  function chooseExpress() {
    if (!draft.address?.address_1) askForAddress();
    else if (draft.expressData) panelStore.show(<ExpressPickerPanel draft={draft} />);
    else if (draft.status === 'failed') draft.askAgain();
  }

  /** She is told what is missing. An order that exists lacks nothing. */
  function lacksSomething(): boolean {
    const { address } = draft;
    if (draft.hasOrder) return false;
    if (!address?.address_1) askForAddress();
    else if (!draft.currentExpress && !draft.isExpressLoading) {
      showOrderPrompt('请先选择配送方式', '选择', chooseExpress);
    } else if (!isValidCustomerName(address.full_name)) {
      showOrderPrompt(REAL_NAME_NOTICE, '去修改', () =>
        navigation.push('EditAndAddShippingAddress', { edit: true, mark: address.mark }),
      );
    } else return false;
    return true;
  }

  /** What the order will hold, and where it will go. */
  function readOrder() {
    const { clothing_items, accessory_items } = rootStores.toteCartStore.toteCart ?? {};
    const items = [...(clothing_items ?? []), ...(accessory_items ?? [])];
    return { ids: items.map(({ id }) => id), address: draft.addressInput };
  }

  /** On her other phone she may have changed her cart or her address while this stood open, or ordered. */
  const lastLook: LastLook = {
    read: readOrder,
    async askAgain() {
      const seen = readOrder();
      await loadCustomer();
      if (!isEqual(seen, readOrder())) draft.makePreview();
    },
  };

  function confirm() {
    if (!checkout.isFree || !navigation.isFocused() || lacksSomething()) return;
    if (!draft.hasOrder) {
      AnalyticsTracker.onEvent({ id: 'tote_lock', attributes: { hasAddress: 'true' } });
    }
    const describe = () => {
      // The price may have come with an order that she has made elsewhere.
      if (draft.hasOrderedElsewhere || lacksSomething()) return undefined;
      const { id } = draft.preview ?? {};
      const what = { address: draft.addressInput, expressId: draft.currentExpress?.id };
      return { what, ...(id && { order: { id } }) };
    };
    // An order that exists is never placed again.
    checkout.pay(toteOrderFlow, describe, draft, draft.hasOrder ? {} : { lastLook });
  }

  function cancel(timeUp?: Maybe<string>) {
    const { id } = draft.preview ?? {};
    cancelOrder(id, {
      keys: TOTE_ORDER,
      timeUp,
      isCancelled: () => isToteOrderCancelled(id),
      onCancelled() {
        toteCartChanged();
        if (isOpen) leave();
      },
    });
  }

  const onTimeUp = () => checkout.whenFree(() => cancel(draft.preview?.expected_cancel_at));

  function askToCancel(message: string) {
    cancelQuestion = (
      <CustomAlertView
        message={message}
        cancel={{ title: '否', type: 'highLight' }}
        other={[{ title: '是', type: 'highLight', onClick: () => cancel() }]}
      />
    );
    modalStore.show(cancelQuestion);
  }

  // One that is being paid is never cancelled.
  const isCancellable = () => draft.hasOrder && checkout.isFree;
  const isBackSpecial = () => isCancellable() || !!route.params?.fromIdentityAuthentication;

  function goBack() {
    if (isCancellable()) askToCancel('返回将会自动关闭订单 确认要返回吗？');
    else leave();
  }

  function leave() {
    isOpen = false;
    if (cancelQuestion) modalStore.hide(cancelQuestion);
    // The countdown may end under the chooser.
    if (navigation.isFocused()) panelStore.hide();
    if (route.params?.fromIdentityAuthentication) navigation.popToTop();
    else navigation.goBack();
  }

  return {
    draft,
    checkout,
    open,
    chooseAddress,
    chooseExpress,
    isBackSpecial,
    goBack,
    onTimeUp,
    confirm,
    askToCancel,
  };
}
