/*
 * Shows a list of products one page at a time, with arrows that wrap around at both ends. The
 * carousel reports its page, which is kept in state, and from that page follow both the tiles
 * worth drawing and the target of an arrow. Arrow presses are throttled, and they alone tell the
 * parent that the collocation changed.
 */
import throttle from 'lodash/throttle';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { useLatest } from '@/platform/useLatest';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/pictures/Icon';
import { PagedCarousel, type PagedCarouselHandle } from '../../ui/pictures/PagedCarousel';
import { scaleSize } from '../../ui/scaleSize';
import type { LookProduct, TileOptions } from './Look';
import { LookTile, tileBox } from './LookTile';
import { getReachablePages, turnPage } from './swiperPages';

const ARROW_PAUSE_MS = 200;

interface Props extends TileOptions {
  data: readonly LookProduct[];
  /** The box of the swiper, and of each page. */
  style: { width: number; height: number };
  isAccessories?: boolean;
  /** Follows a turn by an arrow, but not a swipe. */
  onChangeCollocation?(): void;
}

/** Products of a look, one at a time and without an end. */
export function LoopingProductSwiper({ data, style, onChangeCollocation, ...tile }: Props) {
  const carousel = useRef<PagedCarouselHandle>(null);
  const [page, setPage] = useState(0);
  // With 5 products and page 0 this is [4, 0, 1], so the last tile is ready for a swipe backwards.
  const reachable = getReachablePages(page, data.length);
  // The tile's photo is smaller than the page around it, which leaves room for the caption and the
  // arrows.
  const box = tile.isAccessories ? tileBox(76, 114) : tileBox(116, 174);

  // Wraps around: from page 0 of 5, a step of -1 gives (0 - 1 + 5) % 5 = 4. The state isn't set
  // here but follows from the carousel's onPageChange.
  function turn(steps: number) {
    onChangeCollocation?.();
    carousel.current?.jumpTo(turnPage(page, steps, data.length));
  }

  // Pages out of reach stay as empty views of full size, so that a product's place in the list
  // remains its page number for jumpTo.
  return (
    <View role="group" aria-label={tile.isAccessories ? '搭配配饰' : '搭配服装'} style={style}>
      <PagedCarousel ref={carousel} width={style.width} marks={false} onPageChange={setPage}>
        {data.map((product, place) => (
          <View key={place} style={[styles.page, style]}>
            {reachable.includes(place) && <LookTile {...tile} data={product} style={box} />}
          </View>
        ))}
      </PagedCarousel>
      {data.length > 1 && (
        <>
          <Arrow side="left" label="上一件" onPress={() => turn(-1)} />
          <Arrow side="right" label="下一件" onPress={() => turn(1)} />
        </>
      )}
    </View>
  );
}

function Arrow(props: { side: 'left' | 'right'; label: string; onPress(): void }) {
  const latest = useLatest(props);
  // Made once per arrow, since a new throttle in each render would forget the last press. It calls
  // through `latest`, or it would keep turning from the page of the first render. The first press
  // acts at once, and others within 200 ms are dropped, not delayed.
  const [onPress] = useState(() =>
    throttle(() => latest.current.onPress(), ARROW_PAUSE_MS, { trailing: false }),
  );

  return (
    <Touchable
      aria-label={props.label}
      {...touchSlop(10)}
      style={[styles.arrow, { top: scaleSize(70), [props.side]: 2 }]}
      onPress={onPress}
    >
      <Icon name={`chevron-${props.side}`} size={9} color={colors.textSoft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  arrow: {
    position: 'absolute',
    width: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#f3f3f3',
  },
});
