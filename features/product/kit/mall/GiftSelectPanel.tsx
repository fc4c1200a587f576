/*
 * Lets her pick a colour and a size of a gift and confirm them. The choice lives in local state,
 * starting from what `mallStore` holds for this gift, and is written back when she confirms;
 * closing the panel leaves the store as it was. After confirming, the panel hides and the optional
 * `action` moves on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius, space } from '@/common/theme';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { ConfirmSizeSection } from '@/features/tote-cart/kit/panels/ConfirmSizeSection';
import { ProductPanelHeader } from '@/features/tote-cart/kit/panels/ProductPanelHeader';
import { rootStores } from '@/stores';
import type { GiftProduct, GiftSize } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';
import { showCataloguePhoto } from '../photos/showProductPhotos';
import { findSameSize, getColorName, getGift, type Incentives } from './giftRules';

interface Props {
  incentives: Maybe<Incentives>;
  /** What follows her choice. It needs `navigation`. */
  action?: 'goBack' | 'checkOrder';
  navigation?: Pick<AppNavigation, 'goBack' | 'navigate'>;
  /** With it her choice also makes this the gift of her order. */
  selectedGiftId?: Maybe<string>;
  giftPlanId?: Maybe<string | number>;
}

/** For the bottom panel: the colour and size of a gift, which go into `mallStore`. */
export function GiftSelectPanel({ incentives, action, navigation, ...ids }: Props) {
  const { mallStore, panelStore } = rootStores;
  // `getGift` gives an empty object where there is no gift. The list of colours is then empty, no
  // product is chosen and `confirm` does nothing.
  const gift = getGift(incentives);
  const products = gift.products ?? [];
  // One flat map in the store holds the choices for all gifts, the product and the size under
  // neighbouring keys: a gift with the id 7 uses "7" and "7_size".
  const [productKey, sizeKey] = [`${gift.id}`, `${gift.id}_size`];

  // Runs on the first render alone, so a later change in the store doesn't overwrite what she is
  // choosing. Without a stored choice the first colour is preselected, but no size.
  const [{ product, size }, setChoice] = useState(() => {
    const stored = mallStore.selectedGiftProducts;
    if (!stored?.[productKey]) return { product: products[0] };
    return {
      product: stored[productKey] as GiftProduct,
      size: stored[sizeKey] as GiftSize | undefined,
    };
  });

  function showPhotos() {
    // Colours without photos are left out before the index is taken, and each remaining one gives
    // just its first photo, so index and photos stay in step. If A has no photo and C of A, B, C
    // is chosen, the viewer gets the photos of B and C and opens at 1. If the chosen colour has
    // none, the index is -1 and nothing opens.
    const pictured = products.filter(({ catalogue_photos }) => catalogue_photos?.length);
    const index = pictured.findIndex(({ id }) => id === product?.id);
    const catalogue_photos = pictured.flatMap((each) => each.catalogue_photos?.[0] ?? []);
    if (index >= 0) showCataloguePhoto({ catalogue_photos }, index);
  }

  function confirm() {
    // The button still takes taps while the panel slides away.
    if (!product || !size || panelStore.panel?.isClosing) return;
    // The map is replaced as a whole, so the choices for other gifts must be copied into the new
    // one or they would be lost.
    const others = mallStore.selectedGiftProducts;
    mallStore.updateSelectedGiftProducts({ ...others, [productKey]: product, [sizeKey]: size });
    if (ids.selectedGiftId) mallStore.updateSelectedGiftId(ids.selectedGiftId, ids.giftPlanId);
    panelStore.hide();
    // The stores are written before she leaves, so that the next screen finds her choice. Without
    // `navigation` the action is silently skipped.
    if (action === 'goBack') navigation?.goBack();
    if (action === 'checkOrder') {
      navigation?.navigate('MallShoppingCartCheckOrder', { isFromMallCart: true });
    }
  }

  // Another colour keeps her size if it has one of the same abbreviation. Otherwise the size
  // becomes undefined, which disables the button until she picks again.
  return (
    <View role="dialog" aria-label="选择赠品">
      <ProductPanelHeader
        product={product}
        cancel={() => panelStore.hide()}
        onPhotoPress={showPhotos}
      />
      <Text style={styles.title}>颜色类型</Text>
      <View role="radiogroup" style={styles.chips}>
        {products.map((color, place) => {
          // Compared by id, because a product restored from the store need not be the same object
          // as the one in `incentives`.
          const isChosen = color.id === product?.id;
          return (
            <Touchable
              key={place}
              role="radio"
              aria-checked={isChosen}
              style={[styles.chip, isChosen && styles.chosen]}
              onPress={() => setChoice({ product: color, size: findSameSize(color, size) })}
            >
              <Text style={[styles.label, isChosen && styles.chosenLabel]}>
                {getColorName(color)}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <ConfirmSizeSection
        data={product?.product_sizes}
        selectedSize={size}
        didSelectedItem={(tapped) => product && setChoice({ product, size: tapped })}
      />
      <PanelBottomButton buttonTitle="确认" disabled={!size?.swappable} didSelectedSize={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginHorizontal: space.medium,
    marginTop: 4,
    fontSize: fontSize.body,
    fontWeight: '700',
    color: colors.text,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, margin: space.medium, marginTop: 12 },
  chip: {
    height: 34,
    paddingHorizontal: space.medium,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#d8d8d8',
    borderRadius: radius.small,
  },
  chosen: { borderColor: colors.text, backgroundColor: colors.text },
  label: { fontSize: 13, color: colors.text },
  chosenLabel: { color: colors.white },
});
