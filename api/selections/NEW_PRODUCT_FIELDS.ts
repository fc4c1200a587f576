/*
 * Extends the card's selection, so that a card can be drawn from these products too.
 */
import { PRODUCT_CARD_FIELDS } from './PRODUCT_CARD_FIELDS';

export const NEW_PRODUCT_FIELDS = `
  ${PRODUCT_CARD_FIELDS}
  activated_at
  season_sample
  state
` as const;
