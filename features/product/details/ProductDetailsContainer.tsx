/*
 * Assembles the screen of one product. The header, the rows and the bottom bar all read one
 * ProductPage, while the customers' posts come from a hook of their own; getPageRows makes the
 * list's data from both, and PageRowView draws each entry. One ListScroll takes the list's scroll
 * events and passes the offset on to the header. The screen stands before the product has arrived,
 * drawn from what its opener passed along, and gives way to a notice only if there is nothing to
 * show.
 */
import { Observer, observer } from 'mobx-react';
import { type Ref, useMemo, useState } from 'react';
import { Animated, type FlatList, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { ListScroll } from '@/common/paging/useListScroll';
import { useFadingBarHeight } from '@/common/products/banner/FadingNavigationBar';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { ScrollToTopButton } from '@/common/products/list/ScrollToTopButton';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { Awaited } from '@/common/ui/layers/Awaited';
import { ReleaseWhenBuried } from '@/common/ui/pictures/ReleaseWhenBuried';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useIsAfter } from '@/common/useIsAfter';
import { BottomArea } from './BottomArea';
import { getPageRows, getRowKey, hasEndLine, type PageRow } from './getPageRows';
import { HEADER_OPAQUE_FROM, PageHeader } from './PageHeader';
import { PageRowView } from './PageRowView';
import { useProductPosts } from './posts/useProductPosts';
import { usePageVisibility } from './usePageVisibility';
import { useProductGuide } from './useProductGuide';
import { type DetailsScreenProps, useProductPage } from './useProductPage';

const OPENING_MS = 200;

/** The page of one product: to rent, or under the mall's route to buy. */
export default observer(({ navigation, route }: DetailsScreenProps) => {
  const page = useProductPage(route);
  const posts = useProductPosts(page.productId);
  // Made once per mount, since the list, the header and the guide must share the same object.
  const [scroll] = useState(() => new ListScroll(HEADER_OPAQUE_FROM));
  // State and not a ref: the list is handed to the scroll button as a prop, and setting it on
  // mount redraws the screen, so the button doesn't keep the initial null.
  const [list, setList] = useState<Pick<FlatList, 'scrollToOffset'> | null>(null);
  const observers = usePageVisibility(page);
  const barHeight = useFadingBarHeight();
  useProductGuide(page, scroll);
  const isOpening = !useIsAfter(OPENING_MS);

  // New similar products change the rows, so they are read here and redraw the screen. isFarDown
  // is read inside the Observer below instead, where a change redraws just the button.
  const { isMall, similarProducts } = page;
  // The array stays the same through redraws that touch none of these four, which spares the list
  // from going over its data again.
  const rows = useMemo(
    () => getPageRows({ isMall, isOpening, posts: posts.items, similarProducts }),
    [isMall, isOpening, posts.items, similarProducts],
  );
  const parts = { page, navigation, route };

  // A page that knows its title and photo goes on showing them while the rest is being asked for.
  const isLost = page.status === 'missing' || (page.status === 'failing' && !page.shown.title);
  // Once a product has arrived, a later failure, as of the request after signing in, doesn't take
  // the page away. This return must stay below the hooks, which have to run in the same order at
  // each draw.
  if (!page.product && isLost) {
    return (
      <TitledScreen>
        <Awaited
          answer={{ status: page.status, askAgain: page.askForDetail }}
          gone="这件单品已经下架了"
        />
      </TitledScreen>
    );
  }
  return (
    <ReleaseWhenBuried>
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <View style={styles.content}>
          <View {...guideTarget('product page')} style={[styles.free, { top: barHeight }]} />
          <Animated.FlatList<PageRow>
            ref={setList as Ref<Animated.FlatList<PageRow>>}
            testID="product-page"
            data={rows}
            keyExtractor={getRowKey}
            renderItem={({ item }) => <PageRowView {...parts} row={item} posts={posts} />}
            ListFooterComponent={
              hasEndLine(similarProducts) ? <AllLoadedFooter style={styles.endLine} /> : null
            }
            viewabilityConfigCallbackPairs={observers}
            onScroll={scroll.binding.onScroll}
            scrollEventThrottle={16}
            initialNumToRender={6}
            maxToRenderPerBatch={4}
            removeClippedSubviews={false}
            showsVerticalScrollIndicator={false}
          />
          <Observer>
            {() =>
              page.isFarDown ? <ScrollToTopButton component={list} style={styles.toTop} /> : null
            }
          </Observer>
          <PageHeader {...parts} scroll={scroll} />
        </View>
        <BottomArea {...parts} />
      </SafeAreaView>
    </ReleaseWhenBuried>
  );
});

/**
 * The button to the top is placed within content, which ends where the bottom bar begins, so its
 * 20 count from the bar's upper edge. The free box lies over the list merely as a guide's target
 * and must let touches through, or the list couldn't be scrolled.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  // What the header leaves of it.
  free: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  endLine: { backgroundColor: colors.ground },
  toTop: { position: 'absolute', right: 12, bottom: 20 },
});
