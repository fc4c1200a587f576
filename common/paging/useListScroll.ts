import { useEffect, useState } from 'react';
import {
  Animated,
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { useNativeDriver } from '../ui/motion/fadeTo';
import type { ListScroller } from './KeptJump';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Listener = (offset: number) => void;

export interface ProductListHandle extends ListScroller {
  /** Absent until the header has been laid out. */
  readonly headerLength: number | undefined;
  /** The height of a row. */
  readonly averageCellLength: number;
}

/** A list's scroll position, for what moves with it. It never redraws the screen. */
export class ListScroll {
  /** Follows the list on the native side: interpolate it for what moves or fades. */
  readonly value = new Animated.Value(0);
  offset = 0;
  list: ProductListHandle | null = null;
  private readonly listeners = new Set<Listener>();

  private followed = 0;

  /** Without a native side, each step of `value` redraws its views: it stops where they rest. */
  constructor(private readonly lastEffectOffset = Infinity) {}

  private readonly tellListeners = ({ nativeEvent }: ScrollEvent) => {
    this.offset = nativeEvent.contentOffset.y;
    for (const listener of this.listeners) listener(this.offset);
  };

  private readonly followByScript = (event: ScrollEvent) => {
    const offset = Math.min(event.nativeEvent.contentOffset.y, this.lastEffectOffset);
    if (offset !== this.followed) this.value.setValue(offset);
    this.followed = offset;
    this.tellListeners(event);
  };

  /** `<ProductList {...scroll.binding} />` */
  readonly binding = {
    getRef: (list: ProductListHandle) => {
      this.list = list;
    },
    onScroll: useNativeDriver
      ? Animated.event([{ nativeEvent: { contentOffset: { y: this.value } } }], {
          useNativeDriver,
          listener: this.tellListeners,
        })
      : this.followByScript,
  };

  scrollToOffset: ProductListHandle['scrollToOffset'] = (target) =>
    this.list?.scrollToOffset(target);

  /** Beyond the first screen. */
  get isFarDown() {
    return this.offset > Dimensions.get('window').height;
  }

  /** For a list whose items were replaced. Within the first screen she stays where she is. */
  returnToTop = () => {
    if (this.isFarDown) this.scrollToOffset({ offset: 0, animated: false });
  };

  listen(listener: Listener) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }
}

export const useListScroll = () => useState(() => new ListScroll())[0];

export function useScrollListener(scroll: ListScroll, listener: Listener) {
  const latest = useLatest(listener);
  useEffect(() => scroll.listen((offset) => latest.current(offset)), [scroll, latest]);
}
