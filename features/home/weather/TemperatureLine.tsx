/*
 * Shows today's summary, or in its place how a change of city is going, in the colour that TwoTone
 * passes in. While it loads, three dots driven by one looping value follow the text.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useLoop } from '@/common/ui/motion/useLoop';
import { Text } from '@/common/ui/text/Text';
import { TwoTone } from '../feed/TwoTone';

/** "unactivated" while no change of city is under way, or has failed. */
export type CityUpdateStatus = 'unactivated' | 'loading' | 'failure';

const DOTS = [0, 1, 2];
const DOT_MS = 400;

export function TemperatureLine({
  status,
  summary,
}: {
  status: CityUpdateStatus;
  summary: string;
}) {
  const text = { unactivated: summary, loading: '正在更新', failure: '切换失败' }[status];

  return (
    <TwoTone>
      {(color) => (
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.text, { color }]}>
            {text}
          </Text>
          {status === 'loading' && <LoadingDots color={color} />}
        </View>
      )}
    </TwoTone>
  );
}

function LoadingDots({ color }: { color: string }) {
  // One round takes 3 × 400 = 1200 ms.
  const progress = useLoop(DOTS.length * DOT_MS);

  return DOTS.map((place) => {
    // The middle dot grows while progress goes from 1/3 to 2/3. Clamping keeps it at 0 before and
    // at 1 after; without it, its scale would be -1 at progress 0.
    const scale = progress.interpolate({
      inputRange: [place / DOTS.length, (place + 1) / DOTS.length],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    });
    return (
      <Animated.View
        key={place}
        style={[styles.dot, { backgroundColor: color, transform: [{ scale }] }]}
      />
    );
  });
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { fontSize: 11, lineHeight: 16 },
  dot: { width: 2, height: 2, borderRadius: 1 },
});
