/*
 * Shows one activity as a product list under a header with a poster and a category strip.
 * `useMonthlyActivity` supplies the activity, the paged list and the categories; the header, the
 * pinned strip and the panel share those categories, so a choice made in one shows in the others.
 * The same `stripTop` decides where the pinned copy takes over and how far the list scrolls when
 * the panel opens. The measured height of the list area sizes its empty view and footer.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { ListEmpty } from '@/common/products/list/ListStates';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import { ProductList, ScrollToTopButton } from '@/common/products/ProductListKit';
import { colors, radius } from '@/common/theme';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';
import { pickSizeForTote } from '@/features/tote-cart/kit/ToteCartActions';
import { rootStores } from '@/stores';
import { ActivityCategoryPanel } from './monthly/ActivityCategoryPanel';
import { ActivityCategoryStrip } from './monthly/ActivityCategoryStrip';
import { ACTIVITY_ORANGE, ActivityHeader, getStripTop } from './monthly/ActivityHeader';
import { ActivityListFooter } from './monthly/ActivityListFooter';
import { ActivityRulesPopup } from './monthly/ActivityRulesPopup';
import { useMonthlyActivity } from './monthly/useMonthlyActivity';

const column = Column.Collection;
/** The strip and the space under the last row: what an empty list shows beside its empty area. */
const HEIGHT_ALLOWANCE = 96;

export default observer(function MothActivityContainer({
  navigation,
  route,
}: ScreenProps<'MothActivity'>) {
  const { collection } = route.params;
  const { id } = collection;
  const { activity, list, categories, getFilters } = useMonthlyActivity(id);
  const scroll = useListScroll();
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const [listHeight, setListHeight] = useState(0);

  // The collection from the route fills in until the activity arrives. From then on the activity's
  // photo decides alone, so without one the poster goes and `stripTop` shrinks with it.
  const banner = activity ? activity.activity_photo_url : collection.banner_photo_wide_banner_url;
  const stripTop = getStripTop(!!banner);
  // Before the first layout the height is 0, and the lower bound keeps this at 0 instead of -96. A
  // measured 700 gives 604.
  const emptyHeight = Math.max(0, listHeight - HEIGHT_ALLOWANCE);
  const count = list.items.length;
  // While the status is `failing`, a running request does not count as awaited, so the empty view
  // stays up during a retry.
  const isAwaited = list.isLoading && list.status !== 'failing';
  // Shared by the list's reports and the add-to-cart action, so both name the same filters, column
  // and position.
  const getReportData = (index: number) => ({
    variables: { filters: getFilters(list.page - 1), id },
    column,
    index,
    router: route.name,
  });
  /** The strip goes to the top, where there is room for every row of categories. */
  function openPanel() {
    scroll.scrollToOffset({ offset: stripTop });
    setIsPanelOpen(true);
  }
  // The rule is read at the tap; before the activity has arrived the popup gets undefined.
  const showRules = () =>
    rootStores.modalStore.show(<ActivityRulesPopup rule={activity?.rule_description} />);

  // Empty view and footer take turns. While the list is awaited, the empty view is null and the
  // footer stands in; a list that ended up empty shows the empty view and no footer; a list with
  // items keeps its footer. Strip and panel come after the list so that they are drawn over it,
  // and neither exists until there are categories.
  return (
    <TitledScreen title={(activity ?? collection).title?.trim()}>
      {/* The list's own `onLayout` would also report the size of its empty view. */}
      <View
        style={styles.area}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
      >
        <ProductList
          {...scroll.binding}
          data={list.items}
          isMothActivity
          addShoppingCarButton
          didSelectedItem={(item) => navigation.push('Details', { item, column })}
          getReportData={getReportData}
          toteCartAddProduct={(product, index) =>
            pickSizeForTote(product, navigation, getReportData(index))
          }
          onEndReached={list.loadMore}
          ListHeaderComponent={
            <ActivityHeader
              banner={banner}
              categories={categories}
              onOpenRules={showRules}
              onOpenPanel={openPanel}
            />
          }
          ListEmptyComponent={
            isAwaited ? null : (
              <View style={[styles.empty, { minHeight: emptyHeight }]}>
                <ListEmpty list={list} gone="这个活动已经不在了" />
              </View>
            )
          }
          ListFooterComponent={
            isAwaited || count > 0 ? (
              <ActivityListFooter count={count} isMore={list.isMore} emptyHeight={emptyHeight} />
            ) : null
          }
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      </View>
      {categories && (
        <WhenScrolledPast scroll={scroll} offset={stripTop}>
          <ActivityCategoryStrip
            categories={categories}
            onOpenPanel={openPanel}
            style={styles.pinned}
          />
        </WhenScrolledPast>
      )}
      <ScrollToTopButton component={scroll} />
      {categories && isPanelOpen && (
        <ActivityCategoryPanel categories={categories} onClose={() => setIsPanelOpen(false)} />
      )}
    </TitledScreen>
  );
});

/**
 * `area` has to fill the screen, since its height is what `onLayout` reports. `pinned` is
 * absolute, so the strip covers the list and does not push it down when it appears.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  list: { backgroundColor: ACTIVITY_ORANGE },
  content: { paddingBottom: 60 },
  empty: {
    marginTop: 11,
    marginHorizontal: 16,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
  },
  pinned: { position: 'absolute', top: 0, right: 0, left: 0 },
});
