import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { bindSalesCode } from '@/common/salesCode/bindSalesCode';
import { SalesCodeInput } from '@/common/salesCode/SalesCodeInput';
import { colors } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { keyboard } from '@/platform/device/keyboard';

export default function FillSalesCodeContainer({ navigation }: ScreenProps<'FillSalesCode'>) {
  const sender = useSender();
  const [code, setCode] = useState('');

  const bind = () => {
    keyboard.dismiss();
    bindSalesCode(sender, code, { navigation, onBound: navigation.goBack });
  };

  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.room}>
        <FormScrollView roomBelowField={90} contentContainerStyle={styles.form}>
          <Text style={styles.heading}>输入推荐码</Text>
          <FormFields sender={sender}>
            <SalesCodeInput isShowPlaceHolder clearButtonMode="never" onChange={setCode} />
          </FormFields>
          <Button
            title="验证推荐码"
            disabled={code.length !== SalesCodeInput.maxLength}
            sender={sender}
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
