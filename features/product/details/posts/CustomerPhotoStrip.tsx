/** The members' posts on a product page, as rows of its list. */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { DAQ_TYPE, updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import { CustomerPhotoDescription } from '@/features/community/kit/CustomerPhotoDescription';
import { SectionTitle, sectionFrame } from '../../kit/SectionTitle';
import type { PostRow } from '../getPageRows';
import type { PageProps } from '../useProductPage';
import { CustomerPhotoGrid } from './CustomerPhotoGrid';
import { CustomerPhotoItemHeader } from './CustomerPhotoItemHeader';
import type { ProductPosts } from './useProductPosts';

/**
 * Has no bottom padding of its own, since each post brings padding at its top.
 */
export const PostsTitle = () => <SectionTitle title="会员晒单" style={styles.title} />;

/** In the mall a post leads nowhere, but its photos and its like button work. */
export function PostRowView({ page, navigation, row }: PageProps & { row: PostRow }) {
  // index counts posts from 0 and becomes the position in the tracking record; isLast takes away
  // the bottom padding and border.
  const { post, index, isLast } = row;
  const { id } = post;

  // Records the opening and then moves on. The same column goes into the record and into the
  // route, so both name one source, and the post itself travels along as data.
  function open() {
    const column = Column.ProductCustomerPhoto;
    const record = { type: DAQ_TYPE.CustomerPhoto, column, index };
    updateViewableItemStatus(id, { id, pushToDetail: true }, record);
    navigation.push('ProductCustomerPhoto', { id, data: post, column });
  }

  // In the mall, disabled stops the author's link and the description. The grid stands outside the
  // Touchable, so its photos keep their own taps. A post without photos passes an empty list, for
  // which the grid draws nothing.
  return (
    <View testID="product-post" style={[sectionFrame, styles.post, isLast && styles.last]}>
      <CustomerPhotoItemHeader id={id} customer={post.customer} disabled={page.isMall} />
      <Touchable activeOpacity={0.85} disabled={page.isMall} onPress={open}>
        <CustomerPhotoDescription shareTopics={post.share_topics} content={post.content} />
      </Touchable>
      <CustomerPhotoGrid photos={post.photos ?? []} />
    </View>
  );
}

/**
 * Observes posts, so that the button can give way to the closing note once isMore turns false.
 * Both use the same footer style with its fixed height, so the change doesn't shift what lies
 * below.
 */
export const PostsFooter = observer(({ posts }: { posts: ProductPosts }) =>
  posts.isMore ? (
    <Touchable style={styles.footer} onPress={posts.loadMore}>
      <Text style={styles.more}>查看更多晒单</Text>
      <Icon name="arrow-down" size={18} color={colors.textSoft} />
    </Touchable>
  ) : (
    <View style={styles.footer}>
      <Text style={styles.end}>已显示全部会员晒单</Text>
    </View>
  ),
);

/**
 * The title and the posts share one side margin, which keeps their edges in line. last has to come
 * after post in the style array, or the bottom padding of 20 would stay.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: scaleSize(16), paddingBottom: 0 },
  post: { marginHorizontal: scaleSize(16), gap: 12, paddingTop: space.medium, paddingBottom: 20 },
  last: { paddingBottom: 0, borderBottomWidth: 0 },
  footer: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  more: { fontSize: 13, color: colors.textSoft },
  end: { fontSize: fontSize.small, color: colors.textFaint },
});
