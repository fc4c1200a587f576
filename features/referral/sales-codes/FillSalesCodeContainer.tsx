import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { SalesCodeInput } from '@/common/salesCode/SalesCodeInput';
import { showBindSuccessAlert } from '@/common/salesCode/showBindSuccessAlert';
import { colors } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';

export default function FillSalesCodeContainer({ navigation }: ScreenProps<'FillSalesCode'>) {
  const { appStore, currentCustomerStore } = rootStores;
  const sender = useSender();
  const [code, setCode] = useState('');

  // After a failure the button works again.
  const bind = () =>
    sender.mutate(
      SERVICE_TYPES.salesman.MUTATION_BIND_SALES_CODE,
      { input: { rec_sales_code: code } },
      {
        onAnswer({ BindRecSalesCode: outcome }) {
          const refusal = outcome?.errors?.[0]?.message;
          if (outcome?.success) {
            appStore.showToastWithOpacity('验证成功');
            currentCustomerStore.updateSalesCode(
              outcome.can_fill_sales_code,
              outcome.customer_bind_salesman,
            );
            navigation.goBack();
            if (outcome.receive_coupon?.banner_url)
              showBindSuccessAlert(outcome.receive_coupon, navigation);
          } else if (refusal) {
            keyboard.dismiss();
            appStore.showToastWithOpacity(refusal);
          }
        },
      },
    );

  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.room}>
        <FormScrollView roomBelowField={90} contentContainerStyle={styles.form}>
          <Text style={styles.heading}>输入推荐码</Text>
          <SalesCodeInput isShowPlaceHolder clearButtonMode="never" onChange={setCode} />
          <Button
            title="验证推荐码"
            disabled={code.length !== SalesCodeInput.maxLength}
            style={styles.button}
            onPress={bind}
          />
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  form: { paddingVertical: 32, paddingHorizontal: scaleSize(40), gap: 28 },
  heading: { fontSize: 24, fontWeight: '700', color: colors.text },
  button: { backgroundColor: colors.highlight },
});
