/*
 * Introduces the service and starts opening it. A customer with a payment contract opens it
 * directly through `openFreeService`; without one the same button leads to the contract screen,
 * which is told to open the service. `hasContract` decides the way and is handed to the view,
 * whose text depends on it.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useExitQuestionnaire } from '@/features/payments/kit/questionnaire/useExitQuestionnaire';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { FreeServiceIntroView } from './parts/FreeServiceIntroView';
import { getPlanTypeName, LIGHT_NAME } from './parts/freeServiceTypes';
import { useOpenFreeService } from './parts/useOpenFreeService';

export default observer(function OpenFreeServiceContainer({
  navigation,
}: ScreenProps<'OpenFreeService'>) {
  // Read from the store at each render, so a contract that appears while this screen is mounted
  // makes the next tap open the service directly.
  const hasContract = rootStores.currentCustomerStore.enablePaymentContract.length > 0;
  const openFreeService = useOpenFreeService(navigation);
  // The contract screen has a questionnaire of its own.
  const [wentToSign, setWentToSign] = useState(false);
  useExitQuestionnaire(SERVICE_TYPES.questionnaire.FETCH_FREESERVICE_A, !wentToSign);

  // The tap is counted before the ways part, so both are included.
  function openFreeServiceClick() {
    AnalyticsTracker.onEvent({ id: 'freeservice_freeopening' });
    if (hasContract) return openFreeService();
    // Set before navigating, to switch off this screen's questionnaire when she moves on. It is
    // not reset, so it stays off after coming back from the contract screen.
    setWentToSign(true);
    navigation.navigate('Contract', { openFreeService: true, isContracted: false });
  }

  const openClothesCleanFlow = () =>
    navigation.navigate('WebPage', {
      uri: `${settings.staticOrigin}/free_service/clothes_clean_flow/index.html`,
    });

  return (
    <TitledScreen title="raz">
      <FreeServiceIntroView
        isLight={getPlanTypeName() === LIGHT_NAME}
        hasContract={hasContract}
        openFreeServiceClick={openFreeServiceClick}
        openClothesCleanFlow={openClothesCleanFlow}
      />
    </TitledScreen>
  );
});
