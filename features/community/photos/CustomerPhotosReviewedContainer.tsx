/*
 * Pages through the current customer's reviewed posts and shows them in full, one below the other.
 * Each answer is recorded for the like and follow buttons, and may also mark a review as read. The
 * title bar's author and share button depend on the first post being in view.
 */
import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { shareCustomerPhoto } from '@/common/share/shareCustomerPhoto';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import { recordPosts } from '../kit/recordPosts';
import { markReviewRead } from './markReviewRead';
import { PostList } from './PostList';
import { PostScreen } from './PostScreen';
import { CustomerPhotoDetailItem } from './post/CustomerPhotoDetailItem';
import type { ShownPost } from './ShownPost';
import { getCoverUrl } from './sharePost';

/**
 * Spread into both the request and the report data, so that what is reported matches what was
 * asked.
 */
const REVIEWED = { per_page: 10, filter: 'reviewed' } as const;
const column = Column.CustomerPhotosReviewed;

/** Her posts that the service has replied to. */
export default observer(function CustomerPhotosReviewedContainer({
  route,
}: ScreenProps<'CustomerPhotosReviewed'>) {
  const [isFirstInView, setIsFirstInView] = useState(true);

  const list = usePagedList<readonly ShownPost[], ShownPost>({
    async request(page) {
      const { QUERY_MY_CUSTOMER_PHOTOS } = SERVICE_TYPES.customerPhotos;
      // A missing list becomes an empty one, so the functions below can index and record it
      // without a check.
      return (await ask(QUERY_MY_CUSTOMER_PHOTOS, { page, ...REVIEWED })).my_customer_photos ?? [];
    },
    itemsOf: (posts) => posts,
    hasMore: whileFull(REVIEWED.per_page),
    onAnswer(posts) {
      // Only the first post of an answer is looked at, and its review is marked as read just when
      // the store says that one is unread. A first post without a review leaves the mark alone.
      const reviewId = posts[0]?.review?.id;
      if (reviewId && rootStores.currentCustomerStore.unreadCustomerPhotoReview) {
        markReviewRead(reviewId);
      }
      recordPosts(posts);
    },
  });

  // Rebuilt whenever the list object changes, since the page it reports is read from there.
  const getReportData = useCallback(
    (index: number) => ({
      variables: { page: list.page - 1, ...REVIEWED },
      column,
      index,
      router: route.name,
    }),
    [list, route.name],
  );

  // Undefined while the list is empty or the first post is out of view, which removes the author
  // and the share button together.
  const first = isFirstInView ? list.items[0] : undefined;
  // A post passed through the route is shared in preference to the first loaded one, but still
  // only while that first one is shown.
  const shared = first && (route.params?.data ?? first);

  return (
    <PostScreen
      title="晒单详情"
      author={first?.customer}
      onShare={shared && (() => shareCustomerPhoto(String(shared.id), getCoverUrl(shared), true))}
    >
      {list.status === 'found' || list.items.length > 0 ? (
        <PostList
          posts={list.items}
          column={column}
          isMore={list.isMore}
          renderPost={(post, index) => (
            <CustomerPhotoDetailItem
              data={post}
              index={index}
              column={column}
              getReportData={getReportData}
            />
          )}
          onEndReached={list.loadMore}
          onFirstInView={setIsFirstInView}
        />
      ) : (
        <Awaited answer={list} />
      )}
    </PostScreen>
  );
});
