import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { WebView } from '@/common/webPage/WebView';
import { rootStores } from '@/stores';
import { SubmitBar } from '../parts/SubmitBar';

async function isSalesman() {
  const answer = await ask(SERVICE_TYPES.salesman.SALESMAN, {});
  if (!answer.web_page_url) throw 'No answer';
  rootStores.salesmanStore.updateSalesman(answer);
  return answer.salesman?.state === 'active';
}

function showRefusal(message: string) {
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
        isDone: isSalesman,
        onAnswer({ CreateSalesmanRequest: outcome }) {
          if (outcome?.salesman) rootStores.salesmanStore.updateSalesman(outcome);
        },
        onDone() {
          if (sender.isOpen) navigation.navigate('ApplyForSalesmanSuccessful');
          emit('becameSalesman');
        },
        onRefusal: (words) => sender.isOpen && showRefusal(words || '申请失败，请重试'),
      },
    );
  }

  return (
    <TitledScreen>
      <WebView source={{ uri: route.params?.uri }} onLoadEnd={() => setButtonVisible(true)} />
      {buttonVisible && <SubmitBar title="申请成为推荐官" sender={sender} onPress={apply} />}
    </TitledScreen>
  );
}
