/*
 * Shows a column of labels that moves under a drag, the mouse wheel or a screen reader's actions.
 * All three go to one WheelGestures object, whose animated position, counted in rows, shifts the
 * column. The chosen index belongs to the owner and comes back as a prop, and layout effects carry
 * it and the current callback into that object.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useDragSurface } from '@/platform/gestures/useDragSurface';
import { clip } from '@/platform/views/clip';
import { followTouches } from '../gestures/followTouches';
import { colors } from '../theme';
import { Text } from '../ui/text/Text';
import { ROW_HEIGHT, ROWS_AROUND, WheelGestures } from './WheelGestures';

interface Props {
  labels: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  flex: number;
  fontSize: number;
}

/**
 * The outer edge is nearly white and the side towards the middle is lighter, so rows fade with
 * distance. The lower veil takes the two in reverse.
 */
const VEIL = ['rgba(255, 255, 255, 0.95)', 'rgba(255, 255, 255, 0.45)'] as const;
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** One column of the picker. */
export function Wheel({ labels, index, onTurn, flex, fontSize }: Props) {
  const wheel = { count: labels.length, index, onTurn };
  // Made once and kept for the wheel's life, so a drag survives the renders that it causes.
  const [gestures] = useState(() => new WheelGestures(wheel));
  const [touches] = useState(() => followTouches(gestures));
  // Row 3 gives minus three row heights. As the column starts ROWS_AROUND rows down, this brings
  // row 3 to the middle.
  const [translateY] = useState(() => Animated.multiply(gestures.position.value, -ROW_HEIGHT));
  const surface = useDragSurface((distance) => gestures.onMouseWheel(distance));

  // Without a dependency list this runs after each render. Otherwise the gestures would go on with
  // the row count and onTurn of the first one.
  useLayoutEffect(() => {
    gestures.wheel = wheel;
  });
  // When a wheel before this one has changed its rows.
  useLayoutEffect(() => {
    // If the position is already heading for this index, it is left alone.
    if (gestures.position.target !== index) gestures.position.set(index);
  }, [gestures, index]);

  return (
    <View
      accessible
      role="slider"
      aria-valuetext={labels[index]}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) =>
        gestures.step(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      style={[styles.wheel, { flex }]}
      {...surface}
      {...touches}
    >
      <Animated.View style={[styles.rows, { transform: [{ translateY }] }]}>
        {labels.map((label, row) => (
          <Text key={row} numberOfLines={1} style={[styles.row, { fontSize }]}>
            {label}
          </Text>
        ))}
      </Animated.View>
      <LinearGradient colors={VEIL} style={[styles.veil, styles.above]} />
      <LinearGradient colors={[VEIL[1], VEIL[0]]} style={[styles.veil, styles.below]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: clip,
  rows: { position: 'absolute', top: ROWS_AROUND * ROW_HEIGHT, left: 0, right: 0 },
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 6,
    lineHeight: ROW_HEIGHT,
    textAlign: 'center',
    color: colors.text,
  },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ROWS_AROUND * ROW_HEIGHT,
    pointerEvents: 'none',
  },
  above: { top: 0 },
  below: { bottom: 0 },
});
