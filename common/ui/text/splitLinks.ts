interface TextPiece {
  text: string;
  /** Where it starts in the whole text. */
  at: number;
  link?: 'phone' | 'agreement';
}

const AGREEMENT = '《用户服务协议》';

const PHONE_NUMBERS = [
  // Mobile
  /(?:\+86[- ]?|\b)1[3-9]\d[- ]?\d{4}[- ]?\d{4}\b/,
  // Free of charge: ten digits, grouped in any way
  /\b[48]00(?:[- ]?\d){7}\b/,
  // Landline with its area code
  /\b0[1-9]\d{1,2}[- ]?\d{3,4}[- ]?\d{4}\b/,
  // A carrier's hotline
  /\b95\d{3,4}\b/,
];

const LINK = new RegExp([AGREEMENT, ...PHONE_NUMBERS.map(({ source }) => source)].join('|'), 'g');

/** Cuts a text around its links. Digits inside a longer code, such as a tracking number, are none. */
export function splitLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let at = 0;
  for (const { 0: found, index } of text.matchAll(LINK)) {
    pieces.push({ text: text.slice(at, index), at });
    pieces.push({ text: found, at: index, link: found === AGREEMENT ? 'agreement' : 'phone' });
    at = index + found.length;
  }
  pieces.push({ text: text.slice(at), at });
  return pieces.filter((piece) => piece.text);
}
