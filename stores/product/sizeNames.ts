import type { Maybe } from '../records';

interface ChartSize {
  size: string;
  /** The size system, such as "欧码". */
  type: string | null;
}

type Row = [code: string, ChartSize];

/** The codes are the sizes in lower case, behind the prefix. */
const series = (prefix: string, type: string | null, sizes: string): Row[] =>
  sizes.split(' ').map((size) => [prefix + size.toLowerCase(), { size, type }]);

const SIZES = new Map<string, ChartSize>([
  ['x-small', { size: 'XS', type: null }],
  ['small', { size: 'S', type: null }],
  ['medium', { size: 'M', type: null }],
  ['large', { size: 'L', type: null }],
  ['x-large', { size: 'XL', type: null }],
  ['xx-large', { size: 'XXL', type: null }],
  ['os', { size: '均码', type: null }],
  ...series('', '美码', '0 2 4 6 8 10 12 14 16'),
  ...series('', null, '24 25 26 27 28 29 30 31 32'),
  ...series('cn-', null, '150 155 160 165 170 175'),
  ...series('eu-', '欧码', '32 34 36 38 40 42 44 46'),
  ...series('uk-', '英码', '6 8 10 12 14 16 18 20'),
  ...series('us-', '美码', 'XXS XS S M L XL XXL'),
]);

/** The server's size code as size and system. An unknown code is its own size. */
export function l10nChartSize(code: Maybe<string>): ChartSize | null {
  if (!code) return null;
  return SIZES.get(code.toLowerCase()) ?? { size: code, type: null };
}

/** "uk-8" reads 英码8, "medium" M. */
export function l10nForSize(code: Maybe<string>): string {
  return writeSize(code, '');
}

/** The size as a noun for sentences: M码, 均码. */
export function getDisplaySizeName(code: Maybe<string>): string {
  const name = l10nForSize(code);
  return name.endsWith('码') ? name : `${name}码`;
}

/** System above size, for the narrow column of the size chart, which has no label for "us-xxs". */
export function l10nForSizeUI(code: Maybe<string>): string {
  return code?.toLowerCase() === 'us-xxs' ? code : writeSize(code, '\n');
}

function writeSize(code: Maybe<string>, separator: string): string {
  const { type, size = '' } = l10nChartSize(code) ?? {};
  return type ? type + separator + size : size;
}
