/*
 * Shows a single post, found by the id in the route. A post handed over by the previous screen is
 * drawn at once and gives way to the fetched one when the answer comes. With neither at hand,
 * NoPost shows the state of the request or says that the post is gone.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { DAQ_TYPE, viewableSingleRecord } from '@/common/viewability/viewabilityTracker';
import { isCurrentCustomer } from '../kit/isCurrentCustomer';
import { recordPosts } from '../kit/recordPosts';
import { NoPost } from './NoPost';
import { PostScreen } from './PostScreen';
import { CustomerPhotoDetailItem } from './post/CustomerPhotoDetailItem';
import { readPosts } from './readPosts';
import { getCoverUrl, getOriginalCoverUrl, sharePost, sharePoster } from './sharePost';

/** One post, without related ones. */
export default function TheCustomerPhotoContainer({
  route,
}: ScreenProps<'ProductCustomerPhoto' | 'CustomerPhotoFinished'>) {
  // The route's sharePoster flag is renamed because the imported function has the same name.
  const { id = null, data: passed, column, index, sharePoster: offersPoster } = route.params ?? {};
  const variables = { customer_photo_id: String(id) };
  const { QUERY_THE_CUSTOMER_PHOTO_DETAILS } = SERVICE_TYPES.customerPhotos;
  const answer = useNeededAnswer(QUERY_THE_CUSTOMER_PHOTO_DETAILS, readPosts, variables);
  const fetched = answer.found?.[0];
  const post = fetched ?? passed;
  // Needs an answer that has arrived: while loading, or after a failure without one, this stays
  // false. A post that was passed in stays on screen even if the answer is empty.
  const isGone = !!answer.found && !post;

  // Waits for the fetched post, so the passed copy alone is neither recorded nor counted as a
  // view.
  useEffect(() => {
    if (!fetched) return;
    recordPosts(answer.found);
    viewableSingleRecord({ id, column, type: DAQ_TYPE.CustomerPhoto });
  }, [answer.found, fetched, id, column]);

  function share() {
    // The share button is already there while the post loads, and a tap then does nothing.
    if (!post) return;
    // Authors get the poster for their own post if the route offers it. Other shares need a cover
    // picture, and without one the tap has no effect.
    if (offersPoster && isCurrentCustomer(post.customer)) sharePoster(post, getCoverUrl(post));
    else if (getCoverUrl(post)) sharePost(post, getOriginalCoverUrl(post));
  }

  return (
    <PostScreen title="晒单详情" author={post?.customer} onShare={isGone ? undefined : share}>
      {post ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          <CustomerPhotoDetailItem
            data={post}
            column={column}
            initialIndex={index}
            getReportData={(place) => ({ variables, column, index: place, router: route.name })}
          />
        </ScrollView>
      ) : (
        <NoPost isGone={isGone} answer={answer} />
      )}
    </PostScreen>
  );
}
