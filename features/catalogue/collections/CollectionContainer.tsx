/*
 * Shows a collection: its banner, its products page by page, and optional filters, survey, join
 * offer and like button. The heading starts with what the opening screen passed along and is
 * replaced by the service's first answer. Requests combine the fixed filters from the route with
 * the ones chosen here. A due survey holds back further pages until CollectionFooter has taken an
 * answer, so this screen and the footer must judge by the same route params.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { notAmongLast20, whileFull } from '@/common/paging/pagingRules';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { BannerProductList, WIDE_BANNER_RATIO } from '@/common/products/banner/BannerProductList';
import { useListFilters } from '@/common/products/filters/useListFilters';
import { ListEmpty, ReloadSpinner } from '@/common/products/list/ListStates';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { ButtonFilters, ProductListHeader } from '@/common/products/ProductListKit';
import { SharePanel } from '@/common/share/SharePanel';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { Column } from '@/common/viewability/Column';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import { askCollection } from './askCollection';
import { CollectionFooter } from './CollectionFooter';
import type { KnownCollection } from './CollectionParams';
import { getFixedFilters, isSurveyDue } from './collectionRules';
import { JoinBar } from './JoinBar';
import { LikeFloat } from './LikeFloat';

type Heading = KnownCollection & { need_filters?: Maybe<boolean> };

export default observer(({ navigation, route }: ScreenProps<'Collection'>) => {
  const { currentCustomerStore, panelStore } = rootStores;
  const { collection, displayButton, column = Column.Collection } = route.params;
  const { id } = collection;
  // need_filters starts as false, so the filters appear only once an answer asks for them.
  const [heading, setHeading] = useState<Heading>({ ...collection, need_filters: false });
  // Worked out once per mount. Requests, the page size test and the reports thus share the same
  // values, even if the route's params change later.
  const [fixed] = useState(() => getFixedFilters(route.params));
  const scroll = useListScroll();
  const { choices, headerProps, barProps } = useListFilters({
    name: 'products',
    productType: 'collection',
    list: 'collection',
    fixedSizes: fixed.in_stock_in_sizes,
    // list is declared below; the arrow function puts off reading it until a filter changes.
    reload: () => list.startOver(),
  });
  const list = usePagedList({
    request: (page) => askCollection({ id, ...choices.toVariables({ ...fixed, page }) }),
    itemsOf: ({ products }) => products,
    hasMore: whileFull(fixed.per_page),
    dropRepeats: notAmongLast20,
    // As long as the survey is due, reaching the end loads nothing. The footer calls loadMore
    // itself after the answer.
    mayLoadMore: () => !isSurveyDue(route.params),
    // The answer replaces the whole heading, including fields the opening screen had filled in.
    // Later pages leave it alone.
    onAnswer: (answer, { wasEmpty }) => wasEmpty && setHeading(answer),
    scroll,
  });
  // Signing in loads the collection again from the start, so that products fetched for a
  // signed-out visitor don't stay.
  useSignInChange({ onSignIn: () => list.startOver() });
  const onViewableItems = useViewableItems();
  const title = heading.title?.trim();

  const share = () =>
    panelStore.show(
      <SharePanel
        url={`${settings.webOrigin}/collections/${id}`}
        title={title}
        description={heading.full_description}
        thumbImage={collection.banner_photo_wide_banner_url}
      />,
    );

  // Without a join offer the spread adds nothing, and inJoinMemberList is absent rather than
  // false.
  const openDetails = (item: CardProduct) =>
    navigation.push('Details', { item, column, ...(displayButton && { inJoinMemberList: true }) });

  // The join bar waits for products and is kept from valid subscribers. The like button needs
  // like_enable and disappears for a collection that came with an opinion. Reports name the page
  // before list.page, so 3 is reported as 2.
  return (
    <View style={styles.screen}>
      <BannerProductList
        scroll={scroll}
        ratio={WIDE_BANNER_RATIO}
        bannerUrl={heading.banner_photo_wide_banner_url}
        title={title}
        description={heading.full_description}
        onShare={share}
        filterRows={
          heading.need_filters && <ProductListHeader {...headerProps} column={Column.Collection} />
        }
        filterBar={heading.need_filters && <ButtonFilters {...barProps} />}
        data={list.items}
        didSelectedItem={openDetails}
        onEndReached={list.loadMore}
        onViewableItems={onViewableItems}
        getReportData={(index) => ({
          variables: { id, filters: choices.toReport({ ...fixed, page: list.page - 1 }) },
          column,
          router: route.name,
          index,
        })}
        ListEmptyComponent={<ListEmpty list={list} gone="这个专题已经不在了" />}
        ListFooterComponent={<CollectionFooter params={route.params} list={list} />}
      />
      {displayButton && list.items.length > 0 && !currentCustomerStore.isValidSubscriber && (
        <JoinBar offer={displayButton} navigation={navigation} />
      )}
      {collection.like_enable && !collection.customer_ensemble && (
        <LikeFloat collection={collection} scroll={scroll} />
      )}
      <ReloadSpinner list={list} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
