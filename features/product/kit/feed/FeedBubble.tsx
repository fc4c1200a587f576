/*
 * Shows one pill at a time that floats up while it fades in and out again, then starts over with
 * another item. `rise` counts the finished rounds: it picks the item through `getBubbleItem` and
 * goes to `Keyframes` as the round, and the end of a round raises it.
 */
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { FeedItem } from '@/common/products/ProductDetail';
import { colors } from '@/common/theme';
import { Keyframes } from '@/platform/views/Keyframes';
import { FeedPill } from './FeedPill';
import { BUBBLE_COUNT, getBubbleItem } from './feedLanes';

const RISE_MS = 3900;
const RISING = { at: [0, 0.5, 0.75, 1], opacity: [0, 1, 1, 0], translateY: [100, 50, 25, 0] };

/** One of the bubbles that rise on the same spot, each a little after the one before. */
export function FeedBubble({ place, items }: { place: number; items: readonly FeedItem[] }) {
  const [rise, setRise] = useState(0);
  const item = getBubbleItem(items, place, rise);
  // The three places start 1300, 2600 and 3900 ms after mounting, a third of a round apart. Later
  // rounds get no delay, as they all last 3900 ms and so keep that distance by themselves.
  return (
    <Keyframes
      track={RISING}
      duration={RISE_MS}
      delay={rise === 0 ? ((place + 1) * RISE_MS) / BUBBLE_COUNT : 0}
      round={rise}
      style={styles.bubble}
      onEnd={() => setRise(rise + 1)}
    >
      <FeedPill
        title={item?.title}
        iconUrl={item?.icon_url}
        color={colors.textSoft}
        style={styles.pill}
      />
    </Keyframes>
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
