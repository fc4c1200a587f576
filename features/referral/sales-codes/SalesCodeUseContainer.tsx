import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { SalesCodeInput } from '@/common/salesCode/SalesCodeInput';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { FormFields } from '@/common/ui/edges/FormFields';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { showConfirmation } from '../parts/showConfirmation';
import { CodeForm } from './CodeForm';

/** Checks a code for a payment, and hands it to the screen that opened this one. */
export default observer(function SalesCodeUseContainer({
  navigation,
  route,
}: ScreenProps<'SalesCodeUse'>) {
  const { appStore } = rootStores;
  const { sales_code, onUpdateSalesCode } = route.params ?? {};
  const codeInUse = SalesCodeInput.getCorrectText(sales_code);
  const sender = useSender();
  const [code, setCode] = useState(codeInUse);

  function finish(...result: [code?: string]) {
    onUpdateSalesCode?.(...result);
    navigation.goBack();
  }

  const validate = () =>
    sender.query(
      SERVICE_TYPES.referral.QUERY_VALIDATE_SALES_CODE,
      { sales_code: code },
      {
        onAnswer({ validate_sales_code: result }) {
          if (!sender.isOpen) return;
          if (!result) appStore.showToastWithOpacity('网络错误');
          else if (result.validate) finish(code);
          else if (result.error_message) appStore.showToastWithOpacity(result.error_message);
        },
      },
    );
  const remove = () =>
    showConfirmation({ message: '确认删除推荐码？\n删除后你将不可享受优惠' }, '确认', () =>
      finish(),
    );

  return (
    <CodeForm
      code={code}
      button={{
        title: codeInUse ? '确认修改' : '提交',
        sender,
        onPress: validate,
        children: !!codeInUse && (
          <Touchable aria-label="删除推荐码" style={styles.remove} onPress={remove}>
            <Icon name="trash" size={22} color={colors.textSoft} />
          </Touchable>
        ),
      }}
    >
      <Text style={styles.heading}>请输入推荐码</Text>
      <FormFields sender={sender}>
        <SalesCodeInput value={codeInUse} onChange={setCode} />
      </FormFields>
    </CodeForm>
  );
});

const styles = StyleSheet.create({
  heading: {
    marginBottom: space.medium,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
