/*
 * Draws a post as a card: the photo and the words are one touch target that opens the post, while
 * the foot below holds the link to the author and the like button. The heights come from constants
 * that the styles share with `getCardHeight`, so a row can state its height without measuring a
 * card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { CustomerHomeLink } from './CustomerHomeLink';
import { CustomerPhotoItemLikeButton } from './likes/CustomerPhotoItemLikeButton';
import type { Post } from './Post';

interface Props {
  /** Its `width` is the card's. */
  style: StyleProp<ViewStyle>;
  data: Post;
  /**
   * Handed back as it is to `didSelectedItem`; the card makes no other use of it.
   */
  index: number;
  didSelectedItem(post: Post, index: number): void;
  onSignIn?: () => void;
}

/**
 * Spread into the content's style and added up in `getCardHeight`, so that both follow a change
 * here. The height of 38 is two lines of 19.
 */
const WORDS = { height: 38, marginTop: 8 };
const FOOT_HEIGHT = 32;

/**
 * Three wide to four high: a width of 175 gives 233.33, rounded to 233.
 */
const getPhotoHeight = (width: number) => Math.round((width * 4) / 3);

/**
 * At a width of 175 this is 233 + 8 + 38 + 32 = 311. It has to match what the card draws, so a
 * part added to the card needs its height added here.
 */
export const getCardHeight = (width: number) =>
  getPhotoHeight(width) + WORDS.marginTop + WORDS.height + FOOT_HEIGHT;

/** A post as a card of a two-column grid. */
export function CustomerPhotoItem({ style, data, index, didSelectedItem, onSignIn }: Props) {
  // The flattened style must hold a numeric width. A percentage or a missing width becomes NaN,
  // which would spoil both the photo's height and the requested picture width.
  const width = Number(StyleSheet.flatten(style).width);
  const { customer } = data;

  return (
    <View testID="post-card" style={style}>
      <Touchable unstable_pressDelay={100} onPress={() => didSelectedItem(data, index)}>
        <AppImage
          source={{ uri: data.photos?.[0]?.mobile_url }}
          qWidth={width * 3}
          description="晒单"
          style={[styles.photo, { height: getPhotoHeight(width) }]}
        />
        <Text numberOfLines={2} style={styles.content}>
          {data.content}
        </Text>
      </Touchable>
      <View style={styles.foot}>
        <CustomerHomeLink customer={customer} wrapperStyle={styles.author}>
          <Avatar url={customer?.avatar} size={20} customer={customer} />
          <Text numberOfLines={1} style={styles.nickname}>
            {customer?.nickname}
          </Text>
        </CustomerHomeLink>
        <CustomerPhotoItemLikeButton id={data.id} onSignIn={onSignIn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { borderRadius: radius.medium, backgroundColor: colors.wash },
  content: { ...WORDS, fontSize: 13, lineHeight: 19, color: colors.text },
  foot: {
    height: FOOT_HEIGHT,
    paddingRight: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  author: { flexShrink: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  nickname: { flexShrink: 1, fontSize: fontSize.small, color: colors.textSoft },
});
