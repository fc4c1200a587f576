import type { Design } from '../Design';
import type { Bodice } from './drawBodice';
import type { Skirt } from './drawSkirt';
import type { Trousers } from './drawTrousers';

/** What a piece is made of, and where the shop files it. */
export interface Cut extends Pick<Design, 'slotId' | 'styleSlotIds' | 'temperatures'> {
  bodice?: Bodice;
  skirt?: Skirt;
  trousers?: Trousers;
  /** Worn over a top. */
  outer?: boolean;
  /** The bodice is of pale cloth, and only the skirt of the piece's own. */
  paleBodice?: boolean;
}
