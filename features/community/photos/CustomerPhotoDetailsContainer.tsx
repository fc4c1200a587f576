/*
 * Shows one opened post with the posts related to it below. The opened post and the paged related
 * ones come from separate requests; both are recorded for the like and follow buttons, then joined
 * into one list with the opened post first. Title bar author and share button belong to that first
 * post, so they go once it is scrolled out of view.
 */
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import { recordPosts } from '../kit/recordPosts';
import { markReviewRead } from './markReviewRead';
import { NoPost } from './NoPost';
import { PostList } from './PostList';
import { PostScreen } from './PostScreen';
import { CustomerPhotoDetailItem } from './post/CustomerPhotoDetailItem';
import { readPosts } from './readPosts';
import { getOriginalCoverUrl, sharePost } from './sharePost';

const LIMIT = 10;
const RELATED = '相关晒单';
const column = Column.CustomerPhotoDetails;

export default observer(({ route }: ScreenProps<'CustomerPhotoDetails'>) => {
  const { id, data: passed, isFromNotification, review_id } = route.params ?? {};
  const { QUERY_THE_CUSTOMER_PHOTO, QUERY_THE_RELATED_CUSTOMER_PHOTOS } =
    SERVICE_TYPES.customerPhotos;
  const customer_photo_id = String(id);
  const [isFirstInView, setIsFirstInView] = useState(true);

  const answer = useNeededAnswer(QUERY_THE_CUSTOMER_PHOTO, readPosts, {
    customer_photo_id,
  });
  const fetched = answer.found;
  // Recording writes to stores that observers read, so it waits for an effect instead of running
  // during the render.
  useEffect(() => recordPosts(fetched), [fetched]);
  // The post handed over by the previous screen fills in until the fetched one arrives, and also
  // stays if the answer holds no post.
  const post = fetched?.[0] ?? passed;

  const related = usePagedList({
    async request(page) {
      const variables = { page, limit: LIMIT, customer_photo_id };
      const posts = readPosts(await ask(QUERY_THE_RELATED_CUSTOMER_PHOTOS, variables));
      return posts?.length ? posts : null;
    },
    // The answer is a list whose first entry carries the related posts, so the items are one level
    // down.
    itemsOf: ([post]) => post?.related_customer_photos ?? [],
    hasMore: whileFull(LIMIT),
    // The request's age belongs to the outer list, so that goes first and the nested posts second.
    onAnswer: (posts) => recordPosts(posts, posts[0]?.related_customer_photos),
  });
  useSignInChange({ onSignIn: related.loadNext });

  useEffect(() => {
    // Merely having a review id isn't enough: the post must have been opened from a notification.
    if (isFromNotification && review_id) markReviewRead(review_id);
  }, [isFromNotification, review_id]);

  const getReportData = useCallback(
    (index: number) => ({
      variables: { page: related.page - 1, limit: LIMIT, customer_photo_id },
      column,
      index,
      router: route.name,
    }),
    [related, customer_photo_id, route.name],
  );

  // A related post would take the place of the one that she has opened.
  const others = post || answer.status !== 'asking' ? related.items : [];
  // Index 0 is the opened post whenever there is one, and the list below relies on that: it puts
  // the banner at 0 and the heading for related posts at 1.
  const posts = post ? [post, ...others] : others;
  // True only when an answer has come and neither it nor the route supplies a post. While the
  // request runs, nothing counts as gone.
  const isGone = !!fetched && !post;

  function share() {
    // The share button can be there before the post is, and a tap then does nothing. The original
    // cover is taken from the route's post, not from the fetched one.
    if (post) sharePost(post, passed && getOriginalCoverUrl(passed));
  }

  return (
    <PostScreen
      title={RELATED}
      author={isFirstInView ? post?.customer : null}
      onShare={isFirstInView && !isGone ? share : undefined}
      sharePulses={isFromNotification}
    >
      {posts.length > 0 ? (
        <PostList
          posts={posts}
          column={column}
          isMore={related.isMore}
          renderPost={(item, index) => (
            <CustomerPhotoDetailItem
              data={item}
              index={index}
              column={column}
              subTitle={index === 1 ? RELATED : undefined}
              showBanner={index === 0}
              getReportData={getReportData}
            />
          )}
          onEndReached={related.loadMore}
          onFirstInView={setIsFirstInView}
          onPostsInView={(posts) => {
            // Leaves the posts now in view in the shared store, outside this screen.
            rootStores.daqStore.viewableArray = posts;
          }}
        />
      ) : (
        <NoPost isGone={isGone} answer={answer} />
      )}
    </PostScreen>
  );
});
