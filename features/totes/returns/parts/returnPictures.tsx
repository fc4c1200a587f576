/*
 * Draws the pictures that the return screens share: the grid of pieces still to go back, a single
 * free-purchase photo and the rent banner. They take plain records as props and keep no state.
 * `pictureOf` picks the image for the first two, and the banner brings its own URL.
 */
import { StyleSheet, View } from 'react-native';
import { ToteSlotBadge } from '@/common/products/card/ToteSlotBadge';
import { radius } from '@/common/theme';
import { FreePurchaseTag } from '@/common/totes/FreeKindBadge';
import { isFreePurchase, isStillToReturn, pictureOf } from '@/common/totes/toteItems';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { returnLook } from './returnLook';

/** What of a tote has yet to go back, four to a row. */
export function ToteReturnProductGrid({ tote }: { tote: CurrentTote }) {
  // The slot badge appears from 2 slots on; a piece with one slot, or with an unknown number,
  // which counts as 0, has none.
  return (
    <View testID="return-products" style={styles.grid}>
      {tote.tote_products?.filter(isStillToReturn).map(({ id, product }) => (
        <AppImage
          key={id}
          source={pictureOf(product)}
          description={product?.title ?? undefined}
          style={[returnLook.photo, styles.cell]}
        >
          {isFreePurchase(product) && <FreePurchaseTag />}
          {(product?.tote_slot ?? 0) > 1 && (
            <ToteSlotBadge slotNum={product?.tote_slot} type={product?.type} style={styles.slots} />
          )}
        </AppImage>
      ))}
    </View>
  );
}

/**
 * Puts the tag on without checking, so the caller must pass a free purchase.
 */
export function FreePurchasePhoto({ product }: { product: Parameters<typeof pictureOf>[0] }) {
  return (
    <AppImage source={pictureOf(product)} style={returnLook.photo}>
      <FreePurchaseTag />
    </AppImage>
  );
}

/** Says that the rent of the free selection is waived. */
export function RentBanner(props: { banners: Maybe<readonly { image_url: Maybe<string> }[]> }) {
  // Only the first banner counts. A missing list, an empty one or a first entry without a URL all
  // render nothing.
  const uri = props.banners?.[0]?.image_url;
  return uri ? <AppImage source={{ uri }} style={styles.banner} /> : null;
}

/**
 * Four cells of 80 and three gaps of 7 take 341 scaled units, just under the banner's 343. A wider
 * cell or gap could push the fourth picture to the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(7) },
  cell: { width: scaleSize(80), height: scaleSize(120) },
  slots: { position: 'absolute', top: 3, right: 1 },
  banner: { width: scaleSize(343), height: scaleSize(68), borderRadius: radius.medium },
});
