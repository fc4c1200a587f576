/*
 * Leads a member through cancelling her contract and confirms the result with the service. The
 * returned function refuses, warns her or goes straight to the reason screen, which reports back
 * through cancelContract. Success there only means that the request was accepted, so polling
 * starts and goes on until the contract is gone. The visit object ties all this to the mounted
 * screen.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { usePoll } from '@/common/requests/Poll';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { ToastView } from '@/common/ui/layers/ToastView';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { okButton, showAlert, showSuccessAlert } from './contractAlerts';
import type { Segment } from './contractTexts';
import { Segments } from './Segments';

const POLL_MS = 3000;

interface Visit {
  isOpen: boolean;
  /** The privilege may end a moment after the contract, which is worth one more query. */
  hasAskedOnceMore?: boolean;
  hideNotice?(): void;
}

/** Returns the function that has her cancel her contract: a warning, her reason, then the wait. */
export function useCancelling(navigation: AppNavigation) {
  const { currentCustomerStore } = rootStores;
  const poll = usePoll();
  // Kept in a ref because cancelContract is called later from another screen and must see the
  // current values, not those of the render that made it.
  const visit = useRef<Visit>({ isOpen: true }).current;

  useEffect(() => {
    // Set again here because React may run the cleanup and then the effect once more on the same
    // ref, which would leave the visit closed.
    visit.isOpen = true;
    return () => {
      visit.isOpen = false;
      visit.hideNotice?.();
    };
  }, [visit]);

  function awaitEnd() {
    visit.hideNotice = showWaitingNotice(<ToastView message="正在获取解约结果" />);
    poll.start({
      ask: () => ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT_DISPLAY, {}),
      firstWaitMs: POLL_MS,
      waitMs: POLL_MS,
      onAnswer({ me }) {
        // Without a subscription the answer can't be judged or stored, so it is asked for again.
        if (!me?.subscription) return 'again';
        // Stored before the contract is checked, so the subscription is kept up to date even while
        // polling goes on.
        currentCustomerStore.updateSubscriptionParts(me);
        if (me.enable_payment_contract?.length) return 'again';
        // If the contract is gone but fast shipping still shows, the first such answer is put off.
        // The next one is accepted whatever it says, so a lingering privilege can't hold up the
        // end.
        if (me.subscription.fast_shipping?.fast_shipping && !visit.hasAskedOnceMore) {
          visit.hasAskedOnceMore = true;
          return 'again';
        }
        // The answer may lack the contract list altogether, so the empty one is given explicitly.
        storeAnswer(currentCustomerStore, me, { enablePaymentContract: [] });
        totesChanged();
        showSuccessAlert('取消成功', '你已经成功取消免密支付功能，已不再享受优先发货特权!');
        return 'done';
      },
    });
  }

  function cancelContract(errors?: readonly string[]) {
    // An empty list is truthy and still counts as a refusal. Only undefined leads to the wait, and
    // only while this screen is mounted.
    if (errors) showAlert({ message: errors, cancel: { title: '好的', type: 'normal' } });
    else if (visit.isOpen) awaitEnd();
  }

  const askReason = () => navigation.navigate('DisableContract', { cancelContract });

  return (warning: readonly Segment[]) => {
    // Read when she taps, not when the hook renders, so the check uses the latest contract.
    const { enablePaymentContract, subscription } = currentCustomerStore;
    if (!enablePaymentContract[0]?.can_disable) {
      const message = '你手中有超过一个衣箱，请先送还，待仓库签收检验后，即可取消';
      return showAlert({ message, cancel: okButton() });
    }
    // True only for the new kind of subscription without a renewal discount; a missing preview
    // counts as none. She then skips the warning, while the old kind always gets it.
    const losesNoDiscount =
      subscription?.auto_charge_management_page?.new_subscription_type &&
      !subscription.subscription_type?.preview?.auto_renew_discount;
    if (losesNoDiscount) return askReason();
    showAlert({
      messageComponent: <Segments segments={warning} style={styles.warning} />,
      other: [
        { title: '取消免密支付', type: 'normal', onClick: askReason },
        { title: '继续享受特权', type: 'highLight' },
      ],
    });
  };
}

const styles = StyleSheet.create({
  warning: { padding: 16, paddingBottom: 28, fontSize: 14, lineHeight: 24, textAlign: 'center' },
});
