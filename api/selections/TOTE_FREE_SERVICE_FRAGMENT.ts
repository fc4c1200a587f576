/*
 * The counterpart of ToteFreePurchaseFields for a free service: a whole fragment around the same
 * return selection, which here leads back to `tote_free_service`. It also asks for the service's
 * type and two lists of banners, alike in their fields.
 */
import { SCHEDULED_RETURN_FIELDS } from './SCHEDULED_RETURN_FIELDS';

export const TOTE_FREE_SERVICE_FRAGMENT = `
  fragment ToteFreeServiceFields on ToteFreeService {
    id
    return_slot_count
    hint {
      state
      tote_page_return_remind {
        message
        type
      }
    }
    exempt_rent_tote_free_service_banners {
      id
      title
      image_url
      link
    }
    exempt_rent_scheduled_return_banners {
      id
      title
      image_url
      link
    }
    free_service_type {
      id
      name
      clothing_count
    }
    state
    purchase_slots
    scheduled_return {
      ${SCHEDULED_RETURN_FIELDS}
      tote_free_service {
        id
      }
    }
  }
` as const;
