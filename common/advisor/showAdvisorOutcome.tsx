/*
 * Turns the outcome of a request into a dialog. After consent the success dialog appears at once,
 * before the service has answered; a failed sending then replaces it with the dialog that the
 * other outcomes get directly.
 */
import { rootStores } from '@/stores';
import { getAdvisorConfig } from './getAdvisorConfig';
import { DisableSubscribeMessageModal, SubscribeMessageSuccessMadal } from './outcomeModals';
import type { AdvisorOutcome } from './requestAdvisorMessage';

/** Tells her where the message is, or offers the page on which she adds the advisor herself. */
export async function showAdvisorOutcome(outcome: AdvisorOutcome, openAdvisorPage: () => void) {
  const { modalStore } = rootStores;
  const config = getAdvisorConfig();

  if (outcome.kind === 'consented') {
    const success = (
      <SubscribeMessageSuccessMadal config={config} onClose={() => modalStore.hide(success)} />
    );
    modalStore.show(success);
    // The second dialog follows only if the sending failed and the success dialog is still up.
    // Once she has closed it, nothing more appears.
    if ((await outcome.isSent) || modalStore.children !== success) return;
  }

  const cannotSend = (
    <DisableSubscribeMessageModal
      config={config}
      onClose={() => modalStore.hide(cannotSend)}
      gotoSubscribeWebpage={() => {
        // A tap that arrives after the dialog has gone must not open the page again.
        if (modalStore.children !== cannotSend) return;
        modalStore.hide();
        openAdvisorPage();
      }}
    />
  );
  modalStore.show(cannotSend);
}
