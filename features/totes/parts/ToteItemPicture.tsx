/*
 * Draws a tote item's picture and lays its marks over it: a slot badge, the caller's children, the
 * free-purchase tag and a stamp. The item's product and state decide which marks show and whether
 * a press leads anywhere. The caller gives the size and says what the press does.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ToteSlotBadge } from '@/common/products/card/ToteSlotBadge';
import { colors, radius } from '@/common/theme';
import { FreePurchaseTag } from '@/common/totes/FreeKindBadge';
import { isFreePurchase, isStillToReturn, pictureOf } from '@/common/totes/toteItems';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Member } from '@/stores/records';

type Product = Member<Member<CurrentTote, 'tote_products'>, 'product'>;

interface Props {
  /**
   * The product may be null or only partly known, so each read of it below has a fallback.
   */
  item: { transition_state: string | null; product: Partial<Product> | null };
  /** Stands on a veil over the picture. */
  stamp?: string | null;
  onPress(): void;
  /** Gives the size. */
  style: StyleProp<ViewStyle>;
  /**
   * Drawn over the picture, but under the free-purchase tag and the veil.
   */
  children?: ReactNode;
}

/** A tote item's picture with its marks. A free-purchase item has no page once it is settled. */
export function ToteItemPicture({ item, stamp, onPress, style, children }: Props) {
  const { product } = item;
  const isFree = isFreePurchase(product);
  // An ordinary product can always be opened, a free-purchase one only while it is still to be
  // returned. Without a product there is nothing to open, and the press gets null.
  const hasPage = product && (!isFree || isStillToReturn(item));
  // The order is the stacking order: the veil comes last and so covers the other marks. A slot
  // count of 2 gets a badge; 1, 0 or null gets none.
  return (
    <Touchable aria-label={product?.title ?? '商品'} onPress={hasPage ? onPress : null}>
      <AppImage source={pictureOf(product)} style={[styles.picture, style]}>
        {(product?.tote_slot ?? 0) > 1 && (
          <ToteSlotBadge slotNum={product?.tote_slot} type={product?.type} style={styles.slots} />
        )}
        {children}
        {isFree && <FreePurchaseTag />}
        {!!stamp && (
          <View style={[StyleSheet.absoluteFill, styles.veil]}>
            <Text style={styles.stamp}>{stamp}</Text>
          </View>
        )}
      </AppImage>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: colors.wash },
  slots: { position: 'absolute', top: 3, right: 1 },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  stamp: {
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: 'rgba(36, 36, 36, 0.75)',
  },
});
