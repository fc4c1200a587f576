import { rootStores } from '@/stores';
import { getAdvisorType } from './getAdvisorType';
import { DisableSubscribeMessageModal, SubscribeMessageSuccessMadal } from './outcomeModals';
import type { AdvisorOutcome } from './requestAdvisorMessage';

/** Tells her where the message is, or offers the page on which she adds the advisor herself. */
export async function showAdvisorOutcome(outcome: AdvisorOutcome, openAdvisorPage: () => void) {
  const { modalStore, copyWritingStore } = rootStores;
  const config = copyWritingStore.wechat_subscribe_message_configs.find(
    ({ advisor_type }) => advisor_type === getAdvisorType(),
  );

  if (outcome.kind === 'consented') {
    const success = (
      <SubscribeMessageSuccessMadal config={config} onClose={() => modalStore.hide(success)} />
    );
    modalStore.show(success);
    if ((await outcome.isSent) || modalStore.children !== success) return;
  }

  const cannotSend = (
    <DisableSubscribeMessageModal
      config={config}
      onClose={() => modalStore.hide(cannotSend)}
      gotoSubscribeWebpage={() => {
        if (modalStore.children !== cannotSend) return;
        modalStore.hide();
        openAdvisorPage();
      }}
    />
  );
  modalStore.show(cannotSend);
}
