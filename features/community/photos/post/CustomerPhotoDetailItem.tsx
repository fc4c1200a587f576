/*
 * Stacks the parts of one post: author, photos, words, likes, the service's reply and the products
 * worn. It owns what the parts share, namely opening a product and reporting on products to the
 * viewability tracker. The position in the list decides whether an author header is drawn, and
 * goes into each tracker key. Memo spares a post whose props haven't changed.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { GetListReportData } from '@/common/products/list/ListItem';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import {
  getCurrentItemKey,
  updateViewableItemStatus,
} from '@/common/viewability/viewabilityTracker';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { CustomerPhotoDescription } from '../../kit/CustomerPhotoDescription';
import { isNewLook } from '../../kit/getAuthorSubtitle';
import type { ShownPost } from '../ShownPost';
import { sharePost } from '../sharePost';
import { CustomerPhotoAuthorHeader } from './CustomerPhotoAuthor';
import { CustomerPhotoLikeBar } from './CustomerPhotoLikeBar';
import { CustomerPhotoPager } from './CustomerPhotoPager';
import { CustomerPhotoProductStrip } from './CustomerPhotoProductStrip';
import { CustomerPhotoReviewBubble } from './CustomerPhotoReviewBubble';
import { EncourageShareBanner } from './EncourageShareBanner';
import { FRAME_MARGIN } from './photoFrame';

interface Props {
  data: ShownPost;
  /** The first post's author stands in the title bar instead. */
  index?: number;
  /**
   * Travels along to the product screen. The value CustomerPhotoDetails also makes the pager hold
   * back its stickers until the post has been in view.
   */
  column?: Column;
  subTitle?: string;
  /** The photo to open at. */
  initialIndex?: number;
  showBanner?: boolean;
  /**
   * Called with the position of this post, not that of a product.
   */
  getReportData: GetListReportData;
}

/** One post at full size. */
export const CustomerPhotoDetailItem = memo((props: Props) => {
  // A post shown without an index counts as the first: it gets no header of its own, and its like
  // button is animated.
  const { data: post, index = 0, column, subTitle, getReportData } = props;
  const navigation = useNavigation<AppNavigation>();

  function openProduct(item: KnownProduct) {
    // A product without an id can't be opened, so the tap is ignored. Push adds a new screen even
    // if another product's details are already in the stack.
    if (item.id) navigation.push('Details', { item, column });
  }

  // A missing customer becomes an empty object, so the header keeps its share button.
  return (
    <View testID="full-post" style={styles.post}>
      {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      {index > 0 && (
        <CustomerPhotoAuthorHeader customer={post.customer ?? {}} onShare={() => sharePost(post)} />
      )}
      <CustomerPhotoPager
        post={post}
        initialIndex={props.initialIndex}
        awaitsView={column === Column.CustomerPhotoDetails}
        onProduct={openProduct}
      />
      <CustomerPhotoDescription
        shareTopics={post.share_topics}
        content={post.content}
        style={styles.inset}
        onClickTopic={(uri) => uri && navigation.push('WebPage', { uri })}
      />
      <CustomerPhotoLikeBar
        id={post.id}
        customer={post.customer}
        shouldAnimatedButton={index === 0}
        style={styles.inset}
      />
      <CustomerPhotoReviewBubble review={post.review} incentives={post.incentives} />
      <CustomerPhotoProductStrip
        products={post.products}
        hiddenSize={isNewLook(post.customer)}
        didSelectedItem={(product) => {
          // The tap is noted in the tracker before the screen changes. Its key joins the product
          // id with the post's index, so product 12 in post 0 and in post 3 are two records. The
          // closet update below builds the same key and thus reaches the same record. Stickers in
          // the pager open products without this note.
          const patch = { id: product.id, pushToDetail: true };
          updateViewableItemStatus(getCurrentItemKey(patch.id, index), patch, getReportData(index));
          openProduct(product);
        }}
        getReportData={() => getReportData(index)}
        updateClosetStatus={(id, closet, report) =>
          updateViewableItemStatus(getCurrentItemKey(id, index), { id, closet }, report)
        }
      />
      {props.showBanner && <EncourageShareBanner />}
    </View>
  );
});

/**
 * The post itself has no side padding. Parts that need a margin set their own, which lets the
 * product strip scroll up to the screen's edge.
 */
const styles = StyleSheet.create({
  post: { paddingTop: 12, paddingBottom: 20, gap: 14 },
  inset: { marginHorizontal: FRAME_MARGIN },
  subTitle: {
    marginHorizontal: FRAME_MARGIN,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
  },
});
