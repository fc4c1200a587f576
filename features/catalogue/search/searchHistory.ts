const MOST_ENTRIES = 20;

/** Puts the keyword first, also when it was there before. The oldest entries make room. */
export const withKeyword = (history: readonly string[], keyword: string) =>
  [keyword, ...history.filter((entry) => entry !== keyword)].slice(0, MOST_ENTRIES);
