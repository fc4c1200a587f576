/*
 * Builds a line chart from plain views, each placed by its left and bottom edge in a plot of fixed
 * height. `getChartPoints` turns the series into positions; every point then gets a ring, a label
 * and, if another follows, a line to it.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { type ChartPoint, getChartPoints, type Series } from './getChartPoints';

const HEIGHT = 100;
const RING = 6.5;
/**
 * Half of this is taken off at the left, so a centred label stands over its point whatever its
 * length.
 */
const LABEL_WIDTH = 60;

interface Props {
  data: readonly Series[];
  /** Between neighbouring points. */
  gap: number;
  /** The label above a point. */
  customValueRenderer(index: number, point: ChartPoint): ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function LineChart({ data, gap, customValueRenderer, style }: Props) {
  return (
    <View style={[styles.plot, style]}>
      {getChartPoints(data, HEIGHT, gap).map((points, place) => {
        // Colours are found by position, so the lists of points must come in the order of the
        // series.
        const color = data[place]?.color;
        return points.map((point, index) => {
          // The last point has no next one, so four points get three lines. Rings come after the
          // lines that touch them and cover their ends.
          const next = points[index + 1];
          const at = { left: point.gap, bottom: point.ratioY };
          return (
            <Fragment key={`${place} ${index}`}>
              {next && (
                <View style={[styles.line, between(point, next), { backgroundColor: color }]} />
              )}
              <View style={[styles.ring, at, { borderColor: color }]} />
              <View style={[styles.label, at]}>{customValueRenderer(index, point)}</View>
            </Fragment>
          );
        });
      })}
    </View>
  );
}

/** Lays a level line on the middle between two points, and turns it to meet them. */
function between(from: ChartPoint, to: ChartPoint): ViewStyle {
  // From (0, 0) to (30, 40) the width is 50, left is -10 and bottom 20, so the level line is
  // centred on (15, 20). It then turns by about -53 degrees; the rise is negated because `bottom`
  // counts upwards while a positive rotation is clockwise.
  const [run, rise] = [to.gap - from.gap, to.ratioY - from.ratioY];
  const width = Math.hypot(run, rise);
  return {
    width,
    left: from.gap + (run - width) / 2,
    bottom: from.ratioY + rise / 2,
    transform: [{ rotate: `${Math.atan2(-rise, run)}rad` }],
  };
}

const styles = StyleSheet.create({
  plot: { height: HEIGHT },
  line: { position: 'absolute', height: 2, marginBottom: -1 },
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    marginLeft: -RING / 2,
    marginBottom: -RING / 2,
    borderWidth: 2.2,
    borderRadius: RING / 2,
    backgroundColor: colors.white,
  },
  label: {
    position: 'absolute',
    width: LABEL_WIDTH,
    marginLeft: -LABEL_WIDTH / 2,
    marginBottom: 5,
    alignItems: 'center',
  },
});
