/*
 * Holds the two dialogs that close the steps after a sign-in. The first reports back only when a
 * code was bound; the second decides from the stores whether to appear.
 */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ActivityPopup } from '@/common/popups/ActivityPopup';
import { showFillSalesCodeModal } from '@/common/salesCode/showFillSalesCodeModal';
import { rootStores } from '@/stores';

/** She is about to use the code there, or has something else to finish. */
const UNDISTURBED_ROUTES = ['JoinMember', 'JoinMemberList', 'BindPhone'];

export function askForSalesCode(navigation: AppNavigation, onBound: () => void) {
  showFillSalesCodeModal((isBound) => isBound && onBound(), navigation);
}

export function remindOfPromoCode(navigation: AppNavigation) {
  const { couponStore, currentCustomerStore, modalStore } = rootStores;
  // A reminder that finds another modal open is dropped, not queued.
  if (modalStore.modalVisible || currentCustomerStore.isSubscriber) return;
  if (UNDISTURBED_ROUTES.includes(modalStore.currentRoute ?? '')) return;

  // Only the first valid code counts: a ClothingPromoCode ahead of a MemberPromoCode means no
  // reminder.
  const [promoCode] = couponStore.validPromoCodes;
  if (promoCode?.type !== 'MemberPromoCode') return;
  modalStore.show(
    <ActivityPopup activityName="AlertPromoCode" extraData={promoCode} navigation={navigation} />,
  );
}
