/** What follows "下单衣箱", step by step. `useSubmission` shows the steps. */

import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';
import { getError, type OrderError } from '../order/orderErrors';

/**
 * Partial, so a cart may carry just the fields that matter. An absent one is undefined and counts
 * as unset in the tests below.
 */
export type RoadCart = Partial<
  Pick<
    ToteCart,
    | 'place_order_remind'
    | 'validate_result_v1'
    | 'nth_tote'
    | 'has_replaced_product'
    | 'display_free_service_banner'
    | 'premium_clothing_slot_count'
    | 'premium_accessory_slot_count'
  >
>;

/** The pictures of her plan's free selection. */
interface FreeServicePictures {
  free_service_type_config?: Maybe<{ popup_content?: Maybe<{ img_url?: Maybe<string> }> }>;
  invite_trial_free_service_banners?: Maybe<
    readonly { image_url?: Maybe<string>; extra?: Maybe<string> }[]
  >;
}

/**
 * The value of to decides which other fields a step carries. A firstToteNotice holds the step that
 * follows once she goes on.
 */
export type Step =
  | { to: 'stylistReminder' | 'tooFastReminder' | 'toast'; message: Maybe<string> }
  | { to: 'openServicePopup' | 'trialPopup'; picture: string }
  | { to: 'firstToteNotice'; next: Step }
  | { to: 'errorDialog'; error: OrderError }
  | { to: 'ToteLock' | 'ToteLockSlot' | 'IdentityAuthentication' | 'migration' | 'nowhere' };

/** At most one reminder, which goes on to `getValidationStep` when she lets it pass. */
export function getFirstStep(cart: RoadCart, pictures: Maybe<FreeServicePictures>): Step {
  // Without a reminder both are undefined, none of the tests below match, and the cart goes
  // straight to validation.
  const { type, message } = cart.place_order_remind ?? {};
  if (type === 'stylist_without_complete') return { to: 'stylistReminder', message };
  if (type === 'tote_used_too_fast') return { to: 'tooFastReminder', message };
  if (type === 'remind_open_free_service' && cart.display_free_service_banner) {
    const picture = pictures?.free_service_type_config?.popup_content?.img_url;
    // Without a picture there is no popup, and the cart goes on to validation.
    if (picture) return { to: 'openServicePopup', picture };
  }
  if (type === 'invite_trial_free_service') {
    // Compares the whole of extra, because the list can also hold
    // schedule_return_free_service_invite_trial.
    const picture = pictures?.invite_trial_free_service_banners?.find(
      ({ extra }) => extra === 'free_service_invite_trial',
    )?.image_url;
    if (picture) return { to: 'trialPopup', picture };
  }
  return getValidationStep(cart);
}

export function getValidationStep(cart: Maybe<RoadCart>): Step {
  if (cart?.validate_result_v1?.success) {
    // Counts of 0, null and undefined are falsy: one accessory slot gives ToteLockSlot, no slot of
    // either sort gives ToteLock.
    const hasBought = cart.premium_clothing_slot_count || cart.premium_accessory_slot_count;
    return { to: hasBought ? 'ToteLockSlot' : 'ToteLock' };
  }
  const { toastError, alertError } = getError(cart?.validate_result_v1?.errors);
  // A toast comes before alerts and the first-tote notice: need_payment with tote_cart_not_full on
  // a first tote gives just the toast.
  if (toastError[0]) return { to: 'toast', message: toastError[0].message };

  const next = getAlertStep(alertError[0]);
  // The notice goes before whatever follows, even nowhere. An absent has_replaced_product counts
  // as not replaced.
  const isUntouchedFirst = cart?.nth_tote === 1 && !cart.has_replaced_product;
  return isUntouchedFirst ? { to: 'firstToteNotice', next } : next;
}

function getAlertStep(error: OrderError | undefined): Step {
  // A missing result, or a failed one without errors, ends here.
  if (!error) return { to: 'nowhere' };
  const code = error.error_code;
  if (code === 'error_need_identity_authentication') return { to: 'IdentityAuthentication' };
  if (code === 'error_not_support_subscription_type') return { to: 'migration' };
  return { to: 'errorDialog', error };
}
