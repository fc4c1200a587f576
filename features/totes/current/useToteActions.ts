/*
 * Gathers what can be done with a current tote into one object, which the parts of its card
 * receive as `actions`. Most entries just open a page with the tote's id. Two do more: marking a
 * tote as delivered sends a mutation and then has the totes refreshed, and returning one passes
 * through the checks and dialogs of `enterReturn`. The tote is an argument of each call, so one
 * object serves several totes.
 */
import { useNavigation } from '@react-navigation/native';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import { isDoneInTote } from '@/common/loaders/isDoneInTote';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Sender } from '@/common/requests/Sender';
import type { ScheduledReturnType } from '@/common/totes/scheduledReturns';
import { isFreePurchase, isPurchased, isStillToReturn } from '@/common/totes/toteItems';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { plainButton, showAlert, showChoice } from '../parts/alerts';
import { openPhotoReward } from '../parts/openPhotoReward';
import { sortedToteProducts } from './card/toteCardRules';
import type { ToteProduct } from './fromPrices';
import { _handleToteReturn, enterReturn, type ReturnContext } from './return-entry/enterReturn';

/**
 * Derived from the hook, so a new action reaches `ToteProps` without a second declaration.
 */
type ToteActions = ReturnType<typeof useToteActions>;

/** All that she can do with a current tote. */
export function useToteActions(context: Omit<ReturnContext, 'navigation'>) {
  const { currentCustomerStore, totesStore } = rootStores;
  const navigation = useNavigation<AppNavigation>();

  // Runs after she has confirmed. The `delivery` sender belongs to the caller and carries both the
  // mutation and the announcement that follows it.
  function reportDelivered(tote: CurrentTote, delivery: Sender) {
    const input = { tote_id: tote.id };
    delivery.mutate(
      SERVICE_TYPES.totes.MUTATION_TOTE_MARK_DELIVERED,
      { input },
      {
        // The tote's own `delivered_at` is the proof that the report has taken effect.
        isDone: () => isDoneInTote(tote.id, ({ delivered_at }) => !!delivered_at),
        onDone() {
          // Taken before `totesChanged`, as the announcement waits until the store holds a
          // different list. Read afterwards, it might already be the new list, and the wait would
          // have nothing left to notice.
          const seen = totesStore.current_totes;
          totesChanged();
          delivery.tellOnce(
            () => totesStore.current_totes !== seen,
            () => emit('toteDelivered'),
          );
        },
        onRefusal: (message) => showAlert({ message, cancel: plainButton('确定') }),
      },
    );
  }

  return {
    openProduct({ id: toteId }: CurrentTote, toteProduct: ToteProduct) {
      const { product } = toteProduct;
      // The free-purchase test goes first, since such an item has a page of its own that wants the
      // whole tote product. For the rest, `push` puts a new details page on the stack even if one
      // is already there. Without a product the tap does nothing.
      if (isFreePurchase(product))
        navigation.navigate('FreePurchaseProduct', { toteId, toteProduct });
      else if (product) navigation.push('Details', { item: product, column: Column.CurrentTote });
    },

    buyProduct(tote: CurrentTote, toteProduct: ToteProduct) {
      const { id: toteId, orders } = tote;
      // Something already bought leads to its order, and the function ends there so that the
      // purchase page doesn't open too.
      if (isPurchased(toteProduct)) {
        navigation.navigate('ToteBuyClothesDetails', {
          toteProduct,
          toteId,
          order: toteProduct.order,
        });
        return;
      }
      // The purchase page also gets the other items still to be returned, in the order in which
      // the card shows them.
      const nonReturnedlist = sortedToteProducts(tote).filter(isStillToReturn);
      navigation.navigate('ToteBuyClothes', { toteProduct, toteId, orders, nonReturnedlist });
    },

    postPhotos(tote: CurrentTote) {
      const incentive = currentCustomerStore.customerPhotoIncentiveDetail;
      if (incentive) openPhotoReward(navigation, incentive);
      else navigation.navigate('MyCustomerPhotos', { toteId: tote.id });
      // The event reports the incentive's hint, or a fixed text when there is no incentive.
      const buttonText = incentive ? incentive.incentive_hint : '晒单按钮';
      AnalyticsTracker.onEvent({ id: 'photos_button_in_tote', attributes: { buttonText } });
    },

    rateTote: (tote: CurrentTote) => navigation.navigate('ToteRatingDetails', { toteId: tote.id }),

    rateService: (tote: CurrentTote) => navigation.navigate('RateService', { toteId: tote.id }),

    showExpressInformation: ({ id: toteId, outbound_shipping_code }: CurrentTote) =>
      navigation.navigate('ExpressInformation', { tracking_code: outbound_shipping_code, toteId }),

    markToteDelivered: (tote: CurrentTote, delivery: Sender) =>
      showChoice('请确认你已收到衣箱', '确定', () => reportDelivered(tote, delivery)),

    // The navigation is added here, which is why the hook's `context` leaves it out.
    returnTote: (tote: CurrentTote) => enterReturn(tote, { ...context, navigation }),

    /** The older of two goes back without waiting or questions. */
    returnPreTote: (previous: CurrentTote) => _handleToteReturn(navigation, previous),

    // The same route as a full return; the flag limits it to the free items.
    returnFreeItems: (tote: CurrentTote) =>
      navigation.navigate('ToteReturn', { toteId: tote.id, isOnlyReturnToteFreeProduct: true }),

    // The type goes along because one tote can have separate bookings for itself and for its free
    // items.
    openReturnDetail: (tote: CurrentTote, scheduledReturnType: ScheduledReturnType) =>
      navigation.navigate('ToteReturnDetail', { toteId: tote.id, scheduledReturnType }),

    fillInTrackingNumber: (tote: CurrentTote, scheduledReturnType: ScheduledReturnType) =>
      navigation.navigate('TrackingNumberInput', { toteId: tote.id, scheduledReturnType }),
  };
}

/** What every part of a tote's card is given. */
export interface ToteProps {
  tote: CurrentTote;
  actions: ToteActions;
}
