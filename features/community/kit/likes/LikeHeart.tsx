/*
 * Draws a square heart of the given size, filled for a like and outlined for false, null or
 * undefined alike.
 */
import { AppImage } from '@/common/ui/pictures/AppImage';

const FILLED: number = require('@/assets/images/community/heart_filled.svg');
const OUTLINE: number = require('@/assets/images/community/heart_outline.svg');

export function LikeHeart({ isLiked, size }: { isLiked?: boolean | null; size: number }) {
  return (
    <AppImage
      source={isLiked ? FILLED : OUTLINE}
      description=""
      style={{ width: size, height: size }}
    />
  );
}
