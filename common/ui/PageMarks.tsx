import range from 'lodash/range';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import { useLoop } from './useLoop';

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
  const { height = 4, width = height } = look;
  const { color = 'rgba(255, 255, 255, 0.4)', activeColor = colors.white } = look;
  const mark = { width, height, borderRadius: height / 2, backgroundColor: color };

  return (
    <View role="img" aria-label={`第${current + 1}页，共${count}页`} style={[styles.row, style]}>
      {range(count).map((page) => (
        <View key={page} style={[styles.mark, mark]}>
          {page === current &&
            (progressMs ? (
              <Progress duration={progressMs} color={activeColor} />
            ) : (
              <View style={[styles.fill, { backgroundColor: activeColor }]} />
            ))}
        </View>
      ))}
    </View>
  );
}

function Progress({ duration, color }: { duration: number; color: string }) {
  const scaleX = useLoop(duration);
  return (
    <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scaleX }] }]} />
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
