/** Pinyin, Zhuyin or strokes that a keyboard has yet to turn into a word, and what it puts between. */
const UNFINISHED = /^[a-z' \u2006ㄅ-ㄯ㇀-㇣]+$/i;

/**
 * What stays of a text that has grown too long: as much of the new part as there is room for, wherever
 * she has put it. `isUnfinished` when that part may still turn into something shorter.
 */
export function fitText(before: string, text: string, most: number) {
  if (text.length <= most) return { fitting: text, isUnfinished: false };

  let start = 0;
  while (start < before.length && before[start] === text[start]) start++;
  let end = 0;
  while (end < before.length - start && before.at(-1 - end) === text.at(-1 - end)) end++;

  const added = text.slice(start, text.length - end);
  // Half a sign, such as of an emoji, is none.
  const taken = added.slice(0, Math.max(0, most - start - end)).replace(/[\uD800-\uDBFF]$/, '');
  return {
    fitting: text.slice(0, start) + taken + text.slice(text.length - end),
    isUnfinished: UNFINISHED.test(added),
  };
}
