import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';

/** She has closed the form. If her session had ended, she is a visitor now. */
export function giveUpSignIn() {
  rootStores.currentCustomerStore.setVerificationCodeModalVisible(false);
  if (session.state !== 'ended') return;
  forgetCustomer({ isExpired: true });
  // She is no stranger, whom the home would lead to its questions.
  rootStores.userPersonaStore.isSkipped = true;
}
