import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { Outcome } from '@/common/ui/layers/Outcome';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { mainButton, plainButton, showAlert } from '../parts/alerts';
import { getExpiryWarning } from './getExpiryWarning';
import { ToteAdditionalView } from './ToteAdditionalView';
import { useAdditionalOffer } from './useAdditionalOffer';
import { useTotePayment } from './useTotePayment';

export default observer(function ToteAdditionalContainer({
  navigation,
}: ScreenProps<'ToteAdditional'>) {
  const { subscription, enablePaymentContract } = rootStores.currentCustomerStore;
  const hasContract = enablePaymentContract.length > 0;
  const offer = useAdditionalOffer();
  const { payState, startPay } = useTotePayment();
  const due = offer.preview?.final_price;

  function pay() {
    if (due == null) return;
    const message = getExpiryWarning(subscription?.billing_date, hasContract);
    if (!message) return startPay(due);
    showAlert({
      title: '会员即将过期',
      message,
      cancel: plainButton('取消'),
      other: [mainButton('续费会员', () => navigation.navigate('JoinMember'))],
    });
  }

  if (payState === 'PAID') {
    return (
      <SafeAreaView style={styles.paid}>
        <Outcome
          title="支付成功"
          markSize={76}
          button={{ title: '返回', onPress: () => navigation.navigate('Totes') }}
        />
      </SafeAreaView>
    );
  }

  const titles = {
    UNPAID: `立即支付 ￥${due}`,
    PROCESSING: '支付中...',
    QUERYPAYMENTRESULT: '查询支付结果...',
  };
  return (
    <TitledScreen title="加购衣箱">
      <ToteAdditionalView {...offer} hasContract={hasContract} />
      <ActionBar>
        <ActionButton title={due ? titles[payState] : '立即支付'} onPress={pay} />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  paid: { flex: 1, paddingTop: 88, backgroundColor: colors.white },
});
