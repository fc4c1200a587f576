/*
 * Floats the greeting row over the feed and fades a white bar in behind it as the feed scrolls.
 * Scroll offsets drive the opacities as animated values, while isSticky is a plain flag that
 * redraws when the offset crosses whiteFrom. The flag decides whether the bar takes touches and,
 * with an offer, whether the header is displayed at all. HomeMember supplies both the offer and
 * whiteFrom.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Line } from '@/common/ui/Line';
import type { Recall } from '@/stores/customer/CustomerRecord';
import { useScrollEffect, useWhenScrolled } from '../feed/feedHooks';
import type { FeedProps } from '../feed/Section';
import { WeatherWidget } from '../weather/WeatherWidget';
import { HomeGreeting } from './greeting/HomeGreeting';
import { HEADER } from './headerGeometry';
import { RecallCountdownBanner } from './recall/RecallCountdownBanner';

interface Props extends Pick<FeedProps, 'navigation'> {
  offer: Recall | null;
  /**
   * The offset beyond which the header counts as sticky; exactly at it, it does not yet.
   */
  whiteFrom: number;
}

/** Greeting and weather, floating over the feed. It shows once an offer has gone by. */
export const SubscriberHomeHeader = memo(({ navigation, offer, whiteFrom }: Props) => {
  const { top } = useInsets();
  // Negative offsets come from pulling the list down: the header dims to 0.1 at -150 and is back
  // to full at rest.
  const opacity = useScrollEffect([0.1, 1], [-150, 0]);
  const barOpacity = useScrollEffect([0, 1]);
  const isSticky = useWhenScrolled((offset) => offset > whiteFrom);

  return (
    <Animated.View style={[styles.header, offer && !isSticky && styles.unseen, { opacity }]}>
      <Animated.View
        style={[
          styles.bar,
          !isSticky && styles.untouched,
          { height: top + HEADER.barHeight, opacity: barOpacity },
        ]}
      >
        <Line at="bottom" />
      </Animated.View>
      {offer && <RecallCountdownBanner time={offer.expires_on} />}
      <View style={[styles.row, { top: top + HEADER.rowTop }]}>
        <HomeGreeting />
        <WeatherWidget navigation={navigation} />
      </View>
    </Animated.View>
  );
});

/**
 * The row ends 12 + 50 = 62 below the status bar, the bar at 44, so the row hangs over by 18. The
 * header's lower padding keeps that part within its bounds, outside which Android delivers no
 * touches. With box-none the header and the row let touches through to the feed, while their
 * children may still take them.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: HEADER.rowHeight,
    pointerEvents: 'box-none',
  },
  unseen: { display: 'none' },
  untouched: { pointerEvents: 'none' },
  bar: {
    backgroundColor: colors.white,
  },
  row: {
    position: 'absolute',
    left: space.medium,
    right: space.medium,
    height: HEADER.rowHeight,
    flexDirection: 'row',
    gap: space.small,
    pointerEvents: 'box-none',
  },
});
