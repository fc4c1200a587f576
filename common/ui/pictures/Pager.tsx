import noop from 'lodash/noop';
import { type ReactNode, useRef } from 'react';
import { FlatList, type ScrollView, View } from 'react-native';
import { device } from '@/platform/device/device';
import { useMomentumEnd } from '@/platform/gestures/useMomentumEnd';
import { useMousePaging } from '@/platform/gestures/useMousePaging';

interface Props<Page> {
  pages: readonly Page[];
  /** Of the pager and of each page. */
  width: number;
  /** How many page widths are kept drawn. */
  windowSize: number;
  renderPage(page: Page, index: number): ReactNode;
  /** A swipe has come to rest on this page. */
  onPage(index: number): void;
  initialScrollIndex?: number;
  testID?: string;
}

/** Pages side by side, from a first to a last. */
export function Pager<Page>({ pages, width, renderPage, onPage, ...list }: Props<Page>) {
  const scrollView = useRef<ScrollView>(null);
  useMousePaging(scrollView, noop);

  const resting = useMomentumEnd(({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
    // A browser reports no size for a screen that is covered.
    if (!layoutMeasurement.width) return;
    // A swipe may end a fraction of a point short of its page.
    onPage(Math.max(0, Math.floor((contentOffset.x + 1) / width)));
  });

  return (
    <FlatList
      {...list}
      {...resting}
      ref={(flatList) => {
        scrollView.current = (flatList?.getNativeScrollRef() ?? null) as ScrollView | null;
      }}
      horizontal
      pagingEnabled
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      data={pages}
      keyExtractor={(_page, index) => String(index)}
      renderItem={({ item, index }) => <View style={{ width }}>{renderPage(item, index)}</View>}
      getItemLayout={(_pages, index) => ({ index, length: width, offset: index * width })}
      initialNumToRender={1}
      removeClippedSubviews={device.os === 'android'}
      style={{ width, flexGrow: 0 }}
    />
  );
}
