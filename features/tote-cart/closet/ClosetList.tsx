/*
 * Draws a closet list as a grid of products, with an optional card of perfect scores and the
 * filters as its header. The closet model brings the products, the choices and the scroll state,
 * while its kind says which parts appear and where presses lead. Until the products and the counts
 * are known a placeholder stands in, though not for longer than the patience allows. A second copy
 * of the filters floats over the grid once the first has scrolled away, so both work on the same
 * model.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type ReactElement, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { defaultColumns } from '@/common/products/list/gridGeometry';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { getProductRoute } from '@/common/products/list/openListItem';
import { WaitingProducts } from '@/common/products/list/WaitingProducts';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import { ProductList, ScrollToTopButton } from '@/common/products/ProductListKit';
import { scaleSize } from '@/common/ui/scaleSize';
import { useIsAfter } from '@/common/useIsAfter';
import { rootStores } from '@/stores';
import type { RentalProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import { pickSizeForTote } from '../kit/ToteCartActions';
import { getReportVariables } from './getReportVariables';
import { ClosetListHeader } from './header/ClosetListHeader';
import { PerfectClosetStatsCard } from './header/PerfectClosetStatsCard';
import type { ClosetListModel } from './useClosetList';
import type { PerfectClosetStats } from './usePerfectClosetStats';

/** Counts that came after her garments would push them down. */
const PATIENCE_MS = 3000;

/**
 * The caller owns the model and the counts. An undefined stats keeps the placeholder up, while
 * null counts as an answer.
 */
interface Props {
  closet: ClosetListModel;
  /** Undefined until they are known. */
  stats?: Maybe<PerfectClosetStats>;
  /** In place of the usual spinner and picture. */
  empty?: ReactElement;
}

/** The wish closet or the perfect scores as a grid under their filters. */
export const ClosetList = observer(({ closet, stats, empty }: Props) => {
  const { kind, list, scroll } = closet;
  // A kind without statsRoute has no card and does not wait for counts.
  const { column, inSwap, statsRoute, filtersFloatFrom } = kind;
  const { currentCustomerStore: customer } = rootStores;
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  // Stays 0 until the first layout. It sets where the floating filters appear unless the kind
  // names filtersFloatFrom: a card 120 high gives an offset of 120.5.
  const [cardHeight, setCardHeight] = useState(0);
  const isLate = useIsAfter(PATIENCE_MS);

  // Shared by the grid and by adding to the tote, so both report the same position. The index is
  // moved on by whole header rows: with 2 rows and 2 columns, the product at index 3 is reported
  // at 7.
  const getReportData = (index: number) => ({
    variables: getReportVariables(closet.getVariables(list.page - 1).filters, closet.choices),
    column,
    index: index + kind.reportedHeaderRows * defaultColumns(),
    router: route.name,
  });

  function open(item: RentalProduct) {
    // While refilling a tote, someone who has answered all the onboarding questions but does not
    // subscribe goes to Details, whatever route the product itself would get.
    const isTryingFirstTote =
      inSwap && customer.finishedOnboardingQuestions === 'ALL' && !customer.isSubscriber;
    const name = isTryingFirstTote ? 'Details' : getProductRoute(item);
    // The inSwap parameter is left out altogether outside a swap, since spreading undefined adds
    // nothing.
    navigation.push(name, { item, column, ...(inSwap && { inSwap }) });
  }

  // Keeping the last height matters: a height of 0 would make the floating filters appear at the
  // very top of the list.
  function measureCard({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser reports no size for a screen that is covered.
    if (layout.width > 0) setCardHeight(layout.height);
  }

  // A chosen filter counts as having a list, so the placeholder does not replace the filters while
  // she is using them.
  const hasList = list.items.length > 0 || list.isAnswered || closet.isClickedFilter;
  // With a card, the list and its counts have to be there together. If one is missing, the page
  // waits for it.
  const isKnown = !statsRoute || (hasList && stats !== undefined);
  // After 3000 ms the page is drawn with whatever has come, and a card whose counts arrive later
  // may then move the grid.
  if (!isKnown && !isLate) return <WaitingProducts />;
  return (
    <View style={styles.page}>
      <ProductList<RentalProduct>
        {...scroll.binding}
        data={list.items}
        route={route}
        addShoppingCarButton={!!customer.displayCartEntry}
        didSelectedItem={open}
        toteCartAddProduct={(product, index) =>
          pickSizeForTote(product, navigation, getReportData(index))
        }
        getReportData={getReportData}
        onEndReached={list.loadMore}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
        style={list.items.length === 0 && styles.bare}
        ListHeaderComponent={
          <>
            <View onLayout={measureCard}>
              {statsRoute && (
                <PerfectClosetStatsCard
                  perfectClosetStats={stats}
                  onSelect={(type) => navigation.navigate(statsRoute, { type })}
                />
              )}
            </View>
            <ClosetListHeader closet={closet} />
          </>
        }
        ListEmptyComponent={list.filtersRefresh ? null : (empty ?? <ListEmpty list={list} />)}
        ListFooterComponent={<ListFooter list={list} />}
      />
      {/* A copy, because a list with sticky rows has to measure every row. */}
      <WhenScrolledPast
        scroll={scroll}
        offset={filtersFloatFrom ? scaleSize(filtersFloatFrom) : cardHeight + 0.5}
      >
        <ClosetListHeader closet={closet} style={styles.floating} />
      </WhenScrolledPast>
      <WhenScrolledPast scroll={scroll} offset={scaleSize(kind.toTopFrom)}>
        <ScrollToTopButton component={scroll} />
      </WhenScrolledPast>
      <ReloadSpinner list={list} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  bare: { backgroundColor: 'transparent' },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
});
