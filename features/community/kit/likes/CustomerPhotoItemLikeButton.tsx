/*
 * Draws a heart with its like count, and passes a tap on to toggleLike. Both figures come from the
 * shared photo store through useLikeStatus and not from props, so a like given on another button
 * for the same post shows here too.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { getLikeCountText } from '../counts';
import type { PostId } from '../Post';
import { LikeHeart } from './LikeHeart';
import { toggleLike } from './toggleLike';
import { useLikeStatus } from './useLikeStatus';

interface Props {
  /**
   * Without an id, the status is read and toggled under 0.
   */
  id?: PostId;
  /**
   * Handed to the sign-in check that toggleLike makes before it changes anything.
   */
  onSignIn?: () => void;
}

/** The small heart of a card. */
export const CustomerPhotoItemLikeButton = observer(({ id = 0, onSignIn }: Props) => {
  const { liked, likes_count } = useLikeStatus(id);

  return (
    <Touchable
      aria-label={liked ? '取消点赞' : '点赞'}
      {...touchSlop(20)}
      style={styles.button}
      onPress={() => toggleLike(id, onSignIn)}
    >
      <LikeHeart isLiked={liked} size={14} />
      <Text style={[styles.count, liked && styles.liked]}>{getLikeCountText(likes_count)}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { fontSize: fontSize.small, color: colors.textFaint },
  liked: { color: colors.accent },
});
