/*
 * Shows a collection's products under a wide banner and loads them page by page as the end is
 * reached. The collection from the route gives banner and title at once, and the first answer then
 * replaces it. Requests and view reports build their variables with the same function, so both
 * describe a page in the same way.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { notAmongLast20, whileFull } from '@/common/paging/pagingRules';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedList } from '@/common/paging/usePagedList';
import { BannerProductList, WIDE_BANNER_RATIO } from '@/common/products/banner/BannerProductList';
import { ListEmpty, ListFooter } from '@/common/products/list/ListStates';
import { ScrollToTopButton } from '@/common/products/ProductListKit';
import { Column } from '@/common/viewability/Column';
import { askCollection } from '../collections/askCollection';

/**
 * Goes to the service and to `whileFull` alike, so the size asked for and the size a full page is
 * measured by stay equal.
 */
const PER_PAGE = 20;

export default observer(({ navigation, route }: ScreenProps<'SpecialActivity'>) => {
  const { id } = route.params.collection;
  // The route only gives the starting value; a later change of the params would not reach this
  // state.
  const [collection, setCollection] = useState(route.params.collection);
  const scroll = useListScroll();
  // Page 2 gives the id with `per_page` 20 and `page` 2.
  const getVariables = (page: number) => ({ id, filters: { per_page: PER_PAGE, page } });
  const list = usePagedList({
    request: (page) => askCollection(getVariables(page)),
    itemsOf: ({ products }) => products,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: notAmongLast20,
    scroll,
    // Only an answer that met an empty list is kept, so further pages leave banner and title
    // alone.
    onAnswer: (answer, { wasEmpty }) => wasEmpty && setCollection(answer),
  });

  return (
    <View style={styles.screen}>
      <BannerProductList
        scroll={scroll}
        ratio={WIDE_BANNER_RATIO}
        bannerUrl={collection.banner_photo_wide_banner_url}
        title={collection.title?.trim()}
        hasBottomLine={false}
        style={styles.pink}
        ListHeaderComponentStyle={styles.pink}
        data={list.items}
        didSelectedItem={(item) => navigation.push('Details', { item, column: Column.Collection })}
        onEndReached={list.loadMore}
        getReportData={(index) => ({
          variables: getVariables(list.page - 1),
          column: Column.Collection,
          router: route.name,
          index,
        })}
        ListEmptyComponent={<ListEmpty list={list} gone="这个活动已经不在了" />}
        ListFooterComponent={<ListFooter list={list} />}
      />
      <ScrollToTopButton component={scroll} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  pink: { backgroundColor: '#fbe7e7' },
});
