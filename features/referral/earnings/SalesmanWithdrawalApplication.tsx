/*
 * Collects the payee's name and Alipay account, has her confirm them together with the amount, and
 * then sends the application for the full balance. The fields live in local state, while the
 * balance comes from the store. Control runs from submit through the confirmation dialog to send,
 * and the callback given to useWithdrawal opens the result screen. While the sender is busy, the
 * fields are locked and submit does nothing.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { space } from '@/common/theme';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { formatFen } from '@/common/yuan';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { SubmitBar } from '../parts/SubmitBar';
import { showConfirmation } from '../parts/showConfirmation';
import { type DetailRow, DetailRows, InputRow } from './DetailRows';
import { useWithdrawal } from './useWithdrawal';
import { getPayeeRows, TO_ALIPAY } from './withdrawalRules';

const LONGEST_TEXT = 30;

/** Asks for the whole balance to be paid to her Alipay account. */
export default observer(function SalesmanWithdrawalApplication({
  navigation,
}: ScreenProps<'SalesmanWithdrawalApplication'>) {
  const { appStore, salesmanStore } = rootStores;
  const { sender, send } = useWithdrawal(() => navigation.navigate('SalesmanWithdrawalResult'));
  // The stored name and account only seed the fields on the first render; later changes in the
  // store do not overwrite what she types.
  const [fullname, setFullname] = useState(salesmanStore.withdrawalName ?? '');
  const [account, setAccount] = useState(salesmanStore.withdrawalAlipayAccount ?? '');
  const balance = salesmanStore.salesman?.balance;
  const amount: DetailRow = ['提现金额', formatFen(balance)];

  function submit() {
    // A second question would end up over the result, and its refusal too.
    if (sender.isBusy || !navigation.isFocused()) return;
    // The checks stop at the first empty field, name before account, so she sees one message at a
    // time and no dialog opens.
    if (!fullname) return appStore.showToastWithOpacity('请输入姓名');
    if (!account) return appStore.showToastWithOpacity('请输入支付宝账号');
    keyboard.dismiss();
    const messageComponent = (
      <DetailRows rows={[amount, ...getPayeeRows({ fullname, account })]} isCompact wraps />
    );
    // The dialog's rows and the send callback use the same name, account and balance from one
    // render, so what is sent is what she confirmed, even if the store's balance changes while the
    // dialog is open.
    showConfirmation(
      {
        title: '请确认提现申请的信息无误',
        messageComponent,
        messageComponentStyle: styles.summary,
      },
      '确定',
      () => send({ fullname, account }, balance),
    );
  }

  return (
    <TitledScreen title="提现申请">
      <AboveKeyboard style={styles.room}>
        <FormScrollView>
          <DetailRows rows={[amount, TO_ALIPAY]} />
          <InputRow
            label="姓名"
            placeholder="请输入真实姓名"
            maxLength={LONGEST_TEXT}
            value={fullname}
            editable={!sender.isBusy}
            onChangeText={setFullname}
          />
          <InputRow
            label="账号"
            placeholder="请输入支付宝账号"
            maxLength={LONGEST_TEXT}
            value={account}
            editable={!sender.isBusy}
            onChangeText={setAccount}
          />
        </FormScrollView>
        <SubmitBar title="提交" sender={sender} onPress={submit} />
      </AboveKeyboard>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  room: { flex: 1 },
  summary: { paddingHorizontal: space.large, paddingBottom: 20 },
});
