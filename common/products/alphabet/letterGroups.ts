import groupBy from 'lodash/groupBy';

export const LETTER_HEADER_HEIGHT = 60;

export interface AlphabetEntry {
  slug?: string | null;
  pinyin?: string | null;
}

export interface LetterGroup<Entry> {
  /** The letter. */
  key: string;
  data: Entry[];
}

const letterOf = ({ slug, pinyin }: AlphabetEntry) =>
  (slug || pinyin || '#').charAt(0).toUpperCase();

/** Digits come before Latin letters, other scripts after them. A group keeps the entries' order. */
export function groupByLetter<Entry extends AlphabetEntry>(entries: readonly Entry[]) {
  return Object.entries(groupBy(entries, letterOf))
    .map(([key, data]): LetterGroup<Entry> => ({ key, data }))
    .sort((one, other) => (one.key < other.key ? -1 : 1));
}

/** A section list counts three cells for each group: its letter, its one row, an empty footer. */
export const CELLS_PER_GROUP = 3;

/** Where each cell lies, so that a jump needs no row to have been drawn. */
export function layOutCells(
  groups: readonly LetterGroup<unknown>[],
  itemHeight: number,
  headerHeight: number,
) {
  let end = headerHeight;
  return groups
    .flatMap(({ data }) => [LETTER_HEADER_HEIGHT, data.length * itemHeight, 0])
    .map((length, index) => {
      end += length;
      return { index, length, offset: end - length };
    });
}
