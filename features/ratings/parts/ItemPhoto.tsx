/*
 * Shows an item's first catalogue photo at one of three named sizes, with the caller's children
 * inside it, and holds the layout that grids of tiles share.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { PicturedItem } from '../records';

/**
 * Tiles are scaled like the gap and padding of `tileGrid`, so a row keeps its proportions: 24 + 4
 * × 72 + 3 × 13 = 351 before scaling.
 */
const SIZES = {
  header: { width: 56, height: 81 },
  row: { width: 72, height: 104 },
  tile: { width: scaleSize(72), height: scaleSize(108) },
};

export function ItemPhoto({
  item,
  size,
  children,
}: PropsWithChildren<{ item: PicturedItem; size: keyof typeof SIZES }>) {
  // Any missing link leaves `uri` undefined, and the photo's background colour fills the place.
  const uri = item.product?.catalogue_photos?.[0]?.medium_url;
  return (
    <AppImage
      source={{ uri }}
      description={item.product?.title ?? undefined}
      style={[styles.photo, SIZES[size]]}
    >
      {children}
    </AppImage>
  );
}

/** Four tiles to a row. */
export const tileGrid = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: Math.floor(scaleSize(13)),
  paddingLeft: scaleSize(24),
} as const;

const styles = StyleSheet.create({
  photo: { borderRadius: radius.small, backgroundColor: colors.wash },
});
