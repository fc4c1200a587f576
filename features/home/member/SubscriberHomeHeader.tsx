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
import { EDGE } from './recall/HomeRecallCard';
import { RecallCountdownBanner } from './recall/RecallCountdownBanner';

interface Props extends Pick<FeedProps, 'navigation'> {
  offer: Recall | null;
  whiteFrom: number;
}

/** Greeting and weather, floating over the feed. It shows once an offer has gone by. */
export const SubscriberHomeHeader = memo(({ navigation, offer, whiteFrom }: Props) => {
  const { top } = useInsets();
  const opacity = useScrollEffect(
    offer ? [0, 1] : [0.1, 1],
    offer ? [whiteFrom - EDGE, whiteFrom] : [-150, 0],
  );
  const barOpacity = useScrollEffect([0, 1]);
  const isSticky = useWhenScrolled((offset) => offset > whiteFrom);
  const isUnseen = !!offer && !isSticky;

  return (
    <Animated.View
      aria-hidden={isUnseen}
      style={[styles.header, isUnseen ? styles.untouched : styles.open, { opacity }]}
    >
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
      <View style={[styles.row, !isUnseen && styles.open, { top: top + HEADER.rowTop }]}>
        <HomeGreeting />
        <WeatherWidget navigation={navigation} disabled={isUnseen} />
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: HEADER.rowHeight },
  open: { pointerEvents: 'box-none' },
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
  },
});
