/*
 * Draws one garment as a tile with photo and price that she can tick for purchase. The tile
 * doesn't remember the choice: a tap hands the item to its owner, which must pass isSelected back
 * changed.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { isFreePurchase, pictureOf } from '@/common/totes/toteItems';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { ItemPhoto } from '../checkout/ItemPhoto';
import type { KeptItem } from './KeptItem';

interface Props {
  product: KeptItem;
  isSelected: boolean;
  /**
   * Blocks the tap and also hides the mark, so a tile that can't be chosen doesn't look as if it
   * could.
   */
  disableSelect?: boolean;
  /**
   * Called on every tap, to choose and to undo alike, with the whole item and not just its
   * product.
   */
  setSelectProduct(product: KeptItem): void;
}

export function ToteItemTile({
  product: item,
  isSelected,
  disableSelect,
  setSelectProduct,
}: Props) {
  const { product, transition_info } = item;
  // Used twice, so that a screen reader tells the same price as the tile shows.
  const price = priceText(transition_info?.modified_price);
  return (
    <Touchable
      role="checkbox"
      aria-label={product?.title ?? undefined}
      aria-valuetext={price}
      aria-checked={isSelected}
      disabled={disableSelect}
      onPress={() => setSelectProduct(item)}
    >
      <ItemPhoto
        source={pictureOf(product)}
        width={72}
        height={106}
        isTagged={isFreePurchase(product)}
      >
        {!disableSelect && <ChoiceMark isChosen={isSelected} style={styles.mark} />}
      </ItemPhoto>
      <Text style={styles.price}>{price}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: 4, right: 4 },
  price: { marginTop: 6, fontSize: 13, color: colors.text, textAlign: 'center' },
});
