import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import { useReveal } from '@/platform/views/useReveal';
import { useNativeDriver } from '../motion/fadeTo';
import { PageMarks, type PageMarksLook } from './PageMarks';

export interface PagedCarouselHandle {
  /** Shows this page at once. */
  jumpTo(page: number): void;
}

interface Props {
  ref?: Ref<PagedCarouselHandle>;
  /** One child for each page. */
  children: ReactNode;
  /** Of the carousel and of each page. */
  width: number;
  style?: StyleProp<ViewStyle>;
  /** Turns to the next page after this time. */
  autoplayMs?: number;
  /** With autoplay, the current mark fills up until the next turn. */
  showsProgress?: boolean;
  /** They show from two pages on, unless this is false. */
  marks?: PageMarksLook | false;
  /**
   * Follows the pages on the native side: 0 at the first, `width` at the second. On the way round
   * it runs one page beyond either end.
   */
  scrollX?: Animated.Value;
  onPageChange?(page: number): void;
}

/** Pages side by side, without an end: the first one follows the last. */
export function PagedCarousel(props: Props) {
  const pages = Children.toArray(props.children);
  // With another number of pages it starts again at the first.
  return pages.length > 0 && <Carousel key={pages.length} {...props} pages={pages} />;
}

function Carousel({ pages, width, autoplayMs, ...props }: Props & { pages: ReactNode[] }) {
  const count = pages.length;
  const isEndless = count > 1;
  // A copy of the far end stands on either side. On reaching one it jumps, unseen, to the original.
  const slots = isEndless ? [pages[count - 1], ...pages, pages[0]] : pages;
  const firstSlot = isEndless ? 1 : 0;

  const scrollView = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const [startOffset] = useState({ x: firstSlot * width, y: 0 });
  const [ownScrollX] = useState(() => new Animated.Value(0));
  const { scrollX = ownScrollX } = props;
  const isPlaying = isEndless && !!autoplayMs && !isHeld;
  // Nobody sees the copies before it has moved.
  const [hasCopies, setHasCopies] = useState(false);
  if (!hasCopies && (isHeld || page > 0)) setHasCopies(true);
  useMousePaging(scrollView, setIsHeld);

  const jumpTo = (target: number) =>
    scrollView.current?.scrollTo({ x: (target + firstSlot) * width, animated: false });
  useReveal(scrollView, () => jumpTo(page));
  useImperativeHandle(props.ref, () => ({ jumpTo }));

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // A browser reports no size for a screen that is covered.
    if (!isEndless || !nativeEvent.layoutMeasurement.width) return;
    const { x } = nativeEvent.contentOffset;
    const nearest = (Math.round(x / width) - firstSlot + count) % count;
    if (x < 1 || x > (count + 1) * width - 1) jumpTo(nearest);
    if (nearest === page) return;
    setPage(nearest);
    props.onPageChange?.(nearest);
  }

  useLayoutEffect(() => {
    scrollX.setOffset(-startOffset.x);
    scrollX.setValue(startOffset.x);
  }, [scrollX, startOffset]);

  useEffect(() => {
    if (!isPlaying) return;
    // Repeats, because a covered screen doesn't scroll.
    const timer = setInterval(
      () => scrollView.current?.scrollTo({ x: (page + firstSlot + 1) * width, animated: true }),
      autoplayMs,
    );
    return () => clearInterval(timer);
  }, [isPlaying, autoplayMs, page, firstSlot, width]);

  return (
    <View style={[{ width }, props.style]}>
      <Animated.ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        bounces={false}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentOffset={startOffset}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver,
          listener: follow,
        })}
        onContentSizeChange={() => jumpTo(page)}
        onTouchStart={() => setIsHeld(true)}
        onTouchEnd={() => setIsHeld(false)}
        onTouchCancel={() => setIsHeld(false)}
        onScrollBeginDrag={() => setIsHeld(true)}
        onScrollEndDrag={() => setIsHeld(false)}
      >
        {slots.map((content, slot) => (
          <View
            key={slot}
            collapsable={false}
            aria-hidden={slot !== page + firstSlot}
            style={{ width }}
          >
            {(hasCopies || (slot >= firstSlot && slot < firstSlot + count)) && content}
          </View>
        ))}
      </Animated.ScrollView>
      {isEndless && props.marks !== false && (
        <PageMarks
          {...props.marks}
          count={count}
          current={page}
          progressMs={isPlaying && props.showsProgress ? autoplayMs : undefined}
        />
      )}
    </View>
  );
}
