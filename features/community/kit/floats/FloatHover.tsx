/*
 * Shows a looping vector animation as a floating button, reports its appearance and opens the
 * reward page on a tap. The animation is built once, when the module loads, and shared by whatever
 * instances are mounted.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { Touchable } from '@/common/ui/buttons/Touchable';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  line,
  moving,
  stage,
  stroke,
} from '@/common/ui/motion/animationShapes';
import { VectorAnimation } from '@/platform/views/VectorAnimation';

/**
 * Serves both screen readers and analytics, so rewording it also changes the reported column.
 */
const LABEL = '首页晒单奖励浮窗入口';

const { layer, animation } = stage(80, 120);
/**
 * Starts and ends at 0, so the loop closes without a jump. The disc, the line and the packet's
 * body get the same movement and so swing as one.
 */
const shaking = () => ({ r: moving([0, 0], [10, -12], [22, 10], [34, -6], [46, 0]) });

const redPacket = animation([
  layer([disc(16, fixed([0, -6])), fill(GOLD)], shaking()),
  layer([line([-21, -16], [0, -6], [21, -16]), stroke(GOLD, fixed(1.5))], shaking()),
  layer([{ ty: 'rc', s: fixed([44, 58]), p: fixed([0, 0]), r: fixed(6) }, fill(ACCENT)], shaking()),
]);

interface Props {
  navigation: AppNavigation;
  data: { url?: string | null };
}

/** A red packet that floats over a list, and leads to the reward for a post. No screen places it at present. */
export function FloatHover({ navigation, data: { url } }: Props) {
  // The empty dependency list makes this one report per mount, whether or not there is a `url`.
  useEffect(() => {
    AnalyticsTracker.onEvent({ id: 'photos_appearance', attributes: { column: LABEL } });
  }, []);

  // Without a `url` the packet still shows and a tap does nothing.
  return (
    <Touchable
      aria-label={LABEL}
      style={styles.float}
      onPress={() => url && navigation.navigate('WebPage', { uri: url, hideShareButton: true })}
    >
      <VectorAnimation source={redPacket} loop style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', right: 16, bottom: 24 },
  picture: { width: 80, height: 80 },
});
