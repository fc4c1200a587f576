/*
 * Runs a table of carts through getFirstStep and compares the step that comes out with a short
 * phrase. The builders passing, reminding and failing each make part of a cart, and the cases
 * merge the parts by spreading. The function tell turns the resulting step into the phrase. The
 * last two cases take away the pictures and expect the popup to be skipped.
 */
import { getFirstStep, type RoadCart, type Step } from './submissionRoad';

/**
 * The banner for a return stands first, so a lookup that took the first one would give return
 * where trial is expected.
 */
const PICTURES = {
  free_service_type_config: { popup_content: { img_url: 'open' } },
  invite_trial_free_service_banners: [
    { extra: 'schedule_return_free_service_invite_trial', image_url: 'return' },
    { extra: 'free_service_invite_trial', image_url: 'trial' },
  ],
};

const passing = { validate_result_v1: { success: true, errors: [] } };
const first = { nth_tote: 1 };
const reminding = (type: string) => ({ ...passing, place_order_remind: { type, message: type } });
/**
 * Called without codes it gives a failed result with an empty error list, which is the case that
 * ends nowhere.
 */
const failing = (...codes: string[]) => ({
  validate_result_v1: {
    success: false,
    errors: codes.map((code) => ({ error_code: `error_${code}`, message: code })),
  },
});

function tell(step: Step): string {
  // A notice wraps another step, so tell calls itself: a notice around the need_payment dialog
  // reads "notice, then dialog need_payment".
  if ('next' in step) return `notice, then ${tell(step.next)}`;
  if ('error' in step) return `dialog ${step.error.message}`;
  if ('picture' in step) return `${step.to} ${step.picture}`;
  return step.to === 'toast' ? `toast ${step.message}` : step.to;
}

// biome-ignore format: one line a case
test.each<[string, RoadCart]>([
  ['ToteLock', { ...passing, ...first }],
  ['ToteLockSlot', { ...passing, premium_accessory_slot_count: 1 }],
  ['stylistReminder', { ...reminding('stylist_without_complete'), ...failing('need_payment') }],
  ['tooFastReminder', reminding('tote_used_too_fast')],
  ['openServicePopup open', { ...reminding('remind_open_free_service'), display_free_service_banner: true }],
  ['ToteLock', reminding('remind_open_free_service')],
  ['trialPopup trial', reminding('invite_trial_free_service')],
  ['dialog need_payment', { ...reminding('unknown'), ...failing('scheduled_pickup', 'need_payment') }],
  ['toast tote_cart_not_full', { ...failing('need_payment', 'tote_cart_not_full'), ...first }],
  ['toast subscription_on_hold', failing('subscription_on_hold')],
  ['toast need_payment', failing('need_payment', 'need_payment')],
  ['IdentityAuthentication', failing('not_support_subscription_type', 'need_identity_authentication')],
  ['migration', failing('not_support_subscription_type')],
  ['notice, then dialog need_payment', { ...failing('need_payment'), ...first }],
  ['dialog need_payment', { ...failing('need_payment'), ...first, has_replaced_product: true }],
  ['notice, then nowhere', { ...failing(), ...first }],
  ['nowhere', { validate_result_v1: null }],
])('the road leads to %s (case %#)', (expected, cart) => {
  expect(tell(getFirstStep(cart, PICTURES))).toBe(expected);
});

test.each(['remind_open_free_service', 'invite_trial_free_service'])(
  'without its picture, %s is passed over',
  (type) => {
    // The flag is on, so the missing pictures alone make remind_open_free_service fall through to
    // ToteLock.
    const cart = { ...reminding(type), display_free_service_banner: true };
    expect(getFirstStep(cart, null)).toEqual({ to: 'ToteLock' });
  },
);
