/*
 * Lists the favourites from the store under a heading with their count, or a picture and a hint
 * when there are none. Whether a piece is held is looked up in the tote cart at each render, so
 * the observer redraws the marks when the cart changes. A tap on a tile only opens a
 * FavoriteSizePanel through the panel store; the add happens there. The same list serves a whole
 * screen and the drawer, which passes a closing callback and a style.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { inCurrentToteCart } from '@/features/tote-cart/kit/ToteCartRules';
import { useDragEndAtTop } from '@/platform/gestures/useDragEndAtTop';
import { rootStores } from '@/stores';
import { FavoriteItem } from './FavoriteItem';
import { FavoriteSizePanel } from './FavoriteSizePanel';

interface Props {
  /** Runs when she pulls the list down at its top. */
  closeLookCloset?(): void;
  /** Of the scrolled content. */
  style?: StyleProp<ViewStyle>;
}

export const FavoriteList = observer(({ closeLookCloset, style }: Props) => {
  // The panel is keyed by product id, so a size tapped for one piece is not carried over to the
  // next.
  const { recommendServiceStore, toteCartStore, panelStore } = rootStores;
  // A unit whose product has no id gets no tile, and one without an id of its own is keyed by its
  // place.
  const units = recommendServiceStore.favoriteUnits;
  const scrollView = useRef<ScrollView>(null);
  // The hook needs the ref of the very ScrollView that takes its handlers. On the whole screen
  // closeLookCloset is undefined.
  const pulling = useDragEndAtTop(scrollView, closeLookCloset);

  return (
    <ScrollView
      {...pulling}
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={style}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          收藏夹
        </Text>
        {units.length > 0 && (
          <Text style={styles.note}>{`共收藏了${units.length}件商品， 可加入衣箱后下单`}</Text>
        )}
      </View>
      {units.length > 0 ? (
        <View style={styles.grid}>
          {units.map(
            ({ id, product }, place) =>
              !!product?.id && (
                <FavoriteItem
                  key={id ?? place}
                  product={product}
                  inToteCart={!!inCurrentToteCart(product.id, toteCartStore.toteCart)}
                  onPress={() =>
                    panelStore.show(<FavoriteSizePanel key={product.id} favorite={product} />)
                  }
                />
              ),
          )}
        </View>
      ) : (
        <View style={styles.empty}>
          <AppImage
            source={require('@/assets/images/styling/no_favorites.svg')}
            style={styles.picture}
          />
          <Text style={styles.emptyTitle}>暂无收藏商品</Text>
          <Text style={styles.note}>收藏的商品会同步到愿望衣橱</Text>
        </View>
      )}
    </ScrollView>
  );
});

/**
 * Three tiles of 103, two gaps of 13 and two paddings of 19 make a row of 373 before scaling.
 */
const styles = StyleSheet.create({
  header: { minHeight: 50, alignItems: 'center', gap: 4 },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  note: { fontSize: fontSize.small, color: colors.textFaint },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(13), padding: scaleSize(19) },
  empty: { alignItems: 'center', gap: space.small, paddingTop: 120 },
  picture: { width: 126, height: 118, marginBottom: space.medium },
  emptyTitle: { fontSize: fontSize.large, color: colors.text },
});
