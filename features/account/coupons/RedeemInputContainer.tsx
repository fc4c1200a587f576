import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { customerChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { whenSignedIn } from '@/common/signIn/whenSignedIn';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { RedeemCodeInput } from './RedeemCodeInput';
import { RedeemResult } from './RedeemResult';
import { findCodeMistake, getPlanIds, type Redemption } from './redemption';
import type { WalletEntry } from './WalletEntry';

const toast = (text?: string) => text && rootStores.appStore.showToastWithOpacity(text);

/** Redeems an exchange code that she bought in an outside shop. */
export default function RedeemInputContainer({ navigation }: ScreenProps<'RedeemInput'>) {
  const sender = useSender();
  const [code, setCode] = useState('');
  const [result, setResult] = useState<Redemption | null>(null);

  const _comfirm = () => {
    keyboard.dismiss();
    const mistake = findCodeMistake(code);
    if (mistake) return toast(mistake);
    sender.mutate(
      SERVICE_TYPES.redeem.MUTATION_REDEEM_YOUZAN_CODE,
      { input: { code, payment_method_id: -1, raise_redeem_error: false } },
      {
        onAnswer({ RedeemYouzanCode: answer }) {
          if (!answer?.success && answer?.exchange_name) toast(answer.errors?.[0]);
          else setResult(answer ?? {});
          customerChanged();
        },
      },
    );
  };

  const resetResult = () => {
    if (result?.success) return navigation.goBack();
    setCode('');
    setResult(null);
  };

  const goCoupon = (nowCoupon: WalletEntry) => {
    const ids = getPlanIds(nowCoupon, rootStores.currentCustomerStore.subscription);
    navigation.popToTop();
    navigation.navigate('JoinMember', { nowCoupon, ids });
  };

  return (
    <TitledScreen title={result ? '兑换结果' : '会员卡兑换'} hasBottomLine={false}>
      {result ? (
        <RedeemResult result={result} resetResult={resetResult} goCoupon={goCoupon} />
      ) : (
        <RedeemCodeInput
          navigation={navigation}
          code={code}
          sender={sender}
          onChangeText={setCode}
          comfirm={whenSignedIn(_comfirm)}
        />
      )}
    </TitledScreen>
  );
}
