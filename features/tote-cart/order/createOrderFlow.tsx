import throttle from 'lodash/throttle';
import type { ReactElement } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { isValidCustomerName } from '@/common/validators';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { rootStores } from '@/stores';
import { REAL_NAME_NOTICE } from '../kit/addresses/addressForm';
import { showOrderPrompt } from '../kit/order/showOrderPrompt';
import { ExpressBannerModal } from './ExpressBannerModal';
import { ExpressPickerPanel } from './ExpressPickerPanel';
import { OrderDraft } from './OrderDraft';
import { finishOrder, refreshAfterOrder, showRefusal } from './orderOutcomes';
import { TotePayment } from './TotePayment';

export type OrderScreenProps = ScreenProps<'ToteLock' | 'ToteLockSlot'>;

const spaced = <Args extends unknown[]>(action: (...args: Args) => void) =>
  throttle(action, 2000, { trailing: false });

/** What the order screen's controls do. Made once for the screen's life. */
export function createOrderFlow({ navigation, route }: OrderScreenProps) {
  const { guideStore, modalStore, panelStore } = rootStores;
  const draft = new OrderDraft();
  const payment = new TotePayment(draft, {
    onPlaced: (tote) => finishOrder(navigation, tote),
    onRefused: (errors) => showRefusal(navigation, errors),
    onCancelled: leave,
  });
  let cancelQuestion: ReactElement | undefined;

  /** Returns the function that closes it. */
  function open() {
    payment.isOpen = true;
    draft.makePreview(showExpressBanner);
    const stop = draft.followAddress();
    return () => {
      stop();
      payment.close();
    };
  }

  function showExpressBanner() {
    const { open_change_express, popup_change_express_banner_url: url } = draft.config ?? {};
    const isDue = open_change_express && !guideStore.isShowedPlaceOrderExpressBanner;
    if (!isDue || !url || !payment.isOpen) return;
    guideStore.isShowedPlaceOrderExpressBanner = true;
    modalStore.show(<ExpressBannerModal url={url} />);
  }

  // The draft follows the address book by itself, so these screens need no callbacks.
  const addAddress = () => navigation.navigate('EditAndAddShippingAddress', { edit: false });
  const askForAddress = () => showOrderPrompt('请先添加收货地址', '添加', addAddress);

  function chooseAddress() {
    if (!draft.address?.address_1) return addAddress();
    navigation.navigate('ShippingAddress', { isSelectAddress: true });
  }

  function chooseExpress() {
    if (!draft.address?.address_1) return askForAddress();
    // Their request may have failed.
    if (!draft.expressData) return draft.loadExpress();
    panelStore.show(<ExpressPickerPanel draft={draft} />);
  }

  function choosePayment(pay: () => void) {
    showPaymentTypePanel({
      price: draft.preview?.final_price ?? 0,
      type: payment.paymentMethod,
      changeType: (type) => {
        payment.paymentMethod = type;
      },
      pay,
    });
  }

  function confirm() {
    if (!payment.isOpen || !navigation.isFocused() || payment.payStatus !== 'BEFORE_PAY') return;
    // She agrees only to a total that holds, and an order that exists is never placed again.
    if (!draft.isPriced) return draft.makePreview(confirm);
    if (draft.hasOrder) return choosePayment(() => payment.payPendingOrder());

    const { address } = draft;
    if (!address?.address_1) return askForAddress();
    if (!draft.currentExpress) return showOrderPrompt('请先选择配送方式', '选择', chooseExpress);
    if (!isValidCustomerName(address.full_name)) {
      return showOrderPrompt(REAL_NAME_NOTICE, '去修改', () =>
        navigation.navigate('EditAndAddShippingAddress', { edit: true, mark: address.mark }),
      );
    }

    AnalyticsTracker.onEvent({ id: 'tote_lock', attributes: { hasAddress: 'true' } });
    if (draft.preview?.final_price) choosePayment(() => payment.checkout());
    else payment.checkout();
  }

  function askToCancel(message: string) {
    if (payment.isPaid) return;
    cancelQuestion = (
      <CustomAlertView
        message={message}
        cancel={{ title: '否', type: 'highLight' }}
        other={[{ title: '是', type: 'highLight', onClick: () => payment.cancel() }]}
      />
    );
    modalStore.show(cancelQuestion);
  }

  function goBack() {
    if (payment.isPaid) refreshAfterOrder();
    else if (draft.hasOrder) return askToCancel('返回将会自动关闭订单 确认要返回吗？');
    leave();
  }

  function leave() {
    // The countdown may end under the chooser or the question.
    panelStore.hide();
    if (cancelQuestion) modalStore.hide(cancelQuestion);
    if (route.params?.fromIdentityAuthentication) navigation.popToTop();
    else navigation.goBack();
  }

  return {
    draft,
    payment,
    open,
    chooseAddress,
    chooseExpress,
    goBack,
    confirm: spaced(confirm),
    askToCancel: spaced(askToCancel),
  };
}
