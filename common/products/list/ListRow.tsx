import { comparer } from 'mobx';
import { Fragment, memo, type ReactNode, startTransition, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ListCell, type SharedCellProps } from './ListCell';
import type { ListItem } from './ListItem';

export interface Row {
  /** The position of its first item in the list. */
  start: number;
  items: readonly ListItem[];
}

export function toRows(data: readonly ListItem[], columns: number): Row[] {
  return Array.from({ length: Math.ceil(data.length / columns) }, (_, number) => {
    const start = number * columns;
    return { start, items: data.slice(start, start + columns) };
  });
}

interface Props extends Row {
  cell: SharedCellProps;
  /** Only compared: a new value redraws the row. */
  extraData?: unknown;
  style?: StyleProp<ViewStyle>;
  renderStickyHeaders?(index: number): ReactNode;
}

/** As many as she may be looking at when a list is replaced. */
const NEAR_ROWS = 3;

/**
 * A new list mounts ten rows at once, which would hold up several frames. So its first row is drawn
 * at once, the near ones right after that frame, and all others in the pauses between frames.
 */
function useIsDue(row: number) {
  const [isDue, setIsDue] = useState(row === 0);
  useEffect(() => {
    const draw = () => setIsDue(true);
    if (row >= NEAR_ROWS) return startTransition(draw);
    const frame = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(frame);
  }, [row]);
  return isDue;
}

function ListRowView({ start, items, cell, style, renderStickyHeaders }: Props) {
  // A row that begins with a header's place takes that header's height.
  const isHeader = !items[0]?.__typename;
  const isDue = useIsDue(isHeader ? 0 : start / cell.numColumns);

  const renderCell = (item: ListItem, column: number) =>
    item.__typename ? (
      <ListCell key={column} {...cell} item={item} index={start + column} />
    ) : (
      <Fragment key={column}>{renderStickyHeaders?.(start + column)}</Fragment>
    );

  return (
    <View style={[styles.row, !isHeader && { height: cell.style.height }, style]}>
      {isDue && items.map(renderCell)}
    </View>
  );
}

/** The list redraws all its rows whenever one comes or goes, so an unchanged row must cost nothing. */
export const ListRow = memo(
  ListRowView,
  ({ items, cell, ...rest }, { items: nextItems, cell: nextCell, ...nextRest }) =>
    comparer.shallow(items, nextItems) &&
    comparer.shallow(cell, nextCell) &&
    comparer.shallow(rest, nextRest),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
