/*
 * Takes a code from input to result on one screen. A press checks the code, sends it through a
 * fresh `Redeeming`, and brings an answer, a refusal or an outcome found otherwise to the same
 * `end`. What `result` holds decides whether the form or the result is drawn.
 */
import { useState } from 'react';
import { customerChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { refusalIn } from '@/common/requests/mutate';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { RedeemCodeInput } from './RedeemCodeInput';
import { Redeeming } from './Redeeming';
import { RedeemResult } from './RedeemResult';
import { describeRedemption, findCodeMistake, getPlanIds, type Redemption } from './redemption';
import type { WalletEntry } from './WalletEntry';

/**
 * Shows nothing for missing or empty text, so callers can pass an optional error straight in.
 */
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
    const redeeming = new Redeeming(code);
    // Settles the attempt and announces the changed customer before anything is shown. A failure
    // that names an exchange is only a toast and leaves the form as it is; other outcomes open the
    // result.
    const end = (outcome: Redemption) => {
      redeeming.settle();
      customerChanged();
      if (!outcome.success && outcome.exchange_name) toast(outcome.errors?.[0]);
      // She may have left meanwhile, and still wants to know.
      else if (sender.isOpen) setResult(outcome);
      else toast(describeRedemption(outcome));
    };
    sender.send<Awaited<ReturnType<typeof redeeming.send>>>(
      (answer, fail) => redeeming.send().then(answer, fail),
      {
        isDone: redeeming.isDone,
        // A null answer becomes `{}`, which has no `success` and so ends as a failure. It is still
        // truthy, so the result view opens for it.
        onAnswer: ({ RedeemYouzanCode: answer }) => end(answer ?? {}),
        onDone: () => redeeming.found && end(redeeming.found),
        onRefusal: (_words, { RedeemYouzanCode: answer }) => end(answer ?? {}),
      },
      refusalIn,
    );
  };

  // After a success the screen closes. After a failure the code is cleared and the form returns
  // for another try.
  const resetResult = () => {
    if (result?.success) return navigation.goBack();
    setCode('');
    setResult(null);
  };

  // Popping to the top first takes this screen off the stack, so going back from joining does not
  // return to a spent code.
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
          comfirm={() => requireSignIn() && _comfirm()}
        />
      )}
    </TitledScreen>
  );
}
