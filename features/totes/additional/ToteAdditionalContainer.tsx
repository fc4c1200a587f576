/*
 * Sells an additional tote: a price preview supplies the offer, and a checkout runs the payment
 * and drives what is shown. Pressing the button goes through `confirm`, which stops at an expiry
 * warning and otherwise calls `pay`. That refreshes the preview and hands the checkout a function
 * that reads the warning and the price again. When rendering, the paid screen comes first, then
 * the wait for an offer, then the offer itself.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Outcome } from '@/common/ui/layers/Outcome';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { PayState } from '@/features/payments/kit/Payment';
import { useCheckout } from '@/features/payments/kit/useCheckout';
import { usePricePreview } from '@/features/payments/kit/usePricePreview';
import { mainButton, plainButton, showAlert } from '../parts/alerts';
import { additionalToteFlow } from './additionalToteFlow';
import { getExpiryWarning } from './getExpiryWarning';
import { ToteAdditionalView } from './ToteAdditionalView';

/**
 * States that are missing here leave the button its usual pay title.
 */
const BUSY_TITLES: Partial<Record<PayState | 'paid', string>> = {
  requesting: '支付中...',
  inApp: '支付中...',
  checking: '查询支付结果...',
  overdue: '查询支付结果...',
};

export default observer(function ToteAdditionalContainer({
  navigation,
}: ScreenProps<'ToteAdditional'>) {
  const preview = usePricePreview(
    SERVICE_TYPES.totesAdditional.QUERY_EXTRA_TOTE_PREVIEW,
    ({ me, additional_tote_fee_preview: offer }) => me && offer?.final_price,
  );
  // A function and not a value, so that `confirm` and `describe` each read the latest preview when
  // they run. An empty list of contracts counts as none.
  const hasContract = () => !!preview.latest?.me?.enable_payment_contract?.length;
  const readWarning = () =>
    getExpiryWarning(preview.latest?.me?.subscription?.billing_date, hasContract());
  const checkout = useCheckout(navigation, { getKeys: () => ['additionalTote'] });
  const offer = preview.latest?.additional_tote_fee_preview;

  function pay() {
    // Handed over uncalled, so that it can be worked out later than this press. It gives undefined
    // if the warning applies by then, and a credit of 0 where there is no cash price.
    const describe = () => {
      const priced = preview.answer?.additional_tote_fee_preview;
      return readWarning() ? undefined : { what: { credit: priced?.cash_price ?? 0 } };
    };
    // She may have ended her contract in WeChat. Then the tote may come too late for her membership.
    preview.askAgain();
    checkout.pay(additionalToteFlow, describe, preview);
  }

  function confirm() {
    const message = readWarning();
    // With a warning the payment doesn't start: one button closes the alert and the other leads to
    // the membership screen.
    if (!message) return pay();
    showAlert({
      title: '会员即将过期',
      message,
      cancel: plainButton('取消'),
      other: [mainButton('续费会员', () => navigation.navigate('JoinMember'))],
    });
  }

  // Checked before the offer, so that a finished payment shows even if the preview has nothing to
  // give.
  if (checkout.state === 'paid') {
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

  // Past this point `offer` is known to exist, which the view below relies on.
  if (!offer) {
    return (
      <TitledScreen title="加购衣箱">
        <Awaited answer={preview.search} />
      </TitledScreen>
    );
  }

  // Taken from the checkout and not from the titles, so a state without a title can make the
  // button busy too.
  const isBusy = !checkout.isFree;
  // A title for the current state wins. Otherwise a shown price of 99 gives '立即支付 ¥99', and
  // without a price the amount is left out. A missing credit account counts as a balance of 0.
  return (
    <TitledScreen title="加购衣箱">
      <ToteAdditionalView
        preview={offer}
        balance={preview.latest?.me?.credit_account?.balance ?? 0}
        hasContract={hasContract()}
      />
      <ActionBar>
        <ActionButton
          title={
            BUSY_TITLES[checkout.state] ??
            (preview.shownPrice ? `立即支付 ¥${preview.shownPrice}` : '立即支付')
          }
          isBusy={isBusy}
          style={styles.button}
          onPress={confirm}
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
