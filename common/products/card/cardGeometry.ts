import { PixelRatio } from 'react-native';
import type { CellSize } from '../list/ListItem';

/** Around a card in its cell. */
export const GAP = { top: 11, outer: 16, inner: 5 } as const;
/** From a card's edge to its texts and labels. */
export const INSET = 12;

export const getCardWidth = (cell: CellSize) => cell.width - GAP.outer - GAP.inner;

export const portrait = (width: number): CellSize => ({ width, height: 1.5 * width });

export const getPhotoSize = (cell: CellSize) => portrait(getCardWidth(cell));

/** The width to ask the image service for. */
export const pixelWidth = ({ width }: CellSize) => PixelRatio.getPixelSizeForLayoutSize(width);
