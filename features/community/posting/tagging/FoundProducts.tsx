/*
 * Lists the products that a keyword finds, page by page, each with a button to add it. The list
 * starts idle, and both its first page and the later ones are asked through one debounced call. So
 * a keyword that is replaced while she is still typing costs no request. The chosen products
 * belong to the owner: a press only reports the product, and the button changes when the new
 * choice comes back.
 */
import debounce from 'lodash/debounce';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { ask } from '@/common/requests/ask';
import { colors, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { TaggedProduct } from '../DraftPhoto';
import { ProductNames } from '../ProductNames';

const PER_PAGE = 20;
const PAUSE_MS = 500;

interface Props {
  /** Read once: another keyword takes a new list, which drops all that the old one had asked. */
  keyword: string;
  chosen: readonly TaggedProduct[];
  onAdd(product: TaggedProduct): void;
}

export const FoundProducts = observer(({ keyword, chosen, onAdd }: Props) => {
  const list = usePagedList<readonly TaggedProduct[], TaggedProduct>({
    async request(page) {
      const { QUERY_SEARCHING_PRODUCTS: query } = SERVICE_TYPES.customerPhotos;
      // An answer without products counts as an empty page.
      return (await ask(query, { page, per_page: PER_PAGE, keyword })).searching_products ?? [];
    },
    itemsOf: (products) => products,
    hasMore: whileFull(PER_PAGE),
    startsIdle: true,
  });
  // Made once and kept: a debounce made on each render would have a timer of its own and hold
  // nothing back.
  const [loadSoon] = useState(() => debounce(list.loadMore, PAUSE_MS));

  useEffect(() => {
    loadSoon();
    // If the list goes within the 500 ms, the waiting request is dropped.
    return loadSoon.cancel;
  }, [loadSoon]);

  function renderProduct({ item: product }: { item: TaggedProduct }) {
    // Compared by id, since the same product from another query is another object.
    const isChosen = chosen.some(({ id }) => id === product.id);
    return (
      <View testID="found-product" style={styles.row}>
        <AppImage
          source={{ uri: product.catalogue_photos?.[0]?.giant_url }}
          qWidth={180}
          style={styles.photo}
        />
        <ProductNames product={product} />
        <SmallButton
          title={isChosen ? '已添加' : '添加'}
          look="filled"
          disabled={isChosen}
          style={styles.add}
          onPress={() => onAdd(product)}
        />
      </View>
    );
  }

  // The items stay the same when she adds one, so `extraData` is what makes the rows redraw. Keys
  // are places in the list, so a product that comes twice causes no duplicate key.
  return (
    <PagedFlatList
      data={list.items}
      extraData={chosen}
      keyExtractor={(_product, index) => String(index)}
      renderItem={renderProduct}
      onEndReached={loadSoon}
      onEndReachedThreshold={0.1}
      ListFooterComponent={<AllLoadedFooter isMore={list.isMore} />}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
});

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
  },
  photo: { width: 60, height: 90, backgroundColor: colors.wash },
  add: { width: 60, borderRadius: 14 },
});
