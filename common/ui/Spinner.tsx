import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LineDrawing } from '../platform/views/LineDrawing';
import { Pulse } from '../platform/views/Pulse';
import { useLoop } from './useLoop';

const ROUND_MS = 1000;

interface Props {
  /** A disc that grows and fades, or an open ring that turns. */
  type?: 'pulse' | 'circle';
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Spinner({ type = 'pulse', size = 40, color = '#222', style }: Props) {
  const Shape = type === 'pulse' ? Pulse : Ring;
  return (
    <View role="progressbar" aria-label="加载中" style={[{ width: size, height: size }, style]}>
      <Shape size={size} color={color} />
    </View>
  );
}

function Ring({ size, color }: { size: number; color: string }) {
  const progress = useLoop(ROUND_MS);
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.shape, { transform: [{ rotate }] }]}>
      <LineDrawing
        path="M12 2a10 10 0 1 1-10 10"
        grid={24}
        size={size}
        color={color}
        lineWidth={1.5}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shape: { flex: 1 },
});
