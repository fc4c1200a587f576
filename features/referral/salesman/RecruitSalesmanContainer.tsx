import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { WebView } from '@/common/webPage/WebView';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { acceptedRecord } from '../parts/acceptedRecord';
import { SubmitBar } from '../parts/SubmitBar';

function showRefusal(message: Maybe<string>) {
  rootStores.modalStore.show(
    <CustomAlertView
      title="你还不能申请推荐官"
      message={message}
      cancel={{ title: '我知道了', type: 'highLight' }}
    />,
  );
}

export default function RecruitSalesmanContainer({
  navigation,
  route,
}: ScreenProps<'RecruitSalesman'>) {
  const sender = useSender();
  const [buttonVisible, setButtonVisible] = useState(false);

  function apply() {
    // The button is still within reach while the result slides in.
    if (!navigation.isFocused()) return;
    // After a failure she taps again.
    sender.mutate(
      SERVICE_TYPES.salesman.MUTAITON_APPLY_FOR_SALESMAN,
      {},
      {
        onAnswer({ CreateSalesmanRequest: outcome }) {
          const refusal = outcome?.errors?.[0];
          if (refusal) return sender.isOpen && showRefusal(refusal.message);
          const salesman = acceptedRecord(outcome);
          if (!salesman) return;
          rootStores.salesmanStore.updateSalesman(salesman);
          if (sender.isOpen) navigation.navigate('ApplyForSalesmanSuccessful');
          emit('becameSalesman');
        },
      },
    );
  }

  return (
    <TitledScreen>
      <WebView source={{ uri: route.params?.uri }} onLoadEnd={() => setButtonVisible(true)} />
      {buttonVisible && <SubmitBar title="申请成为推荐官" onPress={apply} />}
    </TitledScreen>
  );
}
