/*
 * Marks a featured post with a small gradient label and draws nothing for other posts. Of the two
 * flags `best_featured` is the stronger: with both set, the badge is gold and reads 严选, not pink
 * with 精选.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { ShownPost } from '../ShownPost';

const GOLD = ['#dcbd85', '#b98f4e'] as const;
const PINK = ['#fb9a8f', '#f0607a'] as const;

/** Lies over the top left corner of its parent. */
export function FeaturedBadge({ post, style }: { post: ShownPost; style?: StyleProp<ViewStyle> }) {
  if (!post.best_featured && !post.featured) return null;

  return (
    <LinearGradient
      colors={post.best_featured ? GOLD : PINK}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.badge, style]}
    >
      <Text style={styles.text}>{post.best_featured ? '严选' : '精选'}</Text>
    </LinearGradient>
  );
}

/**
 * The badge takes no touches, so a press on it reaches what lies beneath. The caller's `style`
 * comes after this one and can move it.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    width: 33,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    pointerEvents: 'none',
  },
  text: { fontSize: 11, fontWeight: '700', color: colors.white },
});
