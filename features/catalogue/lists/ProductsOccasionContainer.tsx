/*
 * Lists the products of one occasion, with filters in the header and in a floating bar.
 * `useListFilters` holds the choices, `getVariables` joins them with the route's params, and
 * `usePagedList` asks for the pages. A filter change, a sign-in or a pull starts the list over.
 * Rows open through `openProduct`, with the same column that the reports carry.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { onlyOnce, untilEmpty } from '@/common/paging/pagingRules';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { translateTerms } from '@/common/products/filters/translateTerms';
import { useListFilters } from '@/common/products/filters/useListFilters';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { openProduct } from '@/common/products/list/openListItem';
import { useScrollFocus } from '@/common/products/list/useScrollFocus';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import {
  ButtonFilters,
  ProductList,
  ProductListHeader,
  ScrollToTopButton,
} from '@/common/products/ProductListKit';
import { offerSeasonGuide } from '@/common/products/season/offerSeasonGuide';
import { ask } from '@/common/requests/ask';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Column } from '@/common/viewability/Column';
import { getOccasionVariables } from './getOccasionVariables';

/**
 * How far the list must scroll before the filter bar and the button to the top are shown.
 */
const FLOATING_CONTROLS_OFFSET = 180;

export default observer(({ navigation, route }: ScreenProps<'ProductsOccasion'>) => {
  // The opener may pass its own `column`, so that reports and opened products carry its source;
  // otherwise this screen's own is used. `isPersonalClosetColors` reaches the filters as
  // `hiddenColors` and also rules out the occasion's chip.
  const { occasion, column = Column.ProductsOccasion, isPersonalClosetColors } = route.params;
  const scroll = useListScroll();
  const { choices, headerProps, barProps } = useListFilters({
    name: 'products',
    productType: 'occasion',
    list: 'occasion',
    defaultTerm: 'clothing',
    occasionId: occasion.id,
    hiddenColors: isPersonalClosetColors,
    // `list` is declared further down, which works because this arrow runs only later. Calling
    // `reload` during the first render, before that line, would throw.
    reload: () => list.startOver(),
  });
  // Shared by the requests and the reports, so a report describes the list with the same params
  // and choices. It reads the `choices` of the current render.
  const getVariables = (page: number) => getOccasionVariables(route.params, choices, page);
  const list = usePagedList({
    request: (page) => ask(SERVICE_TYPES.products.QUERY_PRODUCTS, getVariables(page)),
    itemsOf: (data) => data.product_hybrid?.products,
    hasMore: untilEmpty,
    dropRepeats: onlyOnce,
    scroll,
  });
  // Signing in starts again from the first page, so no page asked for before the sign-in stays
  // mixed with later ones.
  useSignInChange({ onSignIn: () => list.startOver() });
  useScrollFocus(scroll, list.items);
  const onViewableItems = useViewableItems();
  // The empty dependency list makes this run on mount, not on each render. Whatever
  // `offerSeasonGuide` returns becomes the effect's cleanup.
  useEffect(() => offerSeasonGuide('ProductsOccasion'), []);
  // The home tab's occasions aren't among the filter terms: their chip would read "942".
  const hasChip = !isPersonalClosetColors && translateTerms(occasion.id) !== occasion.id;

  return (
    <TitledScreen title={occasion.name}>
      <ProductList
        {...scroll.binding}
        data={list.items}
        isViewableFeed
        isViewableImageAnimated
        didSelectedItem={(product) => openProduct(navigation, product, column)}
        onEndReached={list.loadMore}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
        onViewableItems={onViewableItems}
        getReportData={(index) => ({
          variables: getVariables(list.page - 1),
          column,
          router: route.name,
          index,
        })}
        ListHeaderComponent={
          <ProductListHeader {...headerProps} filterType="occasion" column={column} />
        }
        ListEmptyComponent={<ListEmpty list={list} />}
        ListFooterComponent={<ListFooter list={list} />}
      />
      <WhenScrolledPast scroll={scroll} offset={FLOATING_CONTROLS_OFFSET}>
        <ButtonFilters {...barProps} filterId={hasChip ? null : occasion.id} />
        <ScrollToTopButton component={scroll} />
      </WhenScrolledPast>
      <ReloadSpinner list={list} />
    </TitledScreen>
  );
});
