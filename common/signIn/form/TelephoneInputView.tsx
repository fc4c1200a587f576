import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import type { Maybe } from '@/stores/records';
import { AnalyticsTracker } from '../../analytics/AnalyticsTracker';
import { scaleSize } from '../../ui/scaleSize';
import { isValidCustomerTelephone } from '../../validators';
import { alertMessage, autoCheckVerificationCode, type HashCode } from '../loginService';
import { CountDownButton } from './CountDownButton';
import { FloatingLabelInput, type FloatingLabelInputHandle } from './FloatingLabelInput';

const TELEPHONE_LENGTH = 11;
const SHORTEST_CODE = 4;

interface Props {
  disabled: boolean;
  telephone: string;
  verificationCode: string;
  hashCode: Maybe<HashCode>;
  updateDisabledStatus?(disabled: boolean): void;
  updateTelephone?(telephone: string): void;
  /** Stores the code, then calls `then`. */
  updateVerificationCode?(code: string, then: () => void): void;
  /** Calls `then` once the code is on its way. Tells whether the request left. */
  sendVerificationCode(then: () => void): boolean;
  doSignIn?(): void;
}

const report = (id: string, mobile: string) =>
  AnalyticsTracker.onEvent({ id, attributes: { mobile } });

/** The fields for her number and her code. The right code signs her in without a tap. */
export function TelephoneInputView({ disabled, telephone, verificationCode, ...props }: Props) {
  const codeInput = useRef<FloatingLabelInputHandle>(null);

  const onChangeTelephone = (text: string) => {
    const isComplete = text.length >= TELEPHONE_LENGTH;
    props.updateTelephone?.(text);
    props.updateDisabledStatus?.(!isComplete);
    if (!isComplete) return;
    keyboard.dismiss();
    report('mobile_11_full', text);
  };

  const onChangeCode = (code: string) => {
    props.updateVerificationCode?.(code, () => {
      if (code.length < SHORTEST_CODE || !autoCheckVerificationCode(code, props.hashCode)) return;
      keyboard.dismiss();
      props.doSignIn?.();
      report('sms_signin_verify', telephone);
    });
  };

  const sendCode = () => {
    if (!isValidCustomerTelephone(telephone)) {
      alertMessage('请输入正确的手机号码');
      return false;
    }
    const isSent = props.sendVerificationCode(() => {
      report('sms_signin_sent', telephone);
      codeInput.current?.focus();
    });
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
          editable={!disabled}
          value={verificationCode}
          onChangeTextValue={onChangeCode}
        />
        <CountDownButton
          time={60}
          text="发送验证码"
          disabled={disabled}
          onPress={sendCode}
          onChange={(seconds) => (seconds > 0 ? `${seconds}秒` : '')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { marginTop: scaleSize(60, { maxLock: true }) },
  // The field's line lies at the row's lower edge, so that the send button clears it.
  field: { height: 50, marginHorizontal: 36, marginBottom: 10, justifyContent: 'flex-end' },
});
