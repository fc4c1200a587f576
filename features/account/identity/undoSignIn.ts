import { SERVICE_TYPES } from '@/api';
import { sendInPassing } from '@/common/requests/inPassing';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';

const SIGN_OUT_AFTER_MS = 2000;

/** She gave no number. Having answered the persona questions, she stays on the tabs as a visitor. */
export function undoSignIn(isGuided: boolean) {
  const { appStore } = rootStores;
  const { login } = session;
  session.leave();
  appStore.showToast('登入失败', 'error');
  sendInPassing(SERVICE_TYPES.me.MUTATION_SIGNOUT, {});
  appStore.isGuided = isGuided;
  setTimeout(() => {
    // She may have signed in with another number meanwhile.
    if (session.login === login) forgetCustomer({ keepsPersona: true });
  }, SIGN_OUT_AFTER_MS);
}
