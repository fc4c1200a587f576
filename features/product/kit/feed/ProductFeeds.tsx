import range from 'lodash/range';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Feed } from '@/common/products/ProductDetail';
import { clip } from '@/platform/views/clip';
import type { Maybe } from '@/stores/records';
import { FeedBubble } from './FeedBubble';
import { FeedStatTicker } from './FeedStatTicker';
import { BUBBLE_COUNT, getFeedLanes } from './feedLanes';

/** What others think of the product, playing over the lower left of its photos. */
export function ProductFeeds({ feeds }: { feeds: Maybe<Feed> }) {
  return feeds?.items?.length ? <ProductFeedLanes data={feeds.items} /> : null;
}

function ProductFeedLanes({ data }: { data: Feed['items'] }) {
  const [{ ticker, bubbles }] = useState(() => getFeedLanes(data));
  return (
    <View testID="product-feed" style={styles.layer}>
      <View style={styles.ticker}>{ticker.length > 0 && <FeedStatTicker data={ticker} />}</View>
      <View style={styles.bubbles}>
        {bubbles.length > 0 &&
          range(BUBBLE_COUNT).map((place) => (
            <FeedBubble key={place} place={place} items={bubbles} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...clip,
    position: 'absolute',
    left: 5,
    bottom: 15,
    width: '50%',
    height: 160,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  // At the right is room for the half of the picture that reaches past the pill.
  ticker: { height: 60, marginBottom: 4, paddingRight: 20, justifyContent: 'flex-end' },
  bubbles: { height: 90 },
});
