/*
 * Draws an item's picture at the given size, with the free purchase tag and any children laid
 * inside it. The wash colour fills the same box, so it shows wherever the picture doesn't cover
 * it.
 */
import type { PropsWithChildren } from 'react';
import { colors } from '@/common/theme';
import { FreePurchaseTag } from '@/common/totes/FreeKindBadge';
import { AppImage, type PictureSource } from '@/common/ui/pictures/AppImage';

type Props = PropsWithChildren<{
  source: PictureSource;
  width: number;
  height: number;
  /** It came as a free purchase. */
  isTagged?: boolean;
}>;

export function ItemPhoto({ source, width, height, isTagged, children }: Props) {
  return (
    <AppImage
      source={source}
      resizeMode="cover"
      style={{ width, height, backgroundColor: colors.wash }}
    >
      {isTagged && <FreePurchaseTag />}
      {children}
    </AppImage>
  );
}
