import { observer } from 'mobx-react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Line } from '@/common/ui/Line';
import { rootStores } from '@/stores';
import { useScrollEffect, useWhenScrolled } from '../feed/feedHooks';
import type { FeedProps } from '../feed/Section';
import { WeatherWidget } from '../weather/WeatherWidget';
import { HomeGreeting } from './greeting/HomeGreeting';
import { HEADER } from './headerGeometry';
import { RecallCountdownBanner } from './recall/RecallCountdownBanner';

/** Greeting and weather, floating over the feed. Over an offer it shows only further down. */
export const SubscriberHomeHeader = observer(({ navigation }: Pick<FeedProps, 'navigation'>) => {
  const { recall } = rootStores.currentCustomerStore;
  const { top } = useInsets();
  const shownFrom = rootStores.collectionsStore.recall_collections ? 500 : 300;
  const opacity = useScrollEffect(recall ? [0, 1] : [0.1, 1], recall ? [0, shownFrom] : [-150, 0]);
  const barOpacity = useScrollEffect([0, 1]);
  const isSticky = useWhenScrolled((offset) => offset > HEADER.stickyFrom);
  const isUnseen = !!recall && !isSticky;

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
      {recall && <RecallCountdownBanner time={recall.expires_on} />}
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
