import { observable } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { rootStores } from '@/stores';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import type { Unpaid } from '../kit/Payment';
import { toastUnpaid } from '../kit/toastUnpaid';
import { usePayment } from '../kit/usePayment';
import { offerBuyClothesGuide } from './BuyClothesGuide';
import { GarmentPurchase } from './GarmentPurchase';
import { isSameItem, type KeptItem } from './KeptItem';

const ADMIRE_MS = 1000;

type Navigation = ScreenProps<'ToteBuyClothes'>['navigation'];

function setUp(first: KeptItem, navigation: Navigation) {
  const selected = observable.array([first], { deep: false });
  const getItemIds = () => selected.map(({ id }) => String(id));
  const preview = new ItemsPreview({
    getItems: () => ({ tote_product_ids: getItemIds() }),
    onAnswer: () => navigation.isFocused() && offerBuyClothesGuide(),
  });
  return { selected, getItemIds, preview };
}

/** The selection, its price and its purchase. Use it in an `observer`. */
export function useBuyClothes(first: KeptItem, navigation: Navigation) {
  const [{ selected, getItemIds, preview }] = useState(() => setUp(first, navigation));
  const choosePayment = usePaymentChoice();
  const latest = useRef<GarmentPurchase>(undefined);
  const { payment, pay } = usePayment('keptGarments', { onPaid, onUnpaid });

  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);

  const isWaiting = preview.status === 'asking' || (payment.isBusy && !payment.isOverdue);
  useEffect(() => (isWaiting ? showWaitingNotice(<LoadingLayer />) : undefined), [isWaiting]);

  function buy(purchase: GarmentPurchase) {
    latest.current = purchase;
    pay(purchase);
  }

  function onUnpaid(ending: Unpaid) {
    const next = latest.current?.next;
    if (next) buy(next);
    else toastUnpaid(ending);
  }

  function onPaid() {
    const { title, content } = latest.current?.tip ?? {};
    setTimeout(() => {
      navigation.navigate('Totes');
      if (!title || !content) return;
      rootStores.modalStore.show(
        <CustomAlertView title={title} message={content} cancel={{ title: '我知道了' }} />,
      );
    }, ADMIRE_MS);
  }

  const state = first.product_item?.state === 'purchased' ? 'paid' : payment.state;
  const mayChange = state === 'free';

  return {
    selected: selected.slice(),
    preview,
    state,
    mayChange,

    toggle(item: KeptItem) {
      if (!mayChange) return;
      const others = selected.filter((chosen) => !isSameItem(chosen, item));
      selected.replace(others.length < selected.length ? others : [...others, item]);
      preview.start();
    },

    pay() {
      const { price } = preview;
      const isContract = rootStores.currentCustomerStore.enablePaymentContract.length > 0;
      choosePayment({ price, isContract }, (type) =>
        buy(
          new GarmentPurchase({
            first,
            itemIds: getItemIds(),
            code: preview.code?.code,
            price,
            type,
          }),
        ),
      );
    },
  };
}
