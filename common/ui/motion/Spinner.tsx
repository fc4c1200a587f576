/*
 * Draws a loading sign in a square of the given size. `Spinner` chooses the shape and asks
 * `RestContext` whether it should turn; `Pulse` and `Ring` pass that on as `loop` to `Keyframes`,
 * each with its own track.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Keyframes } from '@/platform/views/Keyframes';
import { LineDrawing } from '@/platform/views/LineDrawing';
import { RestContext } from './RestContext';

const ROUND_MS = 1000;
/**
 * At full size the disc is wholly transparent, so its jump back to nothing can't be seen.
 */
const PULSE = { at: [0, 1], scale: [0, 1], opacity: [1, 0] };
/**
 * A full turn ends where it began, which hides the seam between rounds.
 */
const TURN = { at: [0, 1], rotate: [0, 360] };

interface Props {
  /** A disc that grows and fades, or an open ring that turns. */
  type?: 'pulse' | 'circle';
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Spinner({ type = 'pulse', size = 40, color = '#222', style }: Props) {
  const Shape = type === 'pulse' ? Pulse : Ring;
  const turns = !use(RestContext);
  return (
    <View role="progressbar" aria-label="加载中" style={[{ width: size, height: size }, style]}>
      <Shape size={size} color={color} turns={turns} />
    </View>
  );
}

interface ShapeProps {
  size: number;
  color: string;
  turns: boolean;
}

function Pulse({ size, color, turns }: ShapeProps) {
  // Half the side as radius makes the square a circle: 20 for a size of 40.
  const disc = { borderRadius: size / 2, backgroundColor: color };
  return <Keyframes loop={turns} track={PULSE} duration={ROUND_MS} style={[styles.shape, disc]} />;
}

function Ring({ size, color, turns }: ShapeProps) {
  return (
    <Keyframes loop={turns} track={TURN} duration={ROUND_MS} style={styles.shape}>
      <LineDrawing
        path="M12 2a10 10 0 1 1-10 10"
        grid={24}
        size={size}
        color={color}
        lineWidth={1.5}
      />
    </Keyframes>
  );
}

const styles = StyleSheet.create({
  shape: { flex: 1 },
});
