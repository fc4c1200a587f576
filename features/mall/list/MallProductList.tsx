/*
 * Draws a mall list that `useMallList` holds: the products, the header that its caller passes, and
 * the states for an empty, loading or finished list. It keeps no pages of its own; scrolling to
 * the end and pulling down call back into the shared list. As an observer it renders again when
 * the observable fields that it reads change.
 */
import { observer } from 'mobx-react';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ListEmpty, ReloadSpinner } from '@/common/products/list/ListStates';
import { useViewableItems } from '@/common/products/list/useViewableItems';
import { AllLoadedFooter, ProductList } from '@/common/products/ProductListKit';
import { Column } from '@/common/viewability/Column';
import type { MallProduct } from './listSources';
import type { useMallList } from './useMallList';

interface Props {
  mall: ReturnType<typeof useMallList>;
  navigation: AppNavigation;
  route: { name: string };
  column?: Column;
  header: ReactElement | null;
  /** What a pull loads beside the first page. */
  onPull?(): void;
}

export const MallProductList = observer((props: Props) => {
  const { navigation, route, column } = props;
  // `getVariables` comes from the same hook that requests the pages, so reports describe the
  // filters that the list was asked with.
  const { list, scroll, getVariables } = props.mall;
  const onViewableItems = useViewableItems();

  function refresh() {
    // A second pull during a refresh is ignored, which also keeps `onPull` from running twice.
    if (list.refreshing) return;
    props.onPull?.();
    list.startOver('pull');
  }

  // Discounts show in the sales collection alone. Reports take the variables of the page before
  // `list.page`: when that is 3, those of page 2. The footer waits for the first item, so an empty
  // list shows `ListEmpty` without a line that all is loaded.
  return (
    <>
      <ProductList<MallProduct>
        {...scroll.binding}
        isMall
        showDiscount={column === Column.MallSalesCollection}
        data={list.items}
        route={route}
        didSelectedItem={(item) => navigation.push('MallProductDetails', { item, column })}
        onEndReached={list.loadMore}
        refreshing={list.refreshing}
        onRefresh={refresh}
        onViewableItems={onViewableItems}
        getReportData={(index) => ({
          variables: getVariables(list.page - 1),
          column,
          index,
          router: route.name,
        })}
        ListHeaderComponent={props.header}
        ListEmptyComponent={<ListEmpty list={list} style={styles.empty} />}
        ListFooterComponent={
          list.items.length > 0 ? (
            <AllLoadedFooter
              isMore={list.isMore}
              filtersRefresh={list.filtersRefresh}
              message={{ name: '没有更多商品了' }}
            />
          ) : null
        }
      />
      <ReloadSpinner list={list} />
    </>
  );
});

const styles = StyleSheet.create({
  empty: { height: 400 },
});
