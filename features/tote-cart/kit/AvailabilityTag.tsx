/*
 * Centres a small dark label over the whole of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

/** Says in the middle of a cart item's photo why it can't be had. */
export function AvailabilityTag({ text }: { text: Maybe<string> }) {
  // A null, undefined or empty text leaves the photo bare, without even the covering layer.
  if (!text) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.middle]}>
      <Text style={styles.tag}>{text}</Text>
    </View>
  );
}

/**
 * The layer covers the whole photo, so pointerEvents 'none' is needed to let taps reach what lies
 * beneath.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: radius.small,
    fontSize: 11,
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
