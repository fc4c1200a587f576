/*
 * Connects the number and code fields and the send button to the form state, which holds the
 * values and makes the requests. Typing goes first into the form, then is checked: a whole number
 * closes the keyboard, and a code that passes the local check starts the sign-in. Sending a code
 * needs a valid number, and its answer moves the focus to the code field.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { AnalyticsTracker } from '../../analytics/AnalyticsTracker';
import { scaleSize } from '../../ui/scaleSize';
import { isValidCustomerTelephone } from '../../validators';
import { alertMessage, autoCheckVerificationCode } from '../smsInput';
import { CountDownButton } from './CountDownButton';
import { FloatingLabelInput, type FloatingLabelInputHandle } from './FloatingLabelInput';
import type { LoginFormState } from './LoginFormState';

const SHORTEST_CODE = 4;

const report = (id: string, mobile: string) =>
  AnalyticsTracker.onEvent({ id, attributes: { mobile } });

/** The fields for her number and her code. The right code signs her in without a tap. */
export const TelephoneInputView = observer(({ form }: { form: LoginFormState }) => {
  const { telephone, verificationCode, hasWholeTelephone } = form;
  const codeInput = useRef<FloatingLabelInputHandle>(null);

  // Whether the number is whole is read from the form after the update, since the value taken at
  // render is still the former one. For the same reason the report uses `text`.
  const onChangeTelephone = (text: string) => {
    form.updateTelephone(text);
    if (!form.hasWholeTelephone) return;
    keyboard.dismiss();
    report('mobile_11_full', text);
  };

  const onChangeCode = (code: string) => {
    form.updateVerificationCode(code);
    // Fewer than four characters are never checked. From the fourth on, each change is compared
    // with the hash of the last code sent.
    if (code.length < SHORTEST_CODE || !autoCheckVerificationCode(code, form.hashCode)) return;
    keyboard.dismiss();
    // The form still makes its own checks, so an unticked agreement stops the sign-in here too.
    form.doSignIn();
    report('sms_signin_verify', telephone);
  };

  // Tells the button whether a request left; an invalid number gives false after an alert.
  const sendCode = () => {
    if (!isValidCustomerTelephone(telephone)) {
      alertMessage('请输入正确的手机号码');
      return false;
    }
    // The callback runs on the service's answer, and only if the form is still open. It reports
    // the number the code was asked for, even if the field has changed since.
    const isSent = form.sendVerificationCode(() => {
      report('sms_signin_sent', telephone);
      codeInput.current?.focus();
    });
    // Counted when the request leaves, whereas the event above waits for the answer.
    if (isSent) AnalyticsTracker.onEvent({ id: 'sms_signin' });
    return isSent;
  };

  return (
    <View style={styles.fields}>
      <View style={styles.field}>
        <FloatingLabelInput
          placeholder="你的手机号码"
          number="telephone"
          value={telephone}
          onChangeTextValue={onChangeTelephone}
        />
      </View>
      <View style={styles.field}>
        <FloatingLabelInput
          ref={codeInput}
          placeholder="接收到的验证码"
          number="smsCode"
          editable={hasWholeTelephone}
          value={verificationCode}
          onChangeTextValue={onChangeCode}
        />
        <CountDownButton
          time={60}
          text="发送验证码"
          disabled={!hasWholeTelephone}
          onPress={sendCode}
          onChange={(seconds) => (seconds > 0 ? `${seconds}秒` : '')}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  fields: { marginTop: scaleSize(60, { maxLock: true }) },
  // The field's line lies at the row's lower edge, so that the send button clears it.
  field: { height: 50, marginHorizontal: 36, marginBottom: 10, justifyContent: 'flex-end' },
});
