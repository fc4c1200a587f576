/*
 * Walks the sign-in steps on the real stores, with a fake navigation and a fake sales code dialog
 * that finish their step as soon as it opens. One run of the timers therefore carries the whole
 * chain, and the names collected on the way are compared with the expected order. The reminder
 * calls nothing back, so it is read from the modal store at the end.
 */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { showFillSalesCodeModal } from '@/common/salesCode/showFillSalesCodeModal';
import { rootStores } from '@/stores';
import type { PromoCode } from '@/stores/customer/CouponStore';
import type { Portrait } from '@/stores/customer/UserPersonaStore';
import { startSignInQueue } from './startSignInQueue';

jest.mock('@/common/salesCode/showFillSalesCodeModal', () => ({
  showFillSalesCodeModal: jest.fn(),
}));
jest.mock('@/common/popups/ActivityPopup', () => ({ ActivityPopup: 'ActivityPopup' }));
// Holds back the queue's start until `walk` has stored the portrait.
jest.useFakeTimers();

interface Case {
  hasNoTelephone?: boolean;
  fillSalesCode?: boolean;
  /** What the binding says of the sales code. */
  bindingAsks?: boolean;
  skipsCode?: boolean;
  hasPortrait?: boolean;
  /**
   * A subscriber gets neither the questions nor the reminder, which leaves her list empty.
   */
  isSubscriber?: boolean;
  /**
   * With BindPhone the queue doesn't open that screen again, and the reminder stays away too, so
   * only UserPersona is left.
   */
  route?: string;
  promoType?: string;
}

/** Signs her in, finishes each step as soon as it opens, and lists them. */
function walk({ hasNoTelephone = false, fillSalesCode = false, ...given }: Case) {
  const { appStore, couponStore, currentCustomerStore, modalStore, userPersonaStore } = rootStores;
  const steps: string[] = [];
  const navigate = (name: string, params: Record<string, (outcome?: object) => void>) => {
    steps.push(name);
    // A screen gets only its own callback, hence the optional calls. Without `bindingAsks` the
    // binding reports undefined, which counts as no sales code even if the flag in the store is
    // true.
    params.bindTelephoneSuccess?.({ fillSalesCode: given.bindingAsks });
    params.completeOnboarding?.();
  };
  jest.mocked(showFillSalesCodeModal).mockImplementation((onFinished) => {
    steps.push('sales code');
    onFinished?.(!given.skipsCode);
  });

  // The stores are shared between the cases, so what the queue reads is set anew here.
  modalStore.hide();
  modalStore.currentRoute = given.route ?? 'Home';
  appStore.finishedLoginStatus = { beginning: false, fillSalesCode };
  Object.assign(currentCustomerStore, {
    id: '1',
    telephone: hasNoTelephone ? null : '13800000001',
  });
  couponStore.validPromoCodes = [{ type: given.promoType ?? 'MemberPromoCode' } as PromoCode];
  currentCustomerStore.isSubscriber = !!given.isSubscriber;
  userPersonaStore.portrait = null;

  startSignInQueue({ navigate } as unknown as AppNavigation);
  // Her own portrait is stored only after the sign-in was announced.
  if (given.hasPortrait) userPersonaStore.portrait = { id: '3' } as Portrait;
  // Only the start is deferred; the later steps follow within the same call.
  jest.runOnlyPendingTimers();
  return modalStore.modalVisible ? [...steps, 'reminder'] : steps;
}

// biome-ignore format: one line a case
test.each<[string, Case, string[]]>([
  ['everything is missing', { hasNoTelephone: true, bindingAsks: true }, ['BindPhone', 'UserPersona', 'sales code', 'reminder']],
  ['after a binding its answer counts, not the flag', { hasNoTelephone: true, fillSalesCode: true, hasPortrait: true }, ['BindPhone', 'reminder']],
  ['she is binding already', { hasNoTelephone: true, route: 'BindPhone' }, ['UserPersona']],
  ['she skips the sales code', { fillSalesCode: true, skipsCode: true }, ['UserPersona', 'sales code']],
  ['she answered the questions long ago', { hasPortrait: true }, ['reminder']],
  ['a member', { isSubscriber: true }, []],
  ['she is choosing a plan', { hasPortrait: true, route: 'JoinMember' }, []],
  ['her first code is for clothes', { hasPortrait: true, promoType: 'ClothingPromoCode' }, []],
])('%s', (_, given, steps) => {
  expect(walk(given)).toEqual(steps);
});

// The flag is lowered once the dialog has been opened, so a second run with the same status
// wouldn't ask again.
test('a sales code that was asked for is no longer owed', () => {
  walk({ fillSalesCode: true });
  expect(rootStores.appStore.finishedLoginStatus.fillSalesCode).toBe(false);
});
