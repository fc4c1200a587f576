/*
 * Draws the bordered like button of a post, whose heart, count and border colour all follow the
 * like status in the shared store. A tap runs toggleLike, which updates that store, and the
 * observer then redraws. The looping animation is an alternative to the still heart, so a like
 * replaces it at once with the filled one.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { getLikeCountText } from '../counts';
import type { PostId } from '../Post';
import { beatingHeart } from './beatingHeart';
import { LikeHeart } from './LikeHeart';
import { toggleLike } from './toggleLike';
import { useLikeStatus } from './useLikeStatus';

interface Props {
  id: PostId;
  /** The heart beats until she likes the post. */
  shouldAnimatedButton?: boolean;
}

/** The pill under a post at full size. */
export const CustomerPhotoLikeButton = observer(({ id, shouldAnimatedButton }: Props) => {
  // Must be read here, within the observer, for the redraw to happen.
  const { liked, likes_count } = useLikeStatus(id);

  return (
    <Touchable
      aria-label={liked ? '取消点赞' : '点赞'}
      {...touchSlop(8)}
      style={[styles.pill, liked && styles.likedPill]}
      onPress={() => toggleLike(id)}
    >
      {!liked && shouldAnimatedButton ? (
        <VectorAnimation source={beatingHeart} loop style={styles.beating} />
      ) : (
        <LikeHeart isLiked={liked} size={liked ? 15 : 17} />
      )}
      <Text style={[styles.count, liked && styles.likedCount]}>
        {getLikeCountText(likes_count)}
      </Text>
    </Touchable>
  );
});

/**
 * The animation is 28 wide but has a margin of -5 on both sides, so it takes 18 in the row, close
 * to the 17 of the still outline; the count hardly shifts when one replaces the other.
 */
const styles = StyleSheet.create({
  pill: {
    width: 66,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  likedPill: { borderColor: '#f3cfc6' },
  beating: { width: 28, height: 28, marginHorizontal: -5 },
  count: { fontSize: fontSize.small, color: colors.textFaint },
  likedCount: { color: colors.accent },
});
