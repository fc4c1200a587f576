/** One stroked path with round ends, in a square. It is a decoration: screen readers skip it. */
export interface LineDrawingProps {
  path: string;
  /** The side of the square in the path's own units. */
  grid: number;
  /** The side of the square in points. */
  size: number;
  color: string;
  /** In the path's own units. */
  lineWidth: number;
}
