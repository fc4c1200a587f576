import { observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { whenQuiet } from '@/api/whenQuiet';
import { emit } from '@/common/events/events';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { Sender } from '@/common/requests/Sender';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { rootStores } from '@/stores';
import type { SectionPlaces } from '../feed/SectionPlaces';
import { RECALL_SORT } from '../member/recall/RECALL_SORT';
import { OFFER_ROW } from '../member/sectionOrders';

export const queryRecallOffer = () =>
  loadHers(
    'offer to come back',
    async () => {
      const answer = await ask(SERVICE_TYPES.me.QUERY_CUSTOMER_RECALL_INFOMATION, {
        filters: { per_page: 9, sort: RECALL_SORT },
      });
      return answer.me && answer;
    },
    ({ me, recall_topic }) => {
      rootStores.currentCustomerStore.updateRecall(me);
      rootStores.collectionsStore.updateRecallCollections(recall_topic);
    },
  );

/** Keeps the offer to a lapsed member up to date. She gets it without asking for it. */
export class RecallOffer {
  private readonly sender = new Sender();
  private readonly state = observable({ isDue: false });

  check(places: SectionPlaces) {
    if (!rootStores.currentCustomerStore.isExpiredSubscriber) {
      whenQuiet('next on the home', queryRecallOffer);
    } else if (places.isAnswered(OFFER_ROW)) this.state.isDue = true;
    // Her page stays grey until then.
    else this.redeem(places.expect(OFFER_ROW));
  }

  /** Once her home stands, a gift changes it under her eyes. */
  await() {
    return whenWelcome({
      kind: 'card',
      place: 'Home',
      // She may have renewed meanwhile.
      choose: () => this.state.isDue && rootStores.currentCustomerStore.isExpiredSubscriber,
      open: () => {
        this.state.isDue = false;
        this.redeem();
        return false;
      },
    });
  }

  // A failure isn't shown: the next focus tries again.
  private redeem(settle?: (isNews: boolean) => void) {
    const isSent = this.sender.mutate(
      SERVICE_TYPES.popups.MUTATION_REDEEM_RECALL_PACKAGE,
      {},
      {
        failureText: null,
        onAnswer({ RedeemRecallPackage: answer }) {
          const { bannerHomeStore, collectionsStore, currentCustomerStore } = rootStores;
          currentCustomerStore.updateRecall(answer);
          collectionsStore.updateRecallCollections(answer?.recall_topic);
          if (answer?.activity_banner_group) {
            bannerHomeStore.updateaTopActivity(answer.activity_banner_group);
          }
          // The tab hears this itself, and then asks for the offer too.
          if (answer?.redeem_success) emit('recallGiftRedeemed');
          else queryRecallOffer();
          settle?.(true);
        },
        onFailure: () => settle?.(false),
      },
    );
    if (!isSent) settle?.(false);
  }
}
