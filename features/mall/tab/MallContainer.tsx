/*
 * Builds the mall tab: one product list whose header carries the home sections, the title of all
 * products and the filter rows. The sections come from useMallSections and the products from
 * useMallList, two separate loads that meet in the list's header and in its onPull. The list's
 * scroll object is shared by the header, which hands it to the banner, and by the controls that
 * appear once the header is scrolled past. The floating cart and orders buttons lie over the list
 * and ask for sign-in first.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { ListScroll } from '@/common/paging/useListScroll';
import { FloatBadgeButton } from '@/common/products/FloatBadgeButton';
import { AllFiltersButton } from '@/common/products/filters/AllFiltersButton';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import {
  ButtonFilters,
  ProductListHeader,
  ScrollToTopButton,
} from '@/common/products/ProductListKit';
import { requireSignIn } from '@/common/requireSignIn';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Column } from '@/common/viewability/Column';
import { allProducts } from '../list/listSources';
import { MallProductList } from '../list/MallProductList';
import { useMallList } from '../list/useMallList';
import { MallHomeHeader } from './MallHomeHeader';
import { SectionTitle } from './SectionTitle';
import { useMallSections } from './useMallSections';

/**
 * Taken off the header's length when scrolling back, so that the last 90 points of the header stay
 * on screen above the first products.
 */
const FILTER_ROWS_IN_VIEW = 90;

/**
 * Handed to useMallList as its way back to the top of the products. With a header of 1000 and an
 * offset of 1500 it jumps to 910; at an offset of 800 the list stays where it is, since the header
 * is still in view.
 */
function returnToFilterRows(scroll: ListScroll) {
  const headerLength = scroll.list?.headerLength;
  // A header length that is missing or zero gives nothing to aim at, so the list is left alone.
  if (!headerLength || scroll.offset <= headerLength) return;
  // The jump is not animated, so the rows between the old and the new offset do not run past.
  scroll.scrollToOffset({ offset: headerLength - FILTER_ROWS_IN_VIEW, animated: false });
}

export default observer(function MallContainer({ navigation, route }: ScreenProps<'Mall'>) {
  const { sections, loadSections } = useMallSections();
  const mall = useMallList('mall', allProducts, returnToFilterRows);
  const { scroll, headerProps } = mall;
  // True only while neither the summary nor a single product is held. Together with a failing list
  // it takes the home sections out of the header; once either has arrived, a later failure leaves
  // them standing.
  const hasNothing = !sections.summary && mall.list.items.length === 0;

  // The cart and the orders belong to a customer, so navigation goes ahead only when requireSignIn
  // returns true. Otherwise the press ends here.
  function openHers(name: 'MallShoppingCart' | 'MallMyOrders') {
    if (requireSignIn()) navigation.navigate(name);
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title="商城"
        barButtonItemStyle={styles.side}
        leftBarButtonItem={
          <BarButtonItem
            buttonType="search"
            style={styles.search}
            onPress={() => navigation.navigate('SearchInput', { searchType: 'mall' })}
          />
        }
      />
      <View style={styles.screen}>
        <MallProductList
          mall={mall}
          navigation={navigation}
          route={route}
          column={Column.Mall}
          onPull={loadSections}
          header={
            <>
              {/* Its grey shapes would push the note that nothing comes out of view. */}
              {!(hasNothing && mall.list.status === 'failing') && (
                <MallHomeHeader
                  {...sections}
                  navigation={navigation}
                  route={route}
                  scroll={scroll}
                />
              )}
              <SectionTitle title="全部商品">
                <AllFiltersButton openFilterView={headerProps.openFilterView} />
              </SectionTitle>
              <ProductListHeader {...headerProps} filterType="mall" />
            </>
          }
        />
        <FloatBadgeButton
          aria-label="购物车"
          source={require('@/assets/images/product_list/mall_cart.svg')}
          style={[styles.float, styles.cart]}
          onClick={() => openHers('MallShoppingCart')}
        />
        <FloatBadgeButton
          aria-label="我的订单"
          source={require('@/assets/images/tote_tab/orders_float.svg')}
          style={[styles.float, styles.orders]}
          onClick={() => openHers('MallMyOrders')}
        />
        <WhenScrolledPast scroll={scroll} header>
          <ButtonFilters {...mall.barProps} />
          <ScrollToTopButton component={scroll} style={styles.float} />
        </WhenScrolledPast>
      </View>
    </SafeAreaView>
  );
});

/**
 * The floating controls share the right edge. The later style in each array overrides the bottom
 * of float, which stacks them 56 points apart: scroll-to-top at 16, orders at 72, cart at 128.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  side: { width: '26%' },
  search: { marginBottom: 0 },
  float: { position: 'absolute', right: 12, bottom: 16 },
  orders: { bottom: 72 },
  cart: { bottom: 128 },
});
