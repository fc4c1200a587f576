/*
 * One animated value links the two moving parts: scrolling writes the offset into it, and an
 * interpolation turns it into the thumb's shift along a track twice the thumb's width. The offset
 * needs no React state, so scrolling doesn't redraw the children.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { UIScreen } from '@/stores/app/UIScreen';

const THUMB_WIDTH = 16;

interface Props {
  /** Of the content. */
  viewWidth: number;
  /**
   * Only permits the track, which also needs content wider than the window.
   */
  hasIndicator: boolean;
  children: ReactNode;
}

/** Scrolls sideways. While its content is too wide, a short track under it shows how far. */
export function IndicatorScrollView({ viewWidth, hasIndicator, children }: Props) {
  const [x] = useState(() => new Animated.Value(0));
  // The scrollable distance, provided the view spans the window. Content of 500 in a window of 375
  // leaves 125, and an offset of 50 then moves the thumb 6.4 of its 16.
  const way = viewWidth - UIScreen.window.width;
  const isShown = hasIndicator && way > 0;
  // The lower bound of 1 keeps the input range rising when the content fits and `way` is zero or
  // negative.
  const translateX = x.interpolate({
    inputRange: [0, Math.max(way, 1)],
    outputRange: [0, THUMB_WIDTH],
    extrapolate: 'clamp',
  });

  return (
    <View>
      <Animated.ScrollView
        horizontal
        bounces={!isShown}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver })}
      >
        {children}
      </Animated.ScrollView>
      {isShown && (
        <View style={styles.track}>
          <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    width: 2 * THUMB_WIDTH,
    marginTop: 16,
    borderRadius: 2,
    backgroundColor: colors.line,
  },
  thumb: { width: THUMB_WIDTH, height: 4, borderRadius: 2, backgroundColor: colors.text },
});
