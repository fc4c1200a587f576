/*
 * Lays out the results of one keyword: a bar with the keyword, the product list under its filter
 * chips, and, once she has scrolled down, the chosen filters with a button back to the top. State
 * and actions come from useSearchResults, and this component connects them to the views. Products
 * that come into view go to the search, taps go to openProduct and toggleChip, and the list object
 * supplies items, paging and refreshing.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { ProductList } from '@/common/products/list/ProductList';
import { ScrollToTopButton } from '@/common/products/list/ScrollToTopButton';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { scaleSize } from '@/common/ui/scaleSize';
import { ChosenFilterBar } from './ChosenFilterBar';
import { KeywordBar } from './KeywordBar';
import { NoResults } from './NoResults';
import { SearchFilterHeader } from './SearchFilterHeader';
import { useSearchResults } from './useSearchResults';

/**
 * Rendering reads search.offer and search.chosenKeys, so the observer draws the screen again after
 * a new answer or a toggled chip.
 */
export default observer(function SearchProductResultContainer(
  props: ScreenProps<'SearchProductResult'>,
) {
  // One scroll object serves the paged list in the hook, the ProductList and the views laid over
  // it, so it has to exist before the hook is called.
  const scroll = useListScroll();
  // search.noteSeen is handed on below as a bare function. That works because it is an arrow
  // function property; a plain method would lose its this.
  const { search, list, ...results } = useSearchResults(props, scroll);

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <KeywordBar keyword={search.keyword} onPress={() => props.navigation.goBack()} />
      <View style={styles.results}>
        <ProductList
          {...scroll.binding}
          data={list.items}
          route={props.route}
          isMall={results.isMall}
          isViewableFeed
          didSelectedItem={results.openProduct}
          getReportData={results.getReportData}
          onViewableItems={search.noteSeen}
          onEndReached={list.loadMore}
          onRefresh={() => list.startOver('pull')}
          refreshing={list.refreshing}
          ListHeaderComponent={<SearchFilterHeader search={search} onToggle={results.toggleChip} />}
          ListEmptyComponent={<NoResults offer={search.offer} list={list} />}
          ListFooterComponent={<ListFooter list={list} />}
        />
        <WhenScrolledPast scroll={scroll} offset={scaleSize(120)}>
          <ChosenFilterBar keys={search.chosenKeys} />
          <ScrollToTopButton component={scroll} />
        </WhenScrolledPast>
      </View>
      <ReloadSpinner list={list} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  results: { flex: 1 },
});
