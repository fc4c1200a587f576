/*
 * A whole fragment, to stand beside the operation. Its return is the shared selection plus the
 * free purchase's id.
 */
import { SCHEDULED_RETURN_FIELDS } from './SCHEDULED_RETURN_FIELDS';

export const TOTE_FREE_PURCHASE_FRAGMENT = `
  fragment ToteFreePurchaseFields on ToteFreePurchase {
    id
    state
    return_slot_count
    hint {
      state
      tote_page_return_remind {
        type
        message
      }
    }
    scheduled_return {
      ${SCHEDULED_RETURN_FIELDS}
      tote_free_purchase {
        id
      }
    }
  }
` as const;
