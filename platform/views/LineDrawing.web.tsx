import type { LineDrawingProps } from './LineDrawing.types';

/** The browser's own element: the phones' drawing package would slow the start. */
export function LineDrawing({ path, grid, size, color, lineWidth }: LineDrawingProps) {
  return (
    <svg aria-hidden="true" width={size} height={size} viewBox={`0 0 ${grid} ${grid}`} style={box}>
      <path
        d={path}
        fill="none"
        stroke={color}
        strokeWidth={lineWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
}

// Like a view, which neither shrinks nor is painted below its earlier siblings.
const box = { flexShrink: 0, position: 'relative' } as const;
