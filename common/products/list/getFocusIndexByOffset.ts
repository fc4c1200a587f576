export interface GridGeometry {
  /** The offset at which the first row starts. */
  headerLength: number;
  /** The height of a row. */
  averageCellLength: number;
  /** The items in a row. */
  rowLength: number;
}

/** The item she is taken to look at: the left one of a row, then the right, as the row rises. */
export function getFocusIndexByOffset(offset: number, geometry?: GridGeometry): number | undefined {
  if (!geometry) return undefined;
  const { headerLength, averageCellLength, rowLength } = geometry;
  const distance = offset - headerLength;
  const rows = Math.trunc(distance / averageCellLength);
  const share = (distance - rows * averageCellLength) / averageCellLength;

  if (share > 0.99) return undefined;
  if (share > 0.6) return (rows + 1) * rowLength + 1;
  if (share > 0.15) return (rows + 1) * rowLength;
  if (share === 0.15) return rows * rowLength;
  if (share < -0.15 && rows === 0) return 0;
  return rows * rowLength + 1;
}

export const getFocusItemIndex = getFocusIndexByOffset;
