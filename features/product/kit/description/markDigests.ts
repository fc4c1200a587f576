import type { ProductDetail } from '@/common/products/ProductDetail';

/** A flag, or any character with the tones, marks and joined parts that make an emoji one. */
const CHARACTER =
  /[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|.(?:\u{FE0F}|\u{20E3}|[\u{1F3FB}-\u{1F3FF}]|\u{200D}.)*/gsu;

const LATIN = /^[\w'’.&-]$/;
const CLOSING = /^[，。、；：！？）》」』”…]$/;

export interface Character {
  text: string;
  isMarked: boolean;
}

/** A line never begins with a comma, nor within a foreign name. */
const staysBy = (before: Character | undefined, text: string) =>
  !!before && (CLOSING.test(text) || (LATIN.test(text) && LATIN.test(before.text)));

/**
 * The description's lines, each in the groups between which it may wrap, character by character. A
 * digest that it doesn't hold marks nothing.
 */
export function markDigests(description: string, digests: ProductDetail['product_digests']) {
  const held = digests?.filter(({ text }) => text && description.includes(text)) ?? [];
  const lines: Character[][][] = [[]];

  for (const [position, text] of (description.match(CHARACTER) ?? []).entries()) {
    if (text.endsWith('\n')) {
      lines.push([]);
      continue;
    }
    const isMarked = held.some(
      ({ start, stop }) => position >= (start ?? 0) && position < (stop ?? 0),
    );
    const group = lines.at(-1)?.at(-1);
    if (staysBy(group?.at(-1), text)) group?.push({ text, isMarked });
    else lines.at(-1)?.push([{ text, isMarked }]);
  }
  return lines;
}
