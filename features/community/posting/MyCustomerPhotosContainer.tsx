/*
 * Lists the garments of her delivered totes, where a press opens the garment's post or, if it has
 * none, the form to write one. The totes come page by page from `useDeliveredTotes`, and posts
 * written meanwhile are kept in local state. The form reports a new post through a function in its
 * route params, and the row then counts as posted without a reload.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { colors, fontSize } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { sortToteProducts } from '@/stores/product/sortToteProducts';
import { EmptyView, NO_POSTS_PICTURE } from '../EmptyView';
import type { ShownPost } from '../photos/ShownPost';
import type { PostedItem, PostedTote } from './DraftPhoto';
import { ToteProductItem } from './totes/toteRows';
import { useDeliveredTotes } from './totes/useDeliveredTotes';

type Props = ScreenProps<'MyCustomerPhotos'>;

/** The garments of her delivered totes, each with the way to its post. */
const Garments = observer(({ navigation, route }: Props) => {
  const list = useDeliveredTotes(route.params?.toteId);
  /** What she has posted since the totes were loaded, by the item's id. */
  const [newPosts, setNewPosts] = useState<Record<string, ShownPost>>({});

  // A new post wins over the loaded one, and of the loaded ones only the first counts. A post
  // without photos is treated as none, so that garment still leads to the form.
  function getPost({ id, customer_photos_v2 }: PostedItem): ShownPost | undefined {
    const post = newPosts[String(id)] ?? customer_photos_v2?.[0];
    return post?.photos?.length ? { ...post, id: post.id ?? null } : undefined;
  }

  // An item may lack its product or the product's id, and then a press on its photo does nothing.
  function openProduct({ product }: PostedItem) {
    if (!product?.id) return;
    navigation.push('Details', { item: product, column: Column.MyCustomerPhotos });
  }

  function openPost(data: ShownPost) {
    const column = Column.CustomerPhotoFinished;
    navigation.push('CustomerPhotoFinished', {
      data,
      id: data.id,
      sharePoster: true,
      column,
    });
  }

  function renderTote({ item: tote, index }: { item: PostedTote; index: number }) {
    // Items with the `free_purchase` scope get no row and are not passed to the form either. An
    // item without a product passes this filter.
    const toteProducts = sortToteProducts(
      (tote.tote_products ?? []).filter((item) => item.product?.charge_scope !== 'free_purchase'),
    );
    const writePost = (toteProduct: PostedItem) =>
      navigation.navigate('SubmitCustomerPhoto', {
        toteProduct,
        toteProducts,
        toteId: tote.id,
        isLatest: index === 0,
        // The updater form builds on the latest state, so a post reported earlier is kept even
        // though this function was made in an older render.
        updataProductCustomerPhotos: (post, _toteId, itemId) =>
          setNewPosts((before) => ({ ...before, [String(itemId)]: post })),
      });

    // The first tote gets the screen's title and the heading 最近正在穿, the second 曾经穿过. Later totes
    // have no heading, as they continue the second section.
    return (
      <View>
        {index === 0 && <Text style={styles.title}>晒单</Text>}
        {index < 2 && <Text style={styles.section}>{index ? '曾经穿过' : '最近正在穿'}</Text>}
        {toteProducts.map((item, place) => {
          const post = getPost(item);
          return (
            <ToteProductItem
              key={place}
              toteProduct={item}
              isPosted={!!post}
              onPressPhoto={() => openProduct(item)}
              onPress={() => (post ? openPost(post) : writePost(item))}
            />
          );
        })}
      </View>
    );
  }

  // Items are tested first, so loaded totes stay on screen whatever the status is. Only an empty
  // list with the status `found` means that she has no totes. `extraData` is needed because `data`
  // stays the same when a post is added, and a FlatList would otherwise not redraw its rows.
  return (
    <TitledScreen hasBottomLine={false}>
      {list.items.length > 0 ? (
        <PagedFlatList
          data={list.items}
          extraData={newPosts}
          keyExtractor={(_tote, index) => String(index)}
          renderItem={renderTote}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.1}
          ListFooterComponent={list.items[1] && <AllLoadedFooter isMore={list.isMore} />}
          initialNumToRender={2}
          showsVerticalScrollIndicator={false}
        />
      ) : list.status !== 'found' ? (
        <Awaited answer={list} />
      ) : (
        <EmptyView
          picture={{ source: NO_POSTS_PICTURE, width: 94, height: 99 }}
          text="衣箱到手后即可晒单"
          style={{ marginTop: Dimensions.get('window').height / 2 - 150 }}
        />
      )}
    </TitledScreen>
  );
});

/**
 * The key remounts the screen when it is given another tote, so the new posts kept for the former
 * one are dropped.
 */
export default (props: Props) => <Garments key={props.route.params?.toteId} {...props} />;

const styles = StyleSheet.create({
  title: {
    marginHorizontal: 15,
    marginTop: 8,
    fontSize: 20,
    fontWeight: '700',
    color: colors.text,
  },
  section: {
    marginHorizontal: 15,
    marginTop: 24,
    fontSize: fontSize.large,
    fontWeight: '500',
    color: colors.text,
  },
});
