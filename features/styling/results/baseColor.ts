import type { StylingProduct } from './resultPages';

/** Null unless it is "#" and six hex digits. */
export function getBaseColor({ product }: StylingProduct) {
  const color = product?.base_color;
  return color && /^#[\da-f]{6}$/i.test(color) ? color : null;
}

/** Stands in for a missing colour, under white marks. */
export const MIDDLE_GREY = '#8c8c8c';
