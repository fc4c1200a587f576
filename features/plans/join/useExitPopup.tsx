/*
 * Waits for the page to close and then decides whether to show one modal. On opening it notes the
 * session and fetches a questionnaire in the background; the cleanup of the same effect reads the
 * stores and shows the WeChat offer, the questionnaire or nothing.
 */
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import { WechatSubscribeMessageModal } from '@/common/advisor/WechatSubscribeMessageModal';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { askAddressInPassing } from '@/common/requests/inPassing';
import { watchSession } from '@/common/requests/watchSession';
import { QuestionnairePopup } from '@/features/payments/kit/questionnaire/QuestionnairePopup';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';

/** Asks a first buyer who leaves unpaid for her reason, or offers her an advisor. */
export function useExitPopup(navigation: AppNavigation, checkout: { isFree: boolean }) {
  const latest = useLatest(navigation);

  // The caller must keep passing the same `checkout` object and change `isFree` in place. A new
  // object reruns the effect, and its cleanup could then show the popup while she is still on the
  // page.
  useEffect(() => {
    const isSameSession = watchSession();
    let questionnaire: unknown;
    askAddressInPassing(SERVICE_TYPES.questionnaire.FETCH_QUIT_PLAN, (document) => {
      questionnaire = document;
    });

    return () => {
      const { copyWritingStore, currentCustomerStore, modalStore } = rootStores;
      if (currentCustomerStore.isSubscriber || !checkout.isFree || !isSameSession()) return;
      // The WeChat offer goes first, even when the questionnaire has arrived. If she leaves before
      // its answer, `questionnaire` is still undefined and nothing opens.
      if (copyWritingStore.open_wechat_subscribe) {
        const channel = WechatAdvisorContactChannels.exit_payment_page;
        // biome-ignore lint/plugin: it asks why she leaves.
        modalStore.show(
          <WechatSubscribeMessageModal navigation={latest.current} channel={channel} />,
        );
      } else if (questionnaire) {
        // biome-ignore lint/plugin: it asks why she leaves.
        modalStore.show(<QuestionnairePopup navigation={latest.current} data={questionnaire} />);
      }
    };
  }, [latest, checkout]);
}
