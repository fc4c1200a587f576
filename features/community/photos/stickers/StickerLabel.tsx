/*
 * Draws the part of a sticker beside its dot: a thin line, then a dark pill with the title on one
 * line. Both are animated by `Keyframes`, the pill a little after the line, and both change sides
 * with `pointsLeft`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { Keyframes } from '@/platform/views/Keyframes';
import type { Maybe } from '@/stores/records';
import { STICKER_HEIGHT } from './stickerRules';

interface Props {
  title: Maybe<string>;
  /**
   * The room for the text alone. The pill adds 12 to it for the title's two margins of 6.
   */
  titleWidth: number;
  pointsLeft: boolean;
  delay?: number;
}

const APPEAR = { at: [0, 1], opacity: [0, 1] };
const UNFOLD = { at: [0, 1], opacity: [0, 1], scaleX: [0.1, 1] };

/** The line and the title beside a sticker's dot. They unfold when they appear. */
export function StickerLabel({ title, titleWidth, pointsLeft, delay = 0 }: Props) {
  const [row, pill] = pointsLeft
    ? [styles.leftward, styles.pillOnLeft]
    : [styles.rightward, styles.pillOnRight];

  // With a delay of 500 the line fades in from 500 to 800 ms and the pill unfolds from 700 to 940,
  // so they overlap by 100 ms.
  return (
    <View style={[styles.label, row]}>
      <Keyframes track={APPEAR} duration={300} delay={delay} style={styles.line} />
      <Keyframes
        track={UNFOLD}
        duration={240}
        delay={delay + 200}
        style={[styles.pill, pill, { maxWidth: titleWidth + 12 }]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Keyframes>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  // The line reaches into the dot's area.
  rightward: { flexDirection: 'row', marginLeft: -6 },
  leftward: { flexDirection: 'row-reverse', marginRight: -6 },
  line: { width: 12, height: 1, backgroundColor: colors.white },
  pill: {
    height: STICKER_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: STICKER_HEIGHT / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  pillOnLeft: { transformOrigin: 'right' },
  pillOnRight: { transformOrigin: 'left' },
  title: { marginHorizontal: 6, fontSize: fontSize.small, color: colors.white },
});
