/*
 * Draws one path with `react-native-svg`, scaled by the view box: with a `grid` of 24 and a `size`
 * of 48, a `lineWidth` of 2 comes out 4 points wide.
 */
import Svg, { Path } from 'react-native-svg';
import type { LineDrawingProps } from './LineDrawing.types';

export function LineDrawing({ path, grid, size, color, lineWidth }: LineDrawingProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${grid} ${grid}`}>
      <Path
        d={path}
        fill="none"
        stroke={color}
        strokeWidth={lineWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
