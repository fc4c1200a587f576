/*
 * Shows a count as a small badge laid over its parent's corner, and renders nothing for zero or
 * less.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** At the upper right corner of an icon. Nothing for none. */
export function CountBadge({ count }: { count: number }) {
  return count > 0 ? <Text style={styles.badge}>{count}</Text> : null;
}

/**
 * One digit gives a circle, as the least width and the line height are both 14 and the radius is
 * 7; longer numbers widen it.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -6,
    right: -7,
    minWidth: 14,
    paddingHorizontal: 2,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
