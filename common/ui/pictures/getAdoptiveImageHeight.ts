import { DESIGN_WIDTH } from '../scaleSize';

/** How high a picture of this shape is at the target width; 0 when its shape isn't known. */
export function getAdoptiveImageHeight(
  width: number | null | undefined,
  height: number | null | undefined,
  targetWidth = DESIGN_WIDTH,
): number {
  return width && height ? (height * targetWidth) / width : 0;
}
