import partition from 'lodash/partition';
import type { FeedItem } from '@/common/products/ProductDetail';
import type { Maybe } from '@/stores/records';

export const BUBBLE_COUNT = 3;

/** With fewer items a lane would only repeat itself. */
const LEAST_ITEMS = 3;

const isOfTicker = ({ type }: Pick<FeedItem, 'type'>) =>
  /^(favorite|perfect)_(stat|action)$/.test(type ?? '');
const ifEnough = <Item>(items: Item[]) => (items.length >= LEAST_ITEMS ? items : []);

/** Favourites and perfect scores slide through the ticker; all other items rise as bubbles. */
export function getFeedLanes<Item extends Pick<FeedItem, 'type'>>(items: Maybe<readonly Item[]>) {
  const [ticker, bubbles] = partition(items, isOfTicker);
  return { ticker: ifEnough(ticker), bubbles: ifEnough(bubbles) };
}

/** The bubbles take turns, so that the items come up in their order. Both numbers count from 0. */
export const getBubbleItem = <Item>(items: readonly Item[], bubble: number, rise: number) =>
  items[(rise * BUBBLE_COUNT + bubble) % items.length];
