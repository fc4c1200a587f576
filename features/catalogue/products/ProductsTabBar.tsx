/*
 * Draws the bar over the product lists, with the tab titles between an optional search button and
 * the cart. The tab state comes in as props and decides which title is selected, and a press asks
 * the tab navigator to change it. As an observer, the bar follows the search setting in the copy
 * store.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { BarButtonItem } from '@/common/ui/buttons/BarButtonItem';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import { ToteCartButton } from '@/features/tote-cart/kit/ToteCartButton';
import type { TopTabBarProps } from '@/platform/views/TopTabs.types';
import { rootStores } from '@/stores';

/**
 * Matched to the routes by index, not by name: index 0 is the title of Clothing. A fourth route
 * would get undefined as its title.
 */
const TITLES = ['衣服', '配饰', '品牌'];

export const ProductsTabBar = observer(({ state, navigation: tabs }: TopTabBarProps) => {
  // The bar's own `navigation` prop is renamed `tabs` to free the name for this one. `tabs` moves
  // between the lists, while this one opens SearchInput and serves the cart button.
  const navigation = useNavigation<AppNavigation>();

  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {rootStores.copyWritingStore.searching_feature && (
          <BarButtonItem
            buttonType="search"
            style={styles.search}
            onPress={() => navigation.navigate('SearchInput')}
          />
        )}
      </View>
      <View role="tablist" style={styles.titles}>
        {state.routes.map(({ key, name }, index) => (
          <DottedTab
            key={key}
            title={TITLES[index]}
            isSelected={index === state.index}
            onSelect={() => tabs.navigate(name)}
          />
        ))}
      </View>
      <View style={styles.side}>
        <ToteCartButton navigation={navigation} style={styles.cart} />
      </View>
    </View>
  );
});

/**
 * The height of 40 includes the bottom border of 1, so the titles stretch over 39 and the sides,
 * 28 high, are centred beside them.
 */
const styles = StyleSheet.create({
  bar: {
    height: 40,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: '#f3f3f3',
    backgroundColor: colors.white,
  },
  // Equally wide, whatever they hold, so that the titles stay centred.
  side: { width: 66, height: 28 },
  search: { marginLeft: 0, marginBottom: 0 },
  titles: { flexDirection: 'row', alignSelf: 'stretch' },
  cart: {
    width: 50,
    height: 28,
    paddingRight: 4,
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
