import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Overscroll } from '@/platform/gestures/Overscroll';
import type { ListScroll } from '../../paging/useListScroll';
import { Line } from '../../ui/Line';
import { BarButtonItem } from '../../ui/NavigationBar';
import { FoldText } from '../../ui/text/FoldText';
import type { ListItem } from '../list/ListItem';
import { ProductList, type ProductListProps } from '../list/ProductList';
import { WhenScrolledPast } from '../list/WhenScrolledPast';
import { FadingNavigationBar, useFadingBarHeight } from './FadingNavigationBar';
import { StretchingBanner } from './StretchingBanner';

/** Height by width of a collection's `banner_photo_wide_banner_url`. */
export const WIDE_BANNER_RATIO = 699 / 1242;

interface Props<Item> extends Omit<ProductListProps<Item>, 'ListHeaderComponent' | 'onRefresh'> {
  scroll: ListScroll;
  /** The banner's height by its width. */
  ratio: number;
  bannerUrl?: string | null;
  title?: string | null;
  description?: string | null;
  /** Of the navigation bar. */
  hasBottomLine?: boolean;
  onShare?(): void;
  /** Ends the list's header. */
  filterRows?: ReactNode;
  /** Stands under the navigation bar once the header is out of sight. */
  filterBar?: ReactNode;
}

/** A product list under a banner, with a navigation bar that fades in as the banner leaves. */
export function BannerProductList<Item extends ListItem>({
  scroll,
  ratio,
  bannerUrl,
  title,
  description,
  hasBottomLine = true,
  onShare,
  filterRows,
  filterBar,
  ...list
}: Props<Item>) {
  const height = useWindowDimensions().width * ratio;
  const barHeight = useFadingBarHeight();

  const header = (
    <>
      <StretchingBanner scrollY={scroll.value} height={height} uri={bannerUrl} />
      {!!description && <FoldText>{description}</FoldText>}
      {!!filterRows && (
        <View style={styles.filterRows}>
          <Line at="top" />
          {filterRows}
        </View>
      )}
    </>
  );

  return (
    <View style={styles.page}>
      <Overscroll scrollY={scroll.value}>
        <ProductList
          {...list}
          {...scroll.binding}
          // At longer intervals the banner would lag behind the finger.
          scrollEventThrottle={1}
          ListHeaderComponent={header}
        />
      </Overscroll>
      <FadingNavigationBar
        scrollY={scroll.value}
        fadeBetween={[0.75 * height, height]}
        title={title}
        hasBottomLine={hasBottomLine}
        rightBarButtonItem={onShare && <BarButtonItem buttonType="share" onPress={onShare} />}
      />
      {!!filterBar && (
        <WhenScrolledPast scroll={scroll} header>
          <View style={[styles.filterBar, { top: barHeight }]}>{filterBar}</View>
        </WhenScrolledPast>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  filterRows: { paddingTop: StyleSheet.hairlineWidth },
  filterBar: { position: 'absolute', left: 0, right: 0, height: 44 },
});
