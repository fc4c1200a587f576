/*
 * Sends a like or dislike to the service and carries the outcome into the stores. Both mutations
 * share take, which records the answer, reports it as taken and then checks whether the set is
 * still the current one. A failure goes straight to onOutdated, with nothing recorded. A like also
 * updates the closet and the analytics.
 */
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_LIKE_RECOMMEND_ITEM } from '@/api/groups/recommendService';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { Sender } from '@/common/requests/Sender';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';
import type { LikeAnswer } from './recommendationRules';

type Outcome = Answer<typeof MUTATION_LIKE_RECOMMEND_ITEM, 'LikeRecProduct'>;

/** Sends her answer to the card at `index` of the deck, which stays until it is accepted. */
export function sendAnswer(
  sender: Sender,
  { answer, id, index }: { answer: LikeAnswer; id: string | null; index: number },
  { onTaken, onOutdated }: { onTaken(): void; onOutdated(): void },
) {
  const { MUTATION_LIKE_RECOMMEND_ITEM, MUTATION_DISLIKE_RECOMMEND_ITEM } =
    SERVICE_TYPES.recommendService;
  const rec_item_id = Number(id);
  function take(outcome: Maybe<Outcome>) {
    const { recommendStore } = rootStores;
    // The card's own id and answer come last in the spread, so they win over what the service
    // returned and hold even if it returned no item.
    recommendStore.updatePresonalRecommendItemLikeStatus(
      { ...outcome?.current_rec_item, id, like_status: answer },
      outcome?.personal_rec,
    );
    onTaken();
    // Compared after the update above, with the record that the store holds then. A reply without
    // a record counts as outdated too, as undefined differs from a known id.
    if (outcome?.personal_rec?.id !== recommendStore.presonalRecommend?.id) onOutdated();
  }

  if (answer === 'disliked') {
    return sender.mutate(
      MUTATION_DISLIKE_RECOMMEND_ITEM,
      { input: { rec_item_id } },
      { onAnswer: (data) => take(data.DislikeRecProduct), onFailure: onOutdated },
    );
  }

  // Shared by the request and the analytics event, so both describe the same position. A dislike
  // sends none of it.
  const statistics_struct = {
    column_name: Column.PresonalRecommend,
    index,
    router: 'Recommend',
    page_type: 'detail',
    filter_and_sort: 'unrated',
  };
  return sender.mutate(
    MUTATION_LIKE_RECOMMEND_ITEM,
    { input: { rec_item_id, statistics_struct } },
    {
      onFailure: onOutdated,
      onAnswer({ LikeRecProduct: outcome }) {
        take(outcome);
        // The service has put it into her wish closet.
        const { closetStore } = rootStores;
        const product = outcome?.current_rec_item?.product;
        // A product already in the closet is neither added twice nor reported as added. By this
        // point take has run, so the answer itself is recorded in either case.
        if (!product?.id || closetStore.closetIds.includes(product.id)) return;
        closetStore.addToCloset(product);
        AnalyticsTracker.onEvent({
          id: 'closet_add',
          label: '收藏',
          attributes: { id, ...statistics_struct },
        });
      },
    },
  );
}
