import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { useExitQuestionnaire } from '../kit/questionnaire/useExitQuestionnaire';
import { showSuccessAlert } from './contractAlerts';
import { type ContractTexts, loadContractTexts } from './contractTexts';
import { useCancelling } from './useCancelling';
import { useSigning } from './useSigning';
import { Contracted } from './views/Contracted';
import { OpenContract } from './views/OpenContract';
import { OpenContractExperiment } from './views/OpenContractExperiment';

/** The texts, once the store also knows whether she has a contract. Else the spinner stays. */
function loadContract(onLoaded: (texts: ContractTexts) => void) {
  loadContractTexts((texts) =>
    QNetwork(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {}, ({ data: { me } }) => {
      if (!me) return;
      const { currentCustomerStore: customer } = rootStores;
      customer.updateSubscriptionType(me.subscription?.subscription_type);
      customer.updateContract(me.enable_payment_contract);
      customer.updateAutoChargeManagementPage(me.subscription?.auto_charge_management_page);
      onLoaded(texts);
    }),
  );
}

export default observer(function ContractContainer({ navigation, route }: ScreenProps<'Contract'>) {
  const openFreeService = !!route.params?.openFreeService;
  const [texts, setTexts] = useState<ContractTexts | null>(null);
  const [hasSetOut, setHasSetOut] = useState(false);
  const isCountingDown = openFreeService && !hasSetOut;
  const startSigning = useSigning({ navigation, openFreeService, onSigned });
  const startCancelling = useCancelling(navigation);
  useExitQuestionnaire(SERVICE_TYPES.questionnaire.FETCH_FREESERVICE_B, openFreeService);
  useEffect(() => loadContract(setTexts), []);

  function sign() {
    if (!startSigning()) return;
    setHasSetOut(true);
    if (openFreeService) loadContract(setTexts);
    AnalyticsTracker.onEvent({ id: 'freeservice_openfreesecret' });
  }

  function onSigned() {
    if (openFreeService) navigation.navigate('OpenFreeServiceSuccessful', { openFreeService });
    else showSuccessAlert('开通成功', '你已享受优先发货特权');
    totesChanged();
    emit('planTermsChanged');
  }

  function renderBody() {
    if (!texts) return <LoadingLayer />;
    const { agreement } = texts;
    const openAgreement = () =>
      agreement && navigation.navigate('WebPage', { ...agreement, hideShareButton: true });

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
      />
    );
  }

  return (
    <TitledScreen title={isCountingDown ? '开通raz' : '免密管理'}>{renderBody()}</TitledScreen>
  );
});
