/*
 * Draws a box with a lid and a downward arrow on a grid of 20 by 20, shown at the given size.
 */
import { colors } from '@/common/theme';
import { LineDrawing } from '@/platform/views/LineDrawing';
import type { LineDrawingProps } from '@/platform/views/LineDrawing.types';

const BODY = 'M1 6v10.5A1.5 1.5 0 0 0 2.5 18h15a1.5 1.5 0 0 0 1.5-1.5V6';
const LID = 'M1 6l3-5h12l3 5zM10 1v5';
const ARROW = 'M10 9v5M7.5 11.5L10 14l2.5-2.5';

type Props = Partial<Pick<LineDrawingProps, 'size' | 'color' | 'lineWidth'>>;

export function ToteBoxIcon({ size = 20, color = colors.text, lineWidth = 1.5 }: Props) {
  // Each part starts with an absolute M, so joining them draws no line between them.
  const path = BODY + LID + ARROW;
  return <LineDrawing path={path} grid={20} size={size} color={color} lineWidth={lineWidth} />;
}
