import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { SalesCodeInput } from '@/common/salesCode/SalesCodeInput';
import { colors, fontSize, space } from '@/common/theme';
import { FormFields } from '@/common/ui/edges/FormFields';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { showConfirmation } from '../parts/showConfirmation';
import { CodeForm } from './CodeForm';

const EXPLANATION = [
  '1、推荐码由6位字母或数字组成，不可为6位连续或相同的字母、数字；设置后不可修改，请谨慎填写。',
  '2、推荐码仅限新用户使用；客户购买会员时在支付页输入推荐码，月卡即可立享优惠。',
  '3、每有一位客户使用推荐码购买会员，你都可按推荐官规则获得佣金。',
  '4、佣金可在【我的】-【推荐官中心】-【总收入】中查看。',
  '5、推广链接和海报适合在微信内分享，推荐码更适合发布在公开的社交平台。',
].join('\n');

export default function SalesCodeCreatorContainer({ navigation }: ScreenProps<'SalesCodeCreator'>) {
  const { appStore, salesmanStore } = rootStores;
  const sender = useSender();
  const [code, setCode] = useState('');

  async function isMine() {
    const answer = await ask(SERVICE_TYPES.salesman.SALESMAN, {});
    if (!answer.salesman) throw 'No record';
    salesmanStore.updateSalesman(answer);
    return answer.salesman.raw_sales_code?.toUpperCase() === code.toUpperCase();
  }

  // The service accepts only the first. After a failure her code is still in the field.
  const send = () =>
    sender.mutate(
      SERVICE_TYPES.referral.MUTATION_UPDATE_SALES_CODE,
      { input: { sales_code: code } },
      {
        isDone: isMine,
        onAnswer({ UpdateSalesCode: outcome }) {
          if (outcome?.salesman) salesmanStore.updateSalesman(outcome);
        },
        onDone() {
          appStore.showToastWithOpacity('设置成功');
          navigation.goBack();
        },
      },
    );
  const confirm = () =>
    showConfirmation({ message: '确认设置为推荐码？\n设置后将不可修改' }, '确定', send);

  return (
    <CodeForm code={code} button={{ title: '提交', sender, onPress: confirm }}>
      <FormFields sender={sender}>
        <SalesCodeInput onChange={setCode} />
      </FormFields>
      <Text style={styles.heading}>推荐码说明</Text>
      <Text style={styles.explanation}>{EXPLANATION}</Text>
    </CodeForm>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 32, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  explanation: {
    marginTop: space.small,
    fontSize: fontSize.small,
    lineHeight: 22,
    color: colors.textFaint,
  },
});
