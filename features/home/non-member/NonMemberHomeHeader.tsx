/*
 * Draws the app's name over a coloured arc. Each page of the top carousel has a gradient layer of
 * its own, and the shared scrollX fades these layers, so the colours blend while she swipes. The
 * colours come from the same banners in bannerHomeStore that the carousel shows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Banner } from '@/stores/records';
import { useScrollEffect } from '../feed/feedHooks';
import { CONTENT_WIDTH } from '../sections/sectionStyles';

const PLAIN_BAND = '#cfcfd4';

/** A gradient needs two colours. */
function getGradient(banner?: Banner): [string, string, ...string[]] {
  // Defaults fill the gaps: a single colour is used twice, which gives an even band, and an absent
  // or empty list gives PLAIN_BAND twice.
  const [first = PLAIN_BAND, second = first, ...others] = banner?.linear_gradient_colors ?? [];
  return [first, second, ...others];
}

/** The name over an arc that takes on the colours of the banner in view. */
export const NonMemberHomeHeader = observer(({ scrollX }: { scrollX: Animated.Value }) => {
  const { nonSubscriberHomeTop: banners } = rootStores.bannerHomeStore;
  const { top } = useInsets();
  const translateY = useScrollEffect([0, -200], [0, 200]);

  // Band 0 is the first banner's. On its way round, the carousel goes one page beyond either end.
  const bands = banners.map((_, page) => page).concat(-1, banners.length);
  // A band is opaque up to its own page and gone one page later. At an offset of 1.5 pages band 0
  // is at 0, band 1 at 0.5 and band 2 at 1, so band 1 blends into band 2. The last band never
  // fades, since nothing lies behind it.
  const fadeOut = (page: number) =>
    scrollX.interpolate({
      inputRange: [page * CONTENT_WIDTH, (page + 1) * CONTENT_WIDTH],
      outputRange: [1, page === banners.length ? 1 : 0],
      extrapolate: 'clamp',
    });

  // Later siblings are painted on top, hence the falling order: three banners give 3, 2, 1, 0, -1
  // from back to front. Band 3 takes the colours of banner 0, and at(-1) gives band -1 those of
  // the last. Without banners the remainder is NaN, at() finds nothing and the plain band is
  // drawn.
  return (
    <Animated.View style={[styles.header, { transform: [{ translateY }] }]}>
      <View style={[styles.arc, { height: top + 160 }]}>
        {bands
          .sort((one, other) => other - one)
          .map((page) => (
            <Animated.View key={page} style={[StyleSheet.absoluteFill, { opacity: fadeOut(page) }]}>
              <LinearGradient
                colors={getGradient(banners.at(page % banners.length))}
                start={[0, 0]}
                end={[1, 0]}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
          ))}
      </View>
      <Text style={[styles.name, { top: top + 14 }]}>
        {'米沃衣箱 '}
        <Text style={styles.divider}>{' | '}</Text>
        <Text style={styles.slogan}>{' 新女性时尚租衣平台'}</Text>
      </Text>
    </Animated.View>
  );
});

/**
 * A seventh of the width stretched 7.4 times is about 106 percent, so the arc runs a little past
 * both edges.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  // A narrow box with round corners, stretched across the window.
  arc: {
    alignSelf: 'center',
    width: `${100 / 7}%`,
    borderBottomLeftRadius: 50,
    borderBottomRightRadius: 50,
    overflow: 'hidden',
    transform: [{ scaleX: 7.4 }],
  },
  name: { position: 'absolute', left: 20, fontSize: 20, fontWeight: '700', color: colors.white },
  divider: { fontSize: fontSize.title, fontWeight: '300' },
  slogan: { fontSize: fontSize.body, fontWeight: '400' },
});
