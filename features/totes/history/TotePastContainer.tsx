/*
 * Serves two routes with one screen: all past totes, and those still to be rated for a reward. The
 * route's name picks title, filter and empty text, and a paged list loads the totes as she
 * scrolls. Ratings given elsewhere arrive as events and are kept beside the list, so a card can
 * drop its offer without a new request.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { onlyOnce, whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { ask } from '@/common/requests/ask';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { GROUND } from '../parts/toteLook';
import { EmptyHistory } from './EmptyHistory';
import { PastToteCard } from './PastToteCard';

/**
 * The request and the hasMore rule must use the same size, since the rule judges a page by it.
 */
const PER_PAGE = 5;

/**
 * The keys are the names of the routes, so renaming a route means renaming its key here.
 */
const LISTS = {
  TotePast: { title: '历史衣箱', filter: 'history', emptyText: '还没有历史衣箱呢' },
  ToteUnRated: {
    title: '评价衣箱得奖励金',
    filter: 'reward_unrated',
    emptyText: '没有待评价的衣箱啦',
  },
} as const;

function TotePastContainer({ route }: ScreenProps<keyof typeof LISTS>) {
  const { title, filter, emptyText } = LISTS[route.name];
  const list = usePagedList({
    request: (page) =>
      ask(SERVICE_TYPES.totes.QUERY_HISTORY_TOTES, { page, per_page: PER_PAGE, filter }),
    itemsOf: (data) => data.totes,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: onlyOnce,
  });

  // Handed to the list as extraData as well, because the items themselves don't change when a
  // reward is earned and the rows would otherwise not be drawn again.
  const [rewardedIds, setRewardedIds] = useState<unknown[]>([]);
  useEvent('garmentRated', ({ toteId, isRewarded }) => {
    // Appends to a new array, so React sees a change. An id that comes twice does no harm, as the
    // ids are only searched with includes.
    if (isRewarded) setRewardedIds((ids) => [...ids, toteId]);
  });

  return (
    <TitledScreen title={title}>
      {list.items.length > 0 ? (
        <PagedFlatList
          testID="past-totes"
          data={list.items}
          extraData={rewardedIds}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <PastToteCard tote={item} isRewarded={rewardedIds.includes(item.id)} />
          )}
          windowSize={5}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.2}
          ListFooterComponent={<AllLoadedFooter isMore={list.isMore} />}
          style={styles.list}
        />
      ) : list.status === 'found' && !list.isLoading ? (
        <EmptyHistory
          text={emptyText}
          picture={require('@/assets/images/tote_tab/empty_tote.webp')}
        />
      ) : (
        <Awaited answer={list} gone={emptyText} />
      )}
    </TitledScreen>
  );
}

export default observer(TotePastContainer);

const styles = StyleSheet.create({
  list: { backgroundColor: GROUND },
});
