/*
 * Shows one brand: its banner, its products page by page, filters if it has many products,
 * sharing, and a button into the mall. Each request merges the chosen filters, the fixed query and
 * the season's sort, and its answer brings both the brand and a page of products. The products go
 * to the paged list, while the brand's own data is kept apart in state for the banner, the share
 * panel and the filter decision. A changed filter starts the list over through the reload
 * callback.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_BRAND_DETAIL } from '@/api/groups/brands';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { notAmongLast20, whileFull } from '@/common/paging/pagingRules';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { BannerProductList } from '@/common/products/banner/BannerProductList';
import { useFadingBarHeight } from '@/common/products/banner/FadingNavigationBar';
import { FloatBadgeButton } from '@/common/products/FloatBadgeButton';
import { useListFilters } from '@/common/products/filters/useListFilters';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { openProduct } from '@/common/products/list/openListItem';
import { useScrollFocus } from '@/common/products/list/useScrollFocus';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { ButtonFilters, ProductListHeader } from '@/common/products/ProductListKit';
import { getSeasonSort } from '@/common/products/season/getSeasonSort';
import { ask } from '@/common/requests/ask';
import { SharePanel } from '@/common/share/SharePanel';
import { Column } from '@/common/viewability/Column';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import type { Answer, Maybe } from '@/stores/records';

export interface BrandParams {
  brandId: string;
  /** Shows until the brand's own picture is known. */
  bannerUrl?: Maybe<string>;
}

/**
 * Requests, view reports and the test for further pages all use this object, so the page size
 * asked for and the one the end is judged by stay equal.
 */
const QUERY = { sort: 'fashion_recommended_for_customer_group', per_page: 20 };
const MOST_PRODUCTS_WITHOUT_FILTERS = 50;

export default observer(({ navigation, route }: ScreenProps<'Brand'>) => {
  const { brandId: id, bannerUrl } = route.params;
  const [brand, setBrand] = useState<Answer<typeof QUERY_BRAND_DETAIL, 'brand'>>();
  const scroll = useListScroll();
  const { choices, headerProps, barProps } = useListFilters({
    name: 'products',
    productType: 'brand',
    list: 'brand',
    // list is declared further down. The arrow function reads it only when called, so reload must
    // not run during the first render, before that declaration.
    reload: () => list.startOver(),
  });
  const list = usePagedList({
    // The season's sort is spread last and therefore wins over a key of the same name in QUERY or
    // the filters.
    request: async (page) => {
      const variables = { id, ...choices.toVariables({ ...QUERY, page }), ...getSeasonSort() };
      return (await ask(SERVICE_TYPES.brands.QUERY_BRAND_DETAIL, variables)).brand;
    },
    itemsOf: ({ products }) => products,
    hasMore: whileFull(QUERY.per_page),
    dropRepeats: notAmongLast20,
    // Answers to further pages leave the brand as it is; only one that filled an empty list
    // replaces it.
    onAnswer: (answer, { wasEmpty }) => wasEmpty && setBrand(answer),
    scroll,
  });
  useScrollFocus(scroll, list.items, useFadingBarHeight());
  const onViewableItems = useViewableItems();
  // The limit itself doesn't count: 50 products show no filters, 51 do. An unknown brand counts as
  // 0, so the filters stay away until the first answer.
  const hasFilters = (brand?.products_count ?? 0) > MOST_PRODUCTS_WITHOUT_FILTERS;

  const share = () =>
    rootStores.panelStore.show(
      <SharePanel
        url={`${settings.webOrigin}/brands/${id}`}
        thumbImage={brand?.image_url}
        title="这个品牌我很喜欢，你呢？"
      />,
    );

  // Before the brand is known, the mall opens with the id from the route and no name.
  const openMall = () =>
    navigation.push('MallCollection', {
      column: Column.MallBrand,
      brand: { id: brand?.id ?? id, name: brand?.name },
    });

  // The || below lets an empty image_url fall back to the route's banner as well. Reports name the
  // page before list.page: when that is 3, they say 2.
  return (
    <View style={styles.screen}>
      <BannerProductList<CardProduct>
        scroll={scroll}
        ratio={426 / 750}
        bannerUrl={brand?.image_url || bannerUrl}
        title={brand?.name}
        description={brand?.description}
        onShare={share}
        filterRows={
          hasFilters && (
            <ProductListHeader {...headerProps} filterType="brand" column={Column.Brand} />
          )
        }
        filterBar={hasFilters && <ButtonFilters {...barProps} />}
        data={list.items}
        isViewableFeed
        isViewableImageAnimated
        didSelectedItem={(product) => openProduct(navigation, product, Column.Brand)}
        onEndReached={list.loadMore}
        onViewableItems={onViewableItems}
        getReportData={(index) => ({
          variables: { id, filters: choices.toReport({ ...QUERY, page: list.page - 1 }) },
          column: Column.Brand,
          router: route.name,
          index,
        })}
        ListEmptyComponent={
          <ListEmpty list={list} gone="这个品牌已经不在了" style={styles.empty} />
        }
        ListFooterComponent={<ListFooter list={list} />}
      />
      <FloatBadgeButton
        aria-label="去商城选购"
        source={require('@/assets/images/product_list/mall_cart.svg')}
        style={styles.mall}
        onClick={openMall}
      />
      <ReloadSpinner list={list} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Under the filter rows, a small phone has little room left.
  empty: { paddingTop: 8 },
  mall: { position: 'absolute', right: 14, bottom: 72 },
});
