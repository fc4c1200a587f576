/*
 * Shows a dialog in which tote items are picked to make room for one product. The panel's own
 * state is just the picks; the helpers in swapChoice derive the order of the tiles, the disabled
 * ones, the button title and the result of a tap. Confirming hands the picks to swapCurrentTote,
 * while AddSlotOffer takes the other way, adding the product with an extra slot.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { Text } from '@/common/ui/text/Text';
import type { CartItem, CartProduct, ProductSize } from '../CartProduct';
import { isChanging } from '../changeCart';
import { kindByType, SLOT_NAMES, slotsOf } from '../slotPools';
import { canSwapWithProductInToteCart, checkSwapThreshold } from '../ToteCartRules';
import { AddSlotOffer } from './AddSlotOffer';
import { PanelCloseButton } from './PanelCloseButton';
import { SwapCartItemCell } from './SwapCartItemCell';
import { getSwapButtonTitle, listSwapItems, toggleSwapItem } from './swapChoice';

interface Props {
  currentProduct: CartProduct;
  currentProductSize: ProductSize;
  toteProducts: readonly CartItem[];
  /**
   * Free slots count toward the need from the first pick on. With 1 free, a product of 2 slots is
   * covered by giving up a single one-slot item.
   */
  voidCount?: number;
  addProductToToteCartSlot(addSlot: boolean, size: ProductSize): void;
  /** Called only with a choice that makes room enough. */
  swapCurrentTote(chosen: readonly CartItem[], product: CartProduct, size: ProductSize): void;
  cancel(): void;
}

/** She chooses what to give up for a product that doesn't fit. Its opener sends the change. */
export const SwapInTotePanel = observer(function SwapInTotePanel({
  currentProduct: product,
  currentProductSize: size,
  toteProducts: items,
  voidCount = 0,
  addProductToToteCartSlot,
  swapCurrentTote,
  cancel,
}: Props) {
  // Picks are matched by identity, with includes here and lodash's difference in swapChoice, so
  // they hold only while toteProducts keeps the same item objects. Taps go through an updater, so
  // each of two quick taps builds on the choice before it.
  const [chosen, setChosen] = useState<readonly CartItem[]>([]);
  const swap = { product, items, voidCount };
  // Asked with the whole tote, before anything is given up, so the title stays the same while she
  // picks. Without an error_msg it falls back to the general wording.
  const capMessage = checkSwapThreshold(product, items) && product.category_rule?.error_msg;

  function confirm() {
    // The button opens at the first pick, even while its title still says 1/2, so the choice has
    // to be checked here. If the rule refuses it, nothing is sent and the panel stays open with
    // the picks kept.
    if (canSwapWithProductInToteCart([product], chosen, voidCount)) {
      swapCurrentTote(chosen, product, size);
    }
  }

  return (
    <View role="dialog" aria-label="替换服饰">
      <View style={styles.header}>
        {slotsOf(product) > 1 && (
          <Text style={styles.note}>
            *此商品需占用{product.tote_slot}个{SLOT_NAMES[kindByType(product)]}
          </Text>
        )}
        <Text style={styles.title}>
          {capMessage ? `${capMessage}，请选择替换` : '请选择服饰进行替换'}
        </Text>
        <PanelCloseButton onPress={cancel} />
      </View>
      <AddSlotOffer currentProduct={product} addSlot={() => addProductToToteCartSlot(true, size)} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {listSwapItems(swap, chosen).map(({ item, disabled }, place) => (
          <SwapCartItemCell
            key={place}
            item={item}
            disabled={disabled}
            isChosen={chosen.includes(item)}
            onPress={() => setChosen((before) => toggleSwapItem(swap, before, item))}
          />
        ))}
      </ScrollView>
      <PanelBottomButton
        buttonTitle={getSwapButtonTitle(swap, chosen)}
        disabled={chosen.length === 0}
        isBusy={isChanging(`size ${size.id}`)}
        didSelectedSize={confirm}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: 6, padding: space.medium, paddingTop: 18, paddingRight: 48 },
  note: { fontSize: fontSize.small, color: colors.accent },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  strip: { gap: space.small, paddingHorizontal: space.medium, paddingBottom: space.medium },
});
