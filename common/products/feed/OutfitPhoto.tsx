/*
 * Picks what a customer photo can be drawn from, and draws the picture at the size that
 * getPhotoSize gives for the cell. Callers run getOutfit first and show an empty cell when it
 * returns undefined.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { getPhotoSize, pixelWidth } from '../card/cardGeometry';
import type { CellSize, CustomerPhotoEntry } from '../list/ListItem';

/** A customer photo's first picture and first product; nothing if it lacks either. */
export function getOutfit({ photos, products }: CustomerPhotoEntry) {
  // Either list may be missing or empty. A first entry without a product isn't made up for by the
  // second.
  const [photo, product] = [photos?.[0], products?.[0]?.product];
  return photo && product ? { uri: photo.mobile_url, product } : undefined;
}

interface Props {
  uri?: string | null;
  cell: CellSize;
  /** Labels over the photo. */
  children: ReactNode;
}

export function OutfitPhoto({ uri, cell, children }: Props) {
  const size = getPhotoSize(cell);
  return (
    <AppImage source={{ uri }} qWidth={pixelWidth(size)} style={[styles.photo, size]}>
      {children}
    </AppImage>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: colors.wash },
});
