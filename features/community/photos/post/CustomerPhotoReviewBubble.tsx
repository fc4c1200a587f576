/*
 * Draws the service's answer to a post: a row with the app's icon and name, then a bubble with the
 * review's text and a checked line for each incentive. It holds no state, so what shows follows
 * from the two props alone. One row style lays out both the heading and the incentive lines.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { ShownPost } from '../ShownPost';
import { FRAME_MARGIN } from './photoFrame';

/** The service's reply to a post, and what the post has earned. */
export function CustomerPhotoReviewBubble({
  review,
  incentives,
}: Pick<ShownPost, 'review' | 'incentives'>) {
  // The review decides alone: without one, the incentives stay hidden too, even if the list has
  // entries.
  if (!review) return null;

  return (
    <View style={styles.reply}>
      <View style={styles.row}>
        <AppImage
          source={require('@/assets/images/brand/app_icon.png')}
          description=""
          style={styles.avatar}
        />
        <Text style={styles.name}>米沃衣箱</Text>
      </View>
      <View style={styles.bubble}>
        <View style={styles.tip} />
        <Text style={styles.content}>{review.content}</Text>
        {incentives?.map(({ text }, index) => (
          <View key={index} style={styles.row}>
            <Icon name="check-circle" size={14} color={colors.accent} />
            <Text style={styles.incentive}>{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The bubble's pointer is a square turned by 45 degrees that sticks out at the top. Its middle
 * lies at 9 + 10 / 2 = 14, right under the middle of the 28 point avatar, so change the two
 * together.
 */
const styles = StyleSheet.create({
  reply: { marginHorizontal: FRAME_MARGIN, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: { width: 28, height: 28, borderRadius: 14 },
  name: { fontSize: 13, fontWeight: '700', color: colors.text },
  bubble: { padding: 12, gap: 8, borderRadius: radius.medium, backgroundColor: colors.wash },
  tip: {
    position: 'absolute',
    top: -4,
    left: 9,
    width: 10,
    height: 10,
    backgroundColor: colors.wash,
    transform: [{ rotate: '45deg' }],
  },
  content: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
  incentive: { flex: 1, fontSize: fontSize.small, color: colors.accent },
});
