/**
 * Names the font stacks and estimates the width of text without measuring any glyphs.
 */
export const SERIF = "'Noto Serif CJK SC', 'Songti SC', serif";
export const SANS = "'Noto Sans CJK SC', 'PingFang SC', sans-serif";

/** Roughly, in font sizes. */
export const textWidth = (text: string) =>
  [...text].reduce(
    (sum, sign) => sum + (sign > '\u2e7f' ? 1 : /[A-Z]/.test(sign) ? 0.74 : 0.56),
    0,
  );
