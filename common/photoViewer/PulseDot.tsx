/*
 * Draws a small white dot over a grey ring that swells and shrinks in a loop, both centred in a
 * touchable square.
 */
import { StyleSheet, View } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { Keyframes } from '@/platform/views/Keyframes';
import { colors } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';

/** Marks a tagged spot on a photo. */
export function PulseDot({ onPress }: { onPress?: () => void }) {
  return (
    <Touchable aria-label="查看标记" style={styles.area} onPress={onPress} {...touchSlop(20)}>
      <Keyframes loop track={BEAT} duration={2000} style={styles.ring} />
      <View style={styles.dot} />
    </Touchable>
  );
}

/**
 * The ring grows from 8 to 16 wide in the first second and shrinks in the next. Equal first and
 * last scales let the loop restart without a jump.
 */
const BEAT = { at: [0, 0.5, 1], scale: [1, 2, 1] };

const styles = StyleSheet.create({
  area: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white },
});
