/*
 * Runs the page where a customer signs or cancels the contract for paying without a password. The
 * texts and the contract are asked for together; the texts go to the views, while the contract
 * goes to the store, which decides between the contracted view and the opening ones. `hasSetOut`
 * ends the countdown once she signs or starts to cancel.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeeded } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { rootStores } from '@/stores';
import { useExitQuestionnaire } from '../kit/questionnaire/useExitQuestionnaire';
import { showSuccessAlert } from './contractAlerts';
import { askContractTexts } from './contractTexts';
import { useCancelling } from './useCancelling';
import { useSigning } from './useSigning';
import { Contracted } from './views/Contracted';
import { OpenContract } from './views/OpenContract';
import { OpenContractExperiment } from './views/OpenContractExperiment';

/** The texts, once the store also knows whether she has a contract. */
async function askForContract() {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {});
  // Without her record the store keeps what it had, and no texts are asked for.
  if (!me) return null;
  const { currentCustomerStore: customer } = rootStores;
  customer.updateSubscriptionParts(me);
  customer.updateContract(me);
  return askContractTexts();
}

export default observer(function ContractContainer({ navigation, route }: ScreenProps<'Contract'>) {
  const openFreeService = !!route.params?.openFreeService;
  const contract = useNeeded(askForContract);
  useReturn(contract.askAgain);
  const texts = contract.found;
  const [hasSetOut, setHasSetOut] = useState(false);
  // Only the free service route counts down, and only until she first acts.
  const isCountingDown = openFreeService && !hasSetOut;
  const signing = useSigning({ navigation, openFreeService, onSigned });
  const startCancelling = useCancelling(navigation);
  useExitQuestionnaire(SERVICE_TYPES.questionnaire.FETCH_FREESERVICE_B, openFreeService);

  function sign() {
    // If signing doesn't start, nothing else may happen: the countdown view stays and no event is
    // sent.
    if (!signing.start()) return;
    setHasSetOut(true);
    // This runs `askForContract` again, so it renews the contract in the store along with the
    // texts.
    if (openFreeService) contract.askAgain();
    AnalyticsTracker.onEvent({ id: 'freeservice_openfreesecret' });
  }

  function onSigned() {
    // The free service route goes on to a success screen of its own; otherwise an alert tells her
    // here.
    if (openFreeService) navigation.navigate('OpenFreeServiceSuccessful', { openFreeService });
    else showSuccessAlert('开通成功', '你已享受优先发货特权');
    // Signing touches more than this page, so the totes and the plan terms are announced as
    // changed on both routes.
    totesChanged();
    emit('planTermsChanged');
  }

  function renderBody() {
    // The store may already know of a contract, but each view except the countdown needs the
    // texts, so nothing is drawn before them.
    if (!texts) return <Awaited answer={contract} />;
    const { agreement } = texts;
    // Without an agreement the press does nothing.
    const openAgreement = () =>
      agreement && navigation.navigate('WebPage', { ...agreement, hideShareButton: true });

    // This comes before the countdown, so a customer with a contract never sees one that would
    // sign again.
    if (rootStores.currentCustomerStore.enablePaymentContract.length > 0) {
      const cancel = () => {
        // Else the countdown would follow her cancellation, and sign again.
        setHasSetOut(true);
        startCancelling(texts.cancelWarning);
      };
      return <Contracted texts={texts} openAgreement={openAgreement} onCancel={cancel} />;
    }
    if (isCountingDown) return <OpenContractExperiment enableContract={sign} />;
    return (
      <OpenContract
        texts={texts}
        openFreeService={openFreeService}
        openAgreement={openAgreement}
        enableContract={sign}
        sender={signing.sender}
      />
    );
  }

  return (
    <TitledScreen title={isCountingDown ? '开通raz' : '免密管理'}>{renderBody()}</TitledScreen>
  );
});
