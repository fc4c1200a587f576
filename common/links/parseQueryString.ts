/** A key without "=" has no value. */
export type Query = Record<string, string | undefined>;

function readPair(pair: string) {
  const [key = '', value] = pair.split('=');
  // An embedded link keeps its own "=" and "?".
  return [key, pair.includes('url=') ? pair.split('url=')[1] : value] as const;
}

/** The parameters after the first "?", or of the whole text when it has none. Nothing is decoded. */
export function parseQueryString(text: string): Query {
  const pairs = text.slice(text.indexOf('?') + 1).split('&');
  return Object.fromEntries(pairs.filter(Boolean).map(readPair));
}
