/*
 * Asks a new member to confirm nickname and birthday, saves both, then shows a waiting view until
 * the cart is ready. The fields start from what is known about the customer, and edits stay in
 * local state until submit. The shared sender runs the save and is given to the fields and the
 * button as well. Once the save is done, isSaved swaps the form for the wait, which ends by
 * replacing this screen with the cart.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { fromBirthdayLabels, toBirthdayLabels } from '../kit/birthday/birthdayLabels';
import { currentBirthdaySummary } from '../kit/birthday/birthdaySummary';
import { BirthdayField, NicknameField } from '../kit/ProfilePickerField';
import { saveNickname, saveStyle } from '../kit/profileService';
import { toastMissingAnswer } from '../kit/toastMissingAnswer';
import { ToteCartLoadingView } from './ToteCartLoadingView';

function ConfirmNameContainer({ navigation, route }: ScreenProps<'ConfirmName'>) {
  const [nickname, setNickname] = useState(rootStores.currentCustomerStore.nickname ?? '');
  // Undefined until she picks a date herself, which keeps her choice apart from the stored
  // birthday.
  const [picked, setPicked] = useState<PickerValue[]>();
  const [isSaved, setIsSaved] = useState(false);
  const sender = useSender();
  // Her own pick wins; before it, the stored birthday is shown and would be submitted as it
  // stands.
  const birthday = picked ?? toBirthdayLabels(currentBirthdaySummary().birthday);

  // With onboardingTote set, leaving goes to the bottom of the stack, past the onboarding screens;
  // otherwise it is one step back.
  const leave = () => (route.params?.onboardingTote ? navigation.popToTop() : navigation.goBack());
  // The wait has no bar.
  useBackKey(leave, isSaved);

  const submit = () => {
    // Trimmed for both the check and the save: ' Ann ' is saved as 'Ann', and a name of spaces
    // alone counts as missing.
    const name = nickname.trim();
    // Checked before the sender runs, so an incomplete form sends no request.
    if (!name || birthday.length === 0) return toastMissingAnswer();
    const save = async () => {
      // The two saves run one after the other. If the birthday's save rejects, the nickname is not
      // sent; if the nickname's rejects, the birthday has already gone out, and submitting again
      // sends both.
      await saveStyle({ birthday: fromBirthdayLabels(birthday) });
      await saveNickname(name);
    };
    // The wait begins from onDone and not straight after run, which only starts the work.
    sender.run(save, { onDone: () => setIsSaved(true) });
  };

  // Stands below all the hooks, as React needs the same hooks in the same order on each render,
  // before and after the save.
  if (isSaved) {
    // In this screen's place: no way back from the cart may lead to a wait that is over.
    return (
      <ToteCartLoadingView onReady={() => navigation.replace('ShoppingCar', { goTotes: true })} />
    );
  }
  return (
    <TitledScreen title="定制衣箱" onBack={leave}>
      <AboveKeyboard style={styles.fill}>
        <FormScrollView contentContainerStyle={styles.form}>
          <Text role="heading" style={styles.heading}>
            请确认你的基本资料
          </Text>
          <FormFields sender={sender} style={styles.fields}>
            <NicknameField value={nickname} onChangeText={setNickname} />
            <BirthdayField value={birthday} placeholder="请选择你的生日" onConfirm={setPicked} />
          </FormFields>
          <Button title="提交" sender={sender} style={styles.button} onPress={submit} />
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

export default observer(ConfirmNameContainer);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { padding: scaleSize(40), gap: 36 },
  fields: { gap: 36 },
  heading: { fontSize: 22, fontWeight: '700', color: colors.text },
  button: { marginTop: 16 },
});
