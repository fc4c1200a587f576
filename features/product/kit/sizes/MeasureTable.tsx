/*
 * Lays out size measures as a table from a header and rows of cells that are already formatted.
 * The widest of them sets the number of columns, and every row is drawn to that number. One row
 * can be marked as recommended with a coloured ground and a narrow tag at its left edge, and a
 * cell whose range fits gets a dot under its text.
 */
import range from 'lodash/range';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { SizeCell } from './getSizeTable';

/** Of the dot under a range that holds her own measure. */
export const FIT_COLOR = '#f497a9';

interface Props {
  header: readonly { title: string; unit: string }[];
  rows: readonly (readonly SizeCell[])[];
  /** The position of the recommended row. */
  markedRow?: number;
  style?: StyleProp<ViewStyle>;
}

/** Measures under their titles and units. All rows share their columns, also the short ones. */
export function MeasureTable({ header, rows, markedRow, style }: Props) {
  // A header of 5 with rows of 5 and 6 cells gives 6 columns. The places that a row or the header
  // lacks are drawn blank but still take their share of the width, which keeps the columns
  // aligned. Without rows the header alone decides.
  const columns = range(Math.max(header.length, ...rows.map((row) => row.length)));
  // Rows are compared by index, so a `markedRow` that is undefined or -1 marks none.
  return (
    <View role="table" style={style}>
      <View role="row" style={[styles.row, styles.header]}>
        {columns.map((column) => (
          <View key={column} role="columnheader" style={styles.cell}>
            <Text style={styles.title}>{header[column]?.title}</Text>
            <Text style={styles.unit}>{header[column]?.unit}</Text>
          </View>
        ))}
      </View>
      {rows.map((cells, row) => (
        <View key={row} role="row" style={[styles.row, row === markedRow && styles.marked]}>
          {row === markedRow && (
            <View style={styles.marker}>
              <Text style={styles.markerText}>{'推\n荐'}</Text>
            </View>
          )}
          {columns.map((column) => (
            <Cell key={column} cell={cells[column]} isShifted={row === markedRow && column === 0} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * `cell` is undefined past the end of a short row, and the cell then stays blank. `isShifted` is
 * for the first cell of the marked row: the tag lies over the row and takes no room in it, so the
 * text moves right to keep clear of it.
 */
function Cell({ cell, isShifted }: { cell?: SizeCell; isShifted: boolean }) {
  return (
    <View role="cell" style={styles.cell}>
      <Text style={[styles.value, cell?.fits && styles.lowered, isShifted && styles.shifted]}>
        {cell?.text}
      </Text>
      {cell?.fits && <Text style={styles.dot}>•</Text>}
    </View>
  );
}

/**
 * The dot's line of 10 would push the text up by 5 in its centred cell. The top margin of 8 in
 * `lowered` makes up for it, leaving the text 1 above the middle, nearly level with cells that
 * have no dot.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.wash },
  header: { height: 48, backgroundColor: colors.wash },
  marked: {
    borderTopWidth: 1,
    borderTopColor: '#f6bfa9',
    borderBottomColor: '#f6bfa9',
    backgroundColor: '#fef4ee',
  },
  marker: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accent,
  },
  markerText: { fontSize: 9, lineHeight: 12, color: colors.white },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSize.small, lineHeight: 17, fontWeight: '700', color: colors.text },
  unit: { height: 13, fontSize: 10, lineHeight: 13, color: colors.textFaint },
  value: { fontSize: 11, lineHeight: 15, color: colors.textSoft, textAlign: 'center' },
  lowered: { marginTop: 8 },
  shifted: { marginLeft: 10 },
  dot: { fontSize: 14, lineHeight: 10, color: FIT_COLOR },
});
