/*
 * Lays out one look as a vertically scrolled card: the video, a reason header that sticks to the
 * top, and the shop window. The scroll event feeds scrollY, which the video and the header read
 * for their fades and shifts, while the pager's scrollX passes through to them. shopwindowVisible
 * tells which end the page is at; the buttons set it before they scroll, a swipe once it has come
 * to rest.
 */
import { memo, useRef, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { useMomentumEnd } from '@/platform/gestures/useMomentumEnd';
import type { LookViewFlag } from '../pager/LookViewRecorder';
import { ResultCardFrame } from '../ResultCardFrame';
import { VKU_VIDEO_HEIGHT } from '../resultLayout';
import type { Look } from '../resultPages';
import { LookReasonHeader } from './LookReasonHeader';
import { LookShopwindow, type ShopwindowEvents } from './LookShopwindow';
import { LookVideoPlayer } from './LookVideoPlayer';

export interface LookEvents extends ShopwindowEvents {
  /** Tells what she did, for the record of this visit. */
  note(flag: LookViewFlag): void;
}

interface Props extends LookEvents {
  data: Look;
  /** Its place among the product's looks, from 0. */
  number: number;
  /** Its place in the pager. */
  index: number;
  isCurrent: boolean;
  favoritesHidden: boolean;
  scrollX: Animated.Value;
}

/**
 * A scroll that rests at 100 or more counts as the shop window; one that rests at 60 still counts
 * as the video.
 */
const SHOPWINDOW_FROM = 100;
/**
 * Child 1 is LookReasonHeader, so the order of the children matters.
 */
const STICKY = [1];

/** One look: its video, and further down its shop window. A scroll comes to rest at either. */
export const LookPage = memo(({ data, index, scrollX, note, ...props }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  // The initialisers give one value and one event for the life of the page; a fresh Animated.Value
  // at each render would lose the scroll position.
  const [scrollY] = useState(() => new Animated.Value(0));
  const [shopwindowVisible, setShopwindowVisible] = useState(false);
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver }),
  );

  function setShopwindow(isVisible: boolean) {
    if (isVisible) note('check_the_shopwindow');
    setShopwindowVisible(isVisible);
  }

  // The state is set first, so when this scroll comes to rest both sides of the comparison agree
  // and the visit to the shop window is not noted twice.
  function moveTo(isVisible: boolean) {
    setShopwindow(isVisible);
    scrollView.current?.scrollTo({ y: isVisible ? VKU_VIDEO_HEIGHT : 0 });
  }

  const resting = useMomentumEnd(({ nativeEvent }) => {
    const isVisible = nativeEvent.contentOffset.y >= SHOPWINDOW_FROM;
    if (isVisible !== shopwindowVisible) setShopwindow(isVisible);
  }, onScroll);

  const shared = { data, index, scrollX, scrollY, shopwindowVisible };
  return (
    <ResultCardFrame>
      <Animated.ScrollView
        {...resting}
        ref={scrollView}
        pagingEnabled
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={STICKY}
      >
        <LookVideoPlayer
          {...shared}
          number={props.number}
          isCurrent={props.isCurrent}
          favoritesHidden={props.favoritesHidden}
          onPressProductButton={() => moveTo(true)}
          onFirstStart={() => note('begin_playing')}
          onEnd={() => note('finished_playing')}
        />
        <LookReasonHeader {...shared} onPressDimissButton={() => moveTo(false)} />
        <LookShopwindow
          data={data}
          updateFavoriteStatus={props.updateFavoriteStatus}
          didSelectedProductItem={props.didSelectedProductItem}
        />
      </Animated.ScrollView>
    </ResultCardFrame>
  );
});
