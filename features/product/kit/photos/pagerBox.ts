import { pixelWidth } from '@/common/products/card/cardGeometry';
import { scaleSize } from '@/common/ui/scaleSize';

/** One page of a product's photos. */
export const PAGER_BOX = { width: scaleSize(375), height: scaleSize(480, { max: 600 }) };

/** The picture in a page of this height. */
export const getPictureBox = (height: number) => ({ width: (height * 2) / 3, height });

/** Asked for in this width, a photo that the pager has shown is there at once. */
export const getPagerPixelWidth = () => pixelWidth(getPictureBox(PAGER_BOX.height));
