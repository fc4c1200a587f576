import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { useNativeDriver } from '@/common/ui/fadeTo';
import type { FeedItem } from '../ShownProduct';
import { FeedPill } from './FeedPill';
import { BUBBLE_COUNT, getBubbleItem } from './feedLanes';

const RISE_MS = 3900;

/** One of the bubbles that rise on the same spot, each a little after the one before. */
export function FeedBubble({ place, items }: { place: number; items: readonly FeedItem[] }) {
  const [rise, setRise] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  const [motion] = useState(() => ({
    opacity: progress.interpolate({ inputRange: [0, 0.5, 0.75, 1], outputRange: [0, 1, 1, 0] }),
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [100, 0] }) },
    ],
  }));

  useEffect(() => {
    progress.setValue(0);
    const rising = Animated.timing(progress, {
      toValue: 1,
      duration: RISE_MS,
      delay: rise === 0 ? ((place + 1) * RISE_MS) / BUBBLE_COUNT : 0,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver,
    });
    rising.start(({ finished }) => finished && setRise(rise + 1));
    return () => rising.stop();
  }, [progress, place, rise]);

  const item = getBubbleItem(items, place, rise);
  return (
    <Animated.View style={[styles.bubble, motion]}>
      <FeedPill
        title={item?.title}
        iconUrl={item?.icon_url}
        color={colors.textSoft}
        style={styles.pill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', top: 0, left: 0, maxWidth: '100%' },
  pill: {
    backgroundColor: colors.white,
    ...Platform.select({
      ios: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)' },
      default: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
    }),
  },
});
