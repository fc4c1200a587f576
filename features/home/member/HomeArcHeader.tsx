import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useInsets } from '@/common/ui/edges/useInsets';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { useScrollEffect } from '../feed/feedHooks';

/** So far down the arc fills the window's width. */
const SHOULDER = 75;

/** The dark ground behind the greeting and the top card. */
export const HomeArcHeader = memo(() => {
  const height = useInsets().top + scaleSize(30) + SHOULDER;
  const translateY = useScrollEffect([0, -200], [0, 200]);

  return (
    <Animated.View style={[styles.block, { transform: [{ translateY }] }]}>
      <View style={[styles.band, { height }]} />
      <AppImage
        source={require('@/assets/images/home/top_arc.svg')}
        resizeMode="stretch"
        description=""
        style={styles.arc}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  block: { position: 'absolute', top: 0, left: 0, right: 0 },
  band: { backgroundColor: '#2b2a30' },
  // Lies over the band, which holds the white texts until the picture is there.
  arc: { height: 100, marginTop: -SHOULDER },
});
