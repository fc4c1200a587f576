/*
 * Shows the faces of those who liked a post, or an invitation to like it, with the like button on
 * the right. Faces and count come from the shared like status, found by post id, and the observer
 * redraws them when that status changes.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { isCurrentCustomer } from '../../kit/isCurrentCustomer';
import { CustomerPhotoLikeButton } from '../../kit/likes/CustomerPhotoLikeButton';
import { useLikeStatus } from '../../kit/likes/useLikeStatus';
import type { PostId } from '../../kit/Post';
import type { Author } from '../ShownPost';

/**
 * Further likers are hinted at by three dots.
 */
const MOST_FACES = 6;

interface Props {
  id: PostId;
  /** The author. */
  customer: Maybe<Author>;
  /**
   * Handed on to the button and not used here.
   */
  shouldAnimatedButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CustomerPhotoLikeBar({ id, customer, shouldAnimatedButton, style }: Props) {
  return (
    <View style={[styles.row, style]}>
      <CustomerPhotoLikedAvatars id={id} customer={customer} />
      <CustomerPhotoLikeButton id={id} shouldAnimatedButton={shouldAnimatedButton} />
    </View>
  );
}

const CustomerPhotoLikedAvatars = observer(({ id, customer }: Pick<Props, 'id' | 'customer'>) => {
  const { likes_count, like_customers } = useLikeStatus(id);
  // The list may be missing even when the count is positive, and then the row of faces stays
  // empty.
  const likers = like_customers ?? [];

  // Covers a missing count, zero and a negative one. The wording depends on whether the viewer
  // wrote the post.
  if (!likes_count || likes_count < 0) {
    return (
      <Text numberOfLines={1} style={styles.invitation}>
        {isCurrentCustomer(customer)
          ? '你的穿搭真好看，快来给自己点个赞吧'
          : '你的赞美至关重要，快来给她点赞吧'}
      </Text>
    );
  }

  // The dots depend on the length of the list, not on the count: 6 likers give 6 faces, and 8 give
  // 6 faces and the dots.
  return (
    <View style={styles.faces}>
      {likers.slice(0, MOST_FACES).map((liker, index) => (
        <Avatar key={index} url={liker.avatar} size={24} style={styles.face} />
      ))}
      {likers.length > MOST_FACES && <Text style={[styles.face, styles.more]}>...</Text>}
    </View>
  );
});

/**
 * The negative margin makes the faces overlap by 5, so six of 24 take 24 + 5 × 19 = 119. The white
 * border keeps them apart to the eye.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  invitation: { flex: 1, fontSize: fontSize.small, color: colors.textFaint },
  faces: { flex: 1, flexDirection: 'row' },
  face: { marginRight: -5, borderWidth: 1, borderRadius: 12, borderColor: colors.white },
  more: {
    width: 24,
    height: 24,
    overflow: 'hidden',
    fontSize: fontSize.small,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.textFaint,
    backgroundColor: colors.line,
  },
});
