/*
 * Draws the small photo of a product line and lets the caller lay children over it or change its
 * style.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { Maybe } from '@/stores/records';

export interface Pictured {
  catalogue_photos?: Maybe<readonly Maybe<{ medium_url?: Maybe<string> }>[]>;
}

type Props = PropsWithChildren<{ product: Maybe<Pictured>; style?: StyleProp<ViewStyle> }>;

/** A product's first photo, as carts and orders show it. */
export function LinePhoto({ product, style, children }: Props) {
  // A missing product, an empty list and a photo that is null all end as an undefined `uri`,
  // without an error.
  const uri = product?.catalogue_photos?.[0]?.medium_url;
  // The caller's `style` comes last, so it wins over the 64 by 96 default.
  return (
    <AppImage source={{ uri }} qWidth={240} description="" style={[styles.photo, style]}>
      {children}
    </AppImage>
  );
}

const styles = StyleSheet.create({
  photo: { width: 64, height: 96, borderRadius: radius.medium, backgroundColor: colors.wash },
});
