/*
 * Draws a row of marks, one for each page, and lays a second colour over the current one. With a
 * duration that colour grows from the left over the given time; without one, or with 0, it covers
 * the mark at once. The row lets touches through to what lies beneath it.
 */
import range from 'lodash/range';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Keyframes } from '@/platform/views/Keyframes';
import { colors } from '../../theme';

/**
 * Works together with the left `transformOrigin` of `fill`: without that the mark would grow from
 * its middle.
 */
const FILLING = { at: [0, 1], scaleX: [0, 1] };

export interface PageMarksLook {
  height?: number;
  /** As wide as high unless given. */
  width?: number;
  color?: string;
  activeColor?: string;
  /** Places the row, which otherwise lies centred on the pages' bottom edge. */
  style?: StyleProp<ViewStyle>;
}

interface Props extends PageMarksLook {
  count: number;
  current: number;
  /** The current mark fills up over this time. */
  progressMs?: number;
}

export function PageMarks({ count, current, progressMs, style, ...look }: Props) {
  // `width` falls back to the height just read, so a height of 6 alone gives dots of 6 by 6 with a
  // radius of 3.
  const { height = 4, width = height } = look;
  const { color = 'rgba(255, 255, 255, 0.4)', activeColor = colors.white } = look;
  const mark = { width, height, borderRadius: height / 2, backgroundColor: color };

  // `current` counts from 0 and the spoken label from 1. The fill is mounted in the current mark
  // only, so a new page starts it from empty.
  return (
    <View role="img" aria-label={`第${current + 1}页，共${count}页`} style={[styles.row, style]}>
      {range(count).map((page) => (
        <View key={page} style={[styles.mark, mark]}>
          {page === current &&
            (progressMs ? (
              <Keyframes
                loop
                track={FILLING}
                duration={progressMs}
                style={[styles.fill, { backgroundColor: activeColor }]}
              />
            ) : (
              <View style={[styles.fill, { backgroundColor: activeColor }]} />
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 8,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
  mark: { overflow: 'hidden' },
  fill: { flex: 1, transformOrigin: 'left' },
});
