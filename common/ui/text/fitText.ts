/** Pinyin, Zhuyin or strokes that a keyboard has yet to turn into a word, and what it puts between. */
const UNFINISHED = /^[a-z' \u2006ㄅ-ㄯ㇀-㇣]+$/i;

/** How many signs both texts begin with. */
export function countSameStart(one: string, other: string) {
  let count = 0;
  while (count < one.length && one[count] === other[count]) count++;
  return count;
}

/** How many signs both texts end with. */
export function countSameEnd(one: string, other: string) {
  let count = 0;
  while (count < one.length && one.at(-1 - count) === other.at(-1 - count)) count++;
  return count;
}

/**
 * What stays of a text that has grown too long: as much of the new part as there is room for, wherever
 * she has put it. `isUnfinished` when that part may still turn into something shorter.
 */
export function fitText(before: string, text: string, most: number) {
  if (text.length <= most) return { fitting: text, isUnfinished: false };

  const start = countSameStart(before, text);
  const end = countSameEnd(before.slice(start), text.slice(start));

  const added = text.slice(start, text.length - end);
  // Half a sign, such as of an emoji, is none.
  const taken = added.slice(0, Math.max(0, most - start - end)).replace(/[\uD800-\uDBFF]$/, '');
  return {
    fitting: text.slice(0, start) + taken + text.slice(text.length - end),
    isUnfinished: UNFINISHED.test(added),
  };
}
