/*
 * Builds the poster's link from the customer in the store, adding her referral code when she has
 * permission and her address yields one.
 */
import { getReferralCode } from '@/common/share/getReferralCode';
import { hasPermission } from '@/common/share/hasPermission';
import { REFERRAL } from '@/common/share/REFERRAL';
import { rootStores } from '@/stores';

/** What the QR code on her posters holds. */
export function getPosterLink() {
  const code = hasPermission() && getReferralCode(rootStores.currentCustomerStore.referralUrl);
  // The code brings its own "&", because the campaign parameters follow it directly.
  return REFERRAL.getPosterUrl(code ? `referral_code=${code}&` : '');
}
