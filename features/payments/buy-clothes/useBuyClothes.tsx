/*
 * Lets a customer choose tote items, prices them with a promo code and pays for them in one
 * purchase. The observable selection is the shared state: the preview and the checkout read its
 * ids through functions, so they get it as it is when they ask. A change of the selection
 * therefore has to come before `preview.start()`. After a refusal, what is already bought is
 * dropped and the rest is priced again.
 */
import partition from 'lodash/partition';
import { observable } from 'mobx';
import { useEffect, useState } from 'react';
import { totesChanged } from '@/common/events/facts';
import { useGuide } from '@/common/guides/useGuide';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { isPurchased } from '@/common/totes/toteItems';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { rootStores } from '@/stores';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { nameGoods } from '../kit/nameGoods';
import { payments } from '../kit/payments';
import { toastUnpaid } from '../kit/toastUnpaid';
import { useCheckout } from '../kit/useCheckout';
import { garmentFlow, withoutContract } from './garmentFlow';
import { isSameItem, type KeptItem } from './KeptItem';
import { describeItem } from './reportPurchase';

const ADMIRE_MS = 1000;

/** Maybe on her other phone: the newest totes know it best. */
function isBought(item: KeptItem) {
  const totes = rootStores.totesStore.current_totes ?? [];
  const newest = totes
    .flatMap((tote) => tote.tote_products ?? [])
    .find((held) => isSameItem(held, item));
  // The state that came with the item counts only when no current tote holds it.
  return newest ? isPurchased(newest) : item.product_item?.state === 'purchased';
}

type Navigation = ScreenProps<'ToteBuyClothes'>['navigation'];

/** The selection, its price and its purchase. Use it in an `observer`. */
export function useBuyClothes(toteProduct: KeptItem, navigation: Navigation) {
  // Made once, so a later `toteProduct` doesn't reset the selection. Without `deep` the items stay
  // the plain objects they were.
  const [selected] = useState(() => observable.array([toteProduct], { deep: false }));
  const [first = toteProduct] = selected;
  const getItemIds = () => selected.map(({ id }) => String(id));
  const checkout = useCheckout(navigation, {
    getKeys: () => getItemIds().map((id) => `garment ${id}`),
    onPaid() {
      // She may have left within that second, and must not be pulled away from another screen.
      setTimeout(() => navigation.isFocused() && navigation.navigate('Totes'), ADMIRE_MS);
    },
    onUnpaid(ending, attempt) {
      // Only a failed attempt can be repeated, and only if `withoutContract` gives one to pay
      // with.
      const next = ending.reason === 'failed' && withoutContract(attempt);
      if (next) payments.pay(garmentFlow, next, checkout);
      else if (ending.reason === 'refused') tellRefusal();
      else toastUnpaid(ending);
    },
  });

  /** The service refuses without a word. */
  async function tellRefusal() {
    // `isBought` reads the totes in the store, so they have to be renewed before the split.
    await totesChanged();
    const [left, bought] = partition(selected, (item) => !isBought(item));
    if (bought.length > 0) {
      const goods = nameGoods(bought.length, bought[0]?.product?.title);
      rootStores.appStore.showToast(`${goods}已购买`);
    } else toastUnpaid({ reason: 'unpaid' });
    // The bought items stay selected here, so `state` below reads "paid".
    if (left.length === 0) return;
    selected.replace(left);
    preview.start();
  }
  const [preview] = useState(
    () =>
      new ItemsPreview({
        getItems: () => ({ tote_product_ids: getItemIds() }),
        isConfirmed: () => checkout.isConfirmed,
      }),
  );

  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);

  // Items bought elsewhere count as paid too, whatever this checkout's own state is.
  const state = selected.every(isBought) ? 'paid' : checkout.state;
  const { guideStore } = rootStores;
  useGuide(
    'ToteBuyClothes',
    () =>
      preview.status === 'current' &&
      checkout.isFree &&
      !guideStore.buyClothesGuideShowed && {
        column: 'buyClothes',
        onRead() {
          guideStore.buyClothesGuideShowed = true;
        },
      },
  );

  // While she is in the payment app, or the result is overdue, no layer covers the page.
  const isWaiting = state === 'requesting' || state === 'checking';
  useEffect(() => (isWaiting ? showWaitingNotice(<LoadingLayer />) : undefined), [isWaiting]);

  function pay() {
    const describe = () => ({
      what: { itemIds: getItemIds(), code: preview.code?.code, report: describeItem(first) },
    });
    const isContract = rootStores.currentCustomerStore.enablePaymentContract.length > 0;
    checkout.pay(garmentFlow, describe, preview, { isContract });
  }

  return {
    /** It stays selected. */
    first,
    selected: selected.slice(),
    preview,
    paidPrice: checkout.paidPrice,
    state,
    mayChange: state === 'free',

    toggle(item: KeptItem) {
      if (state !== 'free') return;
      const others = selected.filter((chosen) => !isSameItem(chosen, item));
      // An item that was filtered out had been chosen, so it goes; otherwise it is added last.
      // From [a, b], toggling b gives [a], and toggling c gives [a, b, c].
      selected.replace(others.length < selected.length ? others : [...others, item]);
      preview.start();
    },

    pay,
  };
}
