export interface Series {
  data: readonly (number | null)[];
  color: string;
}

export interface ChartPoint {
  /** From the plot's left edge. */
  gap: number;
  /** From the plot's bottom. */
  ratioY: number;
  /** The value. */
  y: number;
}

/** Above the highest point, for its label. */
const HEADROOM = 25;

const isNumber = (value: unknown): value is number => typeof value === 'number';

/** The points of each series, all on one scale. A series with a hole has none. */
export function getChartPoints(series: readonly Series[], height: number, gap: number) {
  const values = series.flatMap(({ data }) => data.filter(isNumber));
  const lowest = Math.min(...values);
  const range = (Math.max(...values) || 1) - lowest;

  const toPoint = (y: number, index: number): ChartPoint => ({
    gap: index * gap,
    ratioY: range && ((y - lowest) / range) * (height - HEADROOM),
    y,
  });
  return series.map(({ data }) => (data.every(isNumber) ? data.map(toPoint) : []));
}
