import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { getPersonaSizes } from '@/common/products/getPersonaSizes';
import { rootStores } from '@/stores';
import type { CollectionParams, KnownCollection } from './CollectionParams';

/** The top size and the dress size. Later answers are measures. */
const SIZE_ANSWERS = 2;

/** A non-subscriber sees one page of a personal collection, and more once she has judged it. */
export function isSurveyDue({ collection, isPersonalClosetCollection }: CollectionParams) {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  if (!isPersonalClosetCollection || currentCustomerStore.isSubscriber) return false;
  return !userPersonaStore.showedQuestionIds.some((id) => String(id) === String(collection.id));
}

export function answerSurvey({ id, title, sub_title }: KnownCollection, likesIt: boolean) {
  rootStores.userPersonaStore.updateShowedQuestionIds(String(id));
  AnalyticsTracker.onEvent({
    id: 'collection_recommend_survey',
    attributes: {
      collection_id: String(id),
      collection_title: title,
      collection_sub_title: sub_title,
      collection_like: likesIt ? '1' : '0',
    },
  });
}

/** The filters that hold for as long as the screen is open. */
export function getFixedFilters(params: CollectionParams) {
  const { collection, sort, collectionKey, isPersonalClosetCollection } = params;
  return {
    sort: sort || 'display_order',
    per_page: isSurveyDue(params) ? 20 : 14,
    activated_since: collection.activated_since,
    sort_portrait_key: collectionKey || undefined,
    in_stock_in_sizes: isPersonalClosetCollection ? getPersonaSizes(SIZE_ANSWERS) : undefined,
  };
}
