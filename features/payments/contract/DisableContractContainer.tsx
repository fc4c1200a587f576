/*
 * Asks a member why she wants to end password-free payment and sends that reason with the request
 * to disable her contract. A single CancelForm holds the answers: the reason rows, chips and text
 * box write to it, and its isComplete and remark decide when and what can be submitted. Submitting
 * goes through the sender, which is also given to the fields and the submit button. Either outcome
 * closes the screen first and then reports through the cancelContract function from the route, so
 * waiting for the contract's end is left to the caller.
 */
import { observer } from 'mobx-react';
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, radius } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { FormFields } from '@/common/ui/edges/FormFields';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { ToastView } from '@/common/ui/layers/ToastView';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { disableCustomerContract } from '../kit/customerContract';
import { CancelForm, reasons } from './reasons/CancelForm';
import { ReasonToggleButton } from './reasons/ReasonToggleButton';
import { SubReasonGroup } from './reasons/SubReasonGroup';

/**
 * Asks the service afresh instead of reading the store. An answer without `me` says nothing about
 * the contract, so it throws rather than pass for a cancellation.
 */
async function isCancelled(id: Maybe<string>) {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_CONTRACT, {});
  if (!me) throw NETWORK_MESSAGE;
  // Gone means that no listed contract has this id. Other contracts may remain, and an answer
  // without a list counts as gone too.
  return !me.enable_payment_contract?.some((contract) => contract.id === id);
}

export default observer(function DisableContractContainer({
  navigation,
  route,
}: ScreenProps<'DisableContract'>) {
  const { cancelContract } = route.params;
  // The initializer runs once per mount, so the same form survives every render. The observer
  // wrapper redraws the screen when the form changes.
  const [form] = useState(() => new CancelForm());
  const sender = useSender();

  function submit() {
    // Read once per submission, so the request and the later isCancelled check speak of the same
    // contract even if the store changes in between.
    const contractId = rootStores.currentCustomerStore.enablePaymentContract[0]?.id;
    // Called without errors it reports success, and with a list, even an empty one, a refusal.
    // Going back comes first, so the caller's alert or waiting notice appears over its own screen.
    function leave(errors?: readonly string[]) {
      navigation.goBack();
      // A link can open this screen, but brings no function.
      cancelContract?.(errors);
    }
    sender.send<readonly string[] | null | undefined>(
      (answer, fail) => {
        keyboard.dismiss();
        // The notice shows as soon as the request has been started. showWaitingNotice returns the
        // function that hides it, and `finally` calls that on success and failure alike while
        // passing the result on.
        const notice = <ToastView message="正在发起解约" />;
        // After a failure the form stands as it was, for another try.
        disableCustomerContract(contractId, form.remark)
          .finally(showWaitingNotice(notice, { allowCancel: true }))
          .then(({ data }) => answer(data.DisableCustomerContract?.errors), fail);
      },
      {
        isDone: () => isCancelled(contractId),
        onDone: () => leave(),
        // The fallback to an empty list matters: with undefined the caller would take the refusal
        // for a success and start waiting for the contract to end.
        onRefusal: (_words, errors) => leave(errors ?? []),
      },
      (errors) => errors?.[0],
    );
  }

  // Cancel only goes back and never calls cancelContract, so the caller neither alerts nor polls.
  // Submit opens once the form is complete: at once for a reason without details, otherwise after
  // a sub-reason or some text.
  const buttons = (
    <ActionBar>
      <ActionButton isOutlined title="取消" onPress={() => navigation.goBack()} />
      <ActionButton title="确认提交" disabled={!form.isComplete} sender={sender} onPress={submit} />
    </ActionBar>
  );

  // Rows are matched to form.reason by identity, which works because the form keeps it as a plain
  // reference (observable.ref). The text box is given no value: choosing another reason unmounts
  // it while the form clears its text, so both start empty again.
  return (
    <TitledScreen title="取消免密支付">
      <KeyboardLiftScrollArea footer={buttons}>
        <AppImage
          source={require('@/assets/images/payments/contract_leaving.svg')}
          style={styles.picture}
        />
        <FormFields sender={sender} style={styles.form}>
          <Text style={styles.question}>造成你想要取消"免密支付"的原因是？</Text>
          {reasons.map((reason) => (
            <Fragment key={reason.title}>
              <ReasonToggleButton
                text={reason.title}
                isSelected={reason === form.reason}
                style={styles.reason}
                onPress={() => form.toggleReason(reason)}
              />
              {reason === form.reason && <SubReasonGroup form={form} />}
            </Fragment>
          ))}
          {form.reason?.asksForText && (
            <TextInput
              multiline
              maxLength={150}
              autoCorrect={false}
              placeholder="告诉我们取消免密支付的原因，我们会做的更好"
              placeholderTextColor={colors.textFaint}
              style={styles.textBox}
              onChangeText={(text) => form.write(text)}
            />
          )}
        </FormFields>
      </KeyboardLiftScrollArea>
    </TitledScreen>
  );
});

/**
 * textAlignVertical is for Android, where a tall multiline input would otherwise centre its text.
 */
const styles = StyleSheet.create({
  picture: { height: 123 },
  form: { gap: 12, paddingHorizontal: scaleSize(32), paddingVertical: 24 },
  question: {
    marginBottom: 8,
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
    textAlign: 'center',
  },
  reason: { height: 44 },
  textBox: {
    height: 110,
    padding: 12,
    borderRadius: radius.medium,
    fontSize: 13,
    color: colors.text,
    textAlignVertical: 'top',
    backgroundColor: colors.wash,
  },
});
