/*
 * Draws the row of rings above the pager, with the close button at its left. Stretches near the
 * page get an animated circle, the others a plain small ring, which keeps the number of views tied
 * to the scroll low. The circle interpolates its opacity, scale and animation progress from
 * scrollX, so it follows the finger without a render.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { disc, fill, fixed, stage, stroke, trim, WHITE } from '@/common/ui/motion/animationShapes';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { followPages } from '../resultLayout';
import { isStretchNear, type Stretch } from '../resultPages';

export interface PagerPlace {
  stretches: readonly Stretch[];
  scrollX: Animated.Value;
  /** Only what lies near this page follows the scroll. */
  nearIndex: number;
}

const FRAMES = 60;
const { layer, animation } = stage(60, FRAMES);
/**
 * Straight easing, so the ring closes in proportion to the scroll.
 */
const EVEN = { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } };
/**
 * The trim runs from 0 to 100 percent and ends on frame 59, the last of the 60, so the ring is
 * closed when the progress reaches 1.
 */
const closing = {
  a: 1,
  k: [
    { t: 0, s: [0], ...EVEN },
    { t: FRAMES - 1, s: [100] },
  ],
};

/** A ring that closes around a dot. */
const FILLING_RING = animation([
  layer([disc(26), trim(closing), stroke(WHITE, fixed(4))]),
  layer([disc(26), stroke(WHITE, fixed(4))], { o: fixed(30) }),
  layer([disc(10), fill(WHITE)]),
]);

/** A ring for each product. That of the product in view fills while its looks pass. */
export function StylingProgressBar({
  stretches,
  scrollX,
  nearIndex,
  onClose,
}: PagerPlace & { onClose(): void }) {
  return (
    <View style={styles.bar}>
      {stretches.map((stretch) => (
        <View key={stretch.start} style={styles.place}>
          {isStretchNear(stretch, nearIndex) ? (
            <StylingProgressCircle {...stretch} scrollX={scrollX} />
          ) : (
            <View style={styles.ring} />
          )}
        </View>
      ))}
      <Touchable aria-label="关闭按钮" style={styles.close} onPress={onClose}>
        <Icon name="close" size={28} color={colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * Renders of the bar pass it by while its stretch and scrollX stay the same.
 */
const StylingProgressCircle = memo(
  ({ start, count, scrollX }: Stretch & Pick<PagerPlace, 'scrollX'>) => {
    // A product at page 3 with two looks has end 5 and the points 2, 3, 5 and 6. The small ring
    // gives way to the large one between 2 and 3 and returns between 5 and 6, while the large one
    // shrinks to nothing. The filling starts at page 2, so it is a third done on the product's own
    // page, two thirds on the first look and complete on the last.
    const end = start + count;
    const points = [start - 1, start, end, end + 1];
    const scale = followPages(scrollX, [end, end + 1], [1.3, 0]);
    return (
      <>
        <Animated.View
          style={[styles.ring, { opacity: followPages(scrollX, points, [1, 0, 0, 1]) }]}
        />
        <Animated.View
          style={[
            styles.box,
            { opacity: followPages(scrollX, points, [0, 1, 1, 0]), transform: [{ scale }] },
          ]}
        >
          <VectorAnimation
            source={FILLING_RING}
            progress={followPages(scrollX, [start - 1, end], [0, 1])}
            style={styles.box}
          />
        </Animated.View>
      </>
    );
  },
);

/**
 * Part of the padding on both sides of the bar, which keeps the rings centred and out from under
 * the close button.
 */
const CLOSE_SIDE = 45;

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(20) + CLOSE_SIDE,
  },
  place: { width: 24, height: 30, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.6)',
  },
  box: { position: 'absolute', width: 30, height: 30 },
  close: {
    position: 'absolute',
    left: scaleSize(20),
    width: CLOSE_SIDE,
    height: CLOSE_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
