/*
 * Draws one member's post as a card: the author's row with a badge on top, and below it a raised
 * box with the words and photos. A grey card of similar build holds the place while posts load.
 * Both use the same style sheet, so margins changed for one change for the other too.
 */
import compact from 'lodash/compact';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { DressingPhotoCollage } from './DressingPhotoCollage';
import { type DressingPost, getMemberBadge } from './getMemberBadge';

interface Props {
  post: DressingPost;
  /**
   * Adds space above the card. The other cards rely on the bottom padding of the one before.
   */
  isFirst: boolean;
  /**
   * Runs on a tap on the words or photos, not on the author's row.
   */
  onPress(): void;
}

export function MemberDressingCard({ post, isFirst, onPress }: Props) {
  const { customer, photos } = post;
  // Null when there is nothing to tell about the membership, and then no badge is drawn.
  const badge = getMemberBadge(post);

  // City and occupation are joined with a bar, and compact drops a missing one so that no bar is
  // left dangling. Words and photos form a single touch area, which needs at least one photo, so
  // the collage isn't given an empty list.
  return (
    <View testID="dressing-card" style={[styles.card, isFirst && styles.first]}>
      <View style={styles.author}>
        <Avatar url={customer?.avatar} size={44} />
        <View style={styles.texts}>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.nickname}>
              {customer?.nickname}
            </Text>
            {!!badge && <Text style={styles.badge}>{badge}</Text>}
          </View>
          <Text numberOfLines={1} style={styles.about}>
            {compact([customer?.city, customer?.occupation]).join('  |  ')}
          </Text>
        </View>
      </View>
      <View style={styles.box}>
        {!!photos?.length && (
          <Touchable activeOpacity={0.9} style={styles.content} onPress={onPress}>
            <Text style={styles.words}>{post.content}</Text>
            <DressingPhotoCollage urls={photos.map(({ url }) => url)} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/** Until the first posts come. */
export const WaitingDressingCard = () => (
  <View role="progressbar" aria-label="加载中" style={[styles.card, styles.first]}>
    <View style={styles.author}>
      <GreyShape style={styles.waitingAvatar} />
      <View style={styles.texts}>
        <GreyShape style={styles.waitingName} />
        <GreyShape style={styles.waitingAbout} />
      </View>
    </View>
    <GreyShape style={styles.waitingBox} />
  </View>
);

/**
 * The nickname may shrink, so a long one is cut off before it pushes the badge out. The grey
 * avatar matches the real size of 44, and its box has the same top margin of 12, which limits the
 * jump when posts arrive. The badge needs its hidden overflow for iOS to clip the text background
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: space.medium, paddingBottom: 32, backgroundColor: colors.white },
  first: { paddingTop: 20 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  names: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  nickname: { flexShrink: 1, fontSize: fontSize.body, fontWeight: '500', color: colors.text },
  badge: {
    paddingHorizontal: 5,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: '#e9cf9f',
    backgroundColor: colors.text,
  },
  about: { fontSize: fontSize.small, color: colors.textFaint },
  box: {
    marginTop: 12,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  content: { paddingHorizontal: space.medium, paddingVertical: 20, gap: 12 },
  waitingAvatar: { width: 44, height: 44, borderRadius: 22 },
  waitingName: { width: 96 },
  waitingAbout: { width: 140 },
  waitingBox: { height: 320, marginTop: 12 },
  words: { fontSize: fontSize.body, lineHeight: 22, color: colors.text },
});
