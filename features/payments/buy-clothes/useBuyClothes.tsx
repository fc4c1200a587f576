import { observable } from 'mobx';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { getOrders } from '@/common/loaders/getOrders';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { useAppReturn } from '@/common/useAppReturn';
import { rootStores } from '@/stores';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { PAY_STATUS } from '../checkout/PAY_STATUS';
import { showPaymentFailed } from '../checkout/showPaymentFailed';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import { updateBalance } from '../kit/accountQueries';
import { offerBuyClothesGuide } from './BuyClothesGuide';
import { isSameItem, type KeptItem } from './KeptItem';
import { Purchase } from './Purchase';
import { reportPurchase } from './reportPurchase';

const ADMIRE_MS = 1000;

type Navigation = ScreenProps<'ToteBuyClothes'>['navigation'];

function setUp(first: KeptItem, navigation: Navigation) {
  const selected = observable.array([first], { deep: false });
  const getItemIds = () => selected.map(({ id }) => String(id));

  const preview = new ItemsPreview({
    getItems: () => ({ tote_product_ids: getItemIds() }),
    onAnswer: () => navigation.isFocused() && offerBuyClothesGuide(),
  });

  const purchase = new Purchase(
    {
      onOrdered: (order) => reportPurchase('submit_order', first, order),
      onFailed: showPaymentFailed,
      onPaid(order, { free_service_fee_tip: tip }) {
        getOrders();
        updateBalance();
        reportPurchase('pay_order', first, order);
        DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
        setTimeout(() => {
          navigation.navigate('Totes');
          if (!tip?.title || !tip.content) return;
          rootStores.modalStore.show(
            <CustomAlertView
              title={tip.title}
              message={tip.content}
              cancel={{ title: '我知道了' }}
            />,
          );
        }, ADMIRE_MS);
      },
    },
    first.product_item?.state === 'purchased',
  );
  return { selected, getItemIds, preview, purchase };
}

/** The selection, its price and its purchase. Use it in an `observer`. */
export function useBuyClothes(first: KeptItem, navigation: Navigation) {
  const [{ selected, getItemIds, preview, purchase }] = useState(() => setUp(first, navigation));
  const choosePayment = usePaymentChoice();

  useEffect(() => purchase.open(), [purchase]);
  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);
  useAppReturn(() => purchase.appReturned());

  const isWaiting = preview.status === 'asking' || purchase.holdsScreen;
  useEffect(() => (isWaiting ? showWaitingNotice(<LoadingLayer />) : undefined), [isWaiting]);

  const mayChange = () => purchase.state === PAY_STATUS.UNPAID;
  const canPay = () => mayChange() && preview.price !== null;

  return {
    selected: selected.slice(),
    preview,
    payState: purchase.state,
    mayChange: mayChange(),
    canPay: canPay(),

    toggle(item: KeptItem) {
      if (!mayChange()) return;
      const others = selected.filter((chosen) => !isSameItem(chosen, item));
      selected.replace(others.length < selected.length ? others : [...others, item]);
      preview.start();
    },

    pay() {
      const { price } = preview;
      const isContract = rootStores.currentCustomerStore.enablePaymentContract.length > 0;
      choosePayment({ price, isContract }, (type) => {
        if (canPay())
          purchase.pay({ itemIds: getItemIds(), code: preview.code?.code, price, type });
      });
    },
  };
}
