import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Outcome } from '@/common/ui/layers/Outcome';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import type { PayState } from '@/features/payments/kit/Payment';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { toastUnpaid } from '@/features/payments/kit/toastUnpaid';
import { usePayment } from '@/features/payments/kit/usePayment';
import { rootStores } from '@/stores';
import { mainButton, plainButton, showAlert } from '../parts/alerts';
import { type AdditionalOffer, readBalance, readPreview } from './additionalOffer';
import { getExpiryWarning } from './getExpiryWarning';
import { ToteAdditionalView } from './ToteAdditionalView';
import { toTotePurchase } from './toTotePurchase';

const BUSY_TITLES: Partial<Record<PayState, string>> = {
  requesting: '支付中...',
  inApp: '支付中...',
  checking: '查询支付结果...',
};

export default observer(function ToteAdditionalContainer({
  navigation,
}: ScreenProps<'ToteAdditional'>) {
  const { subscription, enablePaymentContract } = rootStores.currentCustomerStore;
  const hasContract = enablePaymentContract.length > 0;
  const { QUERY_EXTRA_TOTE_PREVIEW, QUERY_CREDITACCOUNT_BALANCE } = SERVICE_TYPES.totesAdditional;
  const preview = useNeededAnswer(QUERY_EXTRA_TOTE_PREVIEW, readPreview);
  const balance = useNeededAnswer(QUERY_CREDITACCOUNT_BALANCE, readBalance);
  const { payment, pay } = usePayment('additionalTote', { onUnpaid: toastUnpaid });
  const paymentType = useRef<PaymentType>('wechat_native');

  function choosePayment(offer: AdditionalOffer) {
    const start = () => pay(toTotePurchase(offer, paymentType.current));
    const price = offer.preview.final_price;
    if (price === 0) return start();
    showPaymentTypePanel({
      price,
      type: paymentType.current,
      changeType(type) {
        paymentType.current = type;
      },
      pay: start,
    });
  }

  function confirm(offer: AdditionalOffer) {
    const message = getExpiryWarning(subscription?.billing_date, hasContract);
    if (!message) return choosePayment(offer);
    showAlert({
      title: '会员即将过期',
      message,
      cancel: plainButton('取消'),
      other: [mainButton('续费会员', () => navigation.navigate('JoinMember'))],
    });
  }

  if (payment.isPaid) {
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

  if (!preview.found || balance.found === undefined) {
    return (
      <TitledScreen title="加购衣箱">
        <Awaited answer={preview.found ? balance : preview} gone="暂时不能加购衣箱" />
      </TitledScreen>
    );
  }

  const offer = { preview: preview.found, balance: balance.found };
  const due = offer.preview.final_price;
  const isBusy = !payment.isFree;
  return (
    <TitledScreen title="加购衣箱">
      <ToteAdditionalView {...offer} hasContract={hasContract} />
      <ActionBar>
        <ActionButton
          title={BUSY_TITLES[payment.state] ?? (due ? `立即支付 ￥${due}` : '立即支付')}
          disabled={isBusy}
          before={isBusy && <Spinner type="circle" size={14} color={colors.white} />}
          style={styles.button}
          onPress={() => confirm(offer)}
        />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  paid: { flex: 1, paddingTop: 88, backgroundColor: colors.white },
  // Busy, it keeps its colour.
  button: { opacity: 1 },
});
