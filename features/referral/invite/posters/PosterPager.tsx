/*
 * Lets the customer swipe sideways through the posters, with dots below when there is more than
 * one. Scrolling sets the current page, and that page decides which dot is filled and which poster
 * receives the caller's ref. The caller thus captures whatever is on show without knowing the
 * page.
 */
import clamp from 'lodash/clamp';
import { type Ref, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import type { ReferralPoster } from '../../records';
import { type CapturePoster, ReferralPosterPage } from './ReferralPosterPage';

/**
 * The pager and each page share this width. Paging snaps by the pager's width, and the page number
 * is the offset divided by it, so the two must stay equal.
 */
const WIDTH = scaleSize(375);
const ignoreHold = () => {};

interface Props {
  /** Captures the poster that is on show. */
  ref: Ref<CapturePoster>;
  posters: readonly ReferralPoster[];
}

export function PosterPager({ ref, posters }: Props) {
  const { height } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  // Follows the scroll offset, rounded to the nearest page. If WIDTH is 375, an offset of 200
  // gives 0.53 and so page 1. The clamp holds the result within the list when the scroll bounces
  // past an end, where -200 would otherwise give -1.
  const [current, setCurrent] = useState(0);
  useMousePaging(scrollView, ignoreHold);

  // When the current page changes, the ref leaves the old poster and goes to the new one, so the
  // handle should be read at the moment of capture and not kept.
  return (
    <>
      <ScrollView
        ref={scrollView}
        testID="posters"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={[styles.pager, { height: height * 0.6, marginTop: height / 50 }]}
        onScroll={({ nativeEvent }) =>
          setCurrent(clamp(Math.round(nativeEvent.contentOffset.x / WIDTH), 0, posters.length - 1))
        }
      >
        {posters.map((poster, page) => (
          <View key={page} style={styles.page}>
            <ReferralPosterPage
              ref={page === current ? ref : undefined}
              poster={poster}
              height={height * 0.6}
            />
          </View>
        ))}
      </ScrollView>
      {posters.length > 1 && (
        <View
          role="img"
          aria-label={`第${current + 1}页，共${posters.length}页`}
          style={[styles.dots, { marginTop: height / 40 }]}
        >
          {posters.map((_poster, page) => (
            <View key={page} style={[styles.dot, page === current && styles.filled]} />
          ))}
        </View>
      )}
    </>
  );
}

const DOT = scaleSize(6);

const styles = StyleSheet.create({
  pager: { width: WIDTH, flexGrow: 0, flexShrink: 0 },
  page: { width: WIDTH, alignItems: 'center' },
  dots: { flexDirection: 'row', gap: scaleSize(8) },
  dot: {
    width: DOT,
    height: DOT,
    borderWidth: 1,
    borderColor: colors.textFaint,
    borderRadius: DOT / 2,
  },
  filled: { backgroundColor: colors.textFaint },
});
