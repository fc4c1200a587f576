import type { ShownProduct } from '../ShownProduct';

/** A flag, or any character with the tones, marks and joined parts that make an emoji one. */
const CHARACTER =
  /[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|.(?:\u{FE0F}|\u{20E3}|[\u{1F3FB}-\u{1F3FF}]|\u{200D}.)*/gsu;

interface Character {
  text: string;
  isMarked: boolean;
}

/** The description's lines, character by character. A digest that it doesn't hold marks nothing. */
export function markDigests(description: string, digests: ShownProduct['product_digests']) {
  const held = digests?.filter(({ text }) => text && description.includes(text)) ?? [];
  const lines: Character[][] = [[]];

  description.match(CHARACTER)?.forEach((text, position) => {
    const isMarked = held.some(
      ({ start, stop }) => position >= (start ?? 0) && position < (stop ?? 0),
    );
    if (text.endsWith('\n')) lines.push([]);
    else lines.at(-1)?.push({ text, isMarked });
  });
  return lines;
}
