import type { ProductSize } from '@/common/products/ProductDetail';
import { l10nForSizeUI } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';
import { COUNT_BUST_SIZE } from '@/stores/style/COUNT_BUST_SIZE';

/** A column shows only where it has values. */
export type MeasuredSize = Partial<ProductSize>;

/** All in centimetres, whatever their names say. */
export interface BodyMeasures {
  bust_size_number?: Maybe<number>;
  bra_size?: Maybe<number>;
  cup_size?: Maybe<string>;
  waist_size?: Maybe<number>;
  hip_size_inches?: Maybe<number>;
}

export interface SizeCell {
  text: string;
  /** Her own measure lies within the range that the cell shows. */
  fits?: boolean;
}

interface Column {
  /** A size has a value in the column when this field is set. */
  field: keyof MeasuredSize;
  title: string;
  cellOf(size: MeasuredSize, body: BodyMeasures): SizeCell;
}

type Amount = Maybe<number | string>;

const toWhole = (amount: Amount) => Number.parseInt(String(amount), 10);

function rangeCell(from: Amount, to: Amount, own: Amount): SizeCell {
  const [min, max, value] = [toWhole(from), toWhole(to), toWhole(own)];
  return {
    text: [min, max].filter(Number.isFinite).join('-') || '-',
    fits: min <= value && value <= max,
  };
}

const plain = (field: Column['field'], title: string): Column => ({
  field,
  title,
  cellOf: (size) => ({ text: String(size[field]) }),
});

const COLUMNS: readonly Column[] = [
  {
    field: 'size_abbreviation',
    title: '尺码',
    cellOf: (size) => ({ text: l10nForSizeUI(size.size_abbreviation) }),
  },
  plain('shoulder', '肩宽'),
  {
    field: 'bust',
    title: '胸围',
    cellOf: (size, { bust_size_number, bra_size, cup_size }) =>
      rangeCell(
        size.bust_min_tolerance,
        size.bust_max_tolerance,
        bust_size_number || COUNT_BUST_SIZE(bra_size, cup_size),
      ),
  },
  {
    field: 'waist',
    title: '腰围',
    cellOf: (size, body) =>
      rangeCell(size.waist_min_tolerance, size.waist_max_tolerance, body.waist_size),
  },
  {
    field: 'hip',
    title: '臀围',
    cellOf: (size, body) =>
      rangeCell(size.hips_min_tolerance, size.hips_max_tolerance, body.hip_size_inches),
  },
  plain('inseam', '内腿长'),
  plain('front_length', '前衣长'),
  plain('back_length', '后衣长'),
];

const EMPTY: SizeCell = { text: '' };

/** The first size decides the header. What only a later one has follows after the titled columns. */
export function getSizeTable(sizes: readonly MeasuredSize[], body: BodyMeasures) {
  const titled = COLUMNS.filter(({ field }) => sizes[0]?.[field]);
  const untitled = COLUMNS.filter((column) => !titled.includes(column));

  return {
    header: titled.map(({ field, title }) => ({
      title,
      unit: field === 'size_abbreviation' ? ' ' : 'cm',
    })),
    rows: sizes.map((size) =>
      [...titled, ...untitled.filter(({ field }) => size[field])].map(({ field, cellOf }) =>
        size[field] ? cellOf(size, body) : EMPTY,
      ),
    ),
  };
}
