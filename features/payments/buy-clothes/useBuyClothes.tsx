import { observable } from 'mobx';
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { rootStores } from '@/stores';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { payments } from '../kit/payments';
import { toastUnpaid } from '../kit/toastUnpaid';
import { useCheckout } from '../kit/useCheckout';
import { garmentFlow, withoutContract } from './garmentFlow';
import { isSameItem, type KeptItem } from './KeptItem';
import { offerBuyClothesGuide } from './offerBuyClothesGuide';
import { describeItem } from './reportPurchase';

const ADMIRE_MS = 1000;

type Navigation = ScreenProps<'ToteBuyClothes'>['navigation'];

/** The selection, its price and its purchase. Use it in an `observer`. */
export function useBuyClothes(first: KeptItem, navigation: Navigation) {
  const [selected] = useState(() => observable.array([first], { deep: false }));
  const getItemIds = () => selected.map(({ id }) => String(id));
  const checkout = useCheckout(navigation, {
    getKeys: () => getItemIds().map((id) => `garment ${id}`),
    onPaid() {
      setTimeout(() => navigation.isFocused() && navigation.navigate('Totes'), ADMIRE_MS);
    },
    onUnpaid(ending, attempt) {
      const next = ending.reason === 'failed' && withoutContract(attempt);
      if (next) payments.pay(garmentFlow, next, checkout);
      else toastUnpaid(ending);
    },
  });
  const [preview] = useState(
    () =>
      new ItemsPreview({
        getItems: () => ({ tote_product_ids: getItemIds() }),
        isConfirmed: () => !checkout.isFree,
        onAnswer: () => navigation.isFocused() && offerBuyClothesGuide(),
      }),
  );

  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);

  const state = first.product_item?.state === 'purchased' ? 'paid' : checkout.state;
  const isBusy = state === 'requesting' || state === 'checking';
  const isWaiting = preview.status === 'asking' || isBusy;
  useEffect(() => (isWaiting ? showWaitingNotice(<LoadingLayer />) : undefined), [isWaiting]);

  function pay() {
    const what = {
      itemIds: getItemIds(),
      code: preview.code?.code,
      report: describeItem(first),
    };
    const isContract = rootStores.currentCustomerStore.enablePaymentContract.length > 0;
    checkout.pay(garmentFlow, { what }, () => preview.price, { isContract });
  }

  return {
    selected: selected.slice(),
    preview,
    state,
    mayChange: state === 'free',

    toggle(item: KeptItem) {
      if (state !== 'free') return;
      const others = selected.filter((chosen) => !isSameItem(chosen, item));
      selected.replace(others.length < selected.length ? others : [...others, item]);
      preview.start();
    },

    pay,
  };
}
