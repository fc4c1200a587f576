/*
 * Lets her type a telephone number and an SMS code and hands both to bind from useBinding. The
 * form holds three pieces of state: the number, the code, and hashCode, which records how far the
 * request for a code has come. The send button fills hashCode, typing in the code field tests
 * against it, and the confirm button passes all three to findMistake before it binds. Requesting a
 * code and binding go through two separate senders, so each reports its own progress and failures.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { CountDownButton } from '@/common/signIn/form/CountDownButton';
import { FloatingLabelInput } from '@/common/signIn/form/FloatingLabelInput';
import { autoCheckVerificationCode, findMistake, type HashCode } from '@/common/signIn/smsInput';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { isValidCustomerTelephone } from '@/common/validators';
import { keyboard } from '@/platform/device/keyboard';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { PageHeading } from '../PageHeading';
import { showNotice } from '../showNotice';
import { useBinding } from './useBinding';

/**
 * The send button stays disabled unless the number has exactly 11 characters. Length alone does
 * not make it valid, so _sendVerificationCode checks the number again when pressed.
 */
const TELEPHONE_LENGTH = 11;
/**
 * Shorter input is stored without a check or notice: "123" just waits, while "1234" goes through
 * the early check.
 */
const SHORTEST_CODE = 4;

/** Binds a mobile number to her account, or replaces the bound one. */
function BindPhoneContainer(props: ScreenProps<'BindPhone'>) {
  // An empty or absent number selects the title for a first binding, any other the title for a
  // replacement, with the old number as its note.
  const boundTelephone = rootStores.currentCustomerStore.telephone;
  // This sender belongs to the binding alone. FormFields and the confirm button share it, while
  // the request for a code runs on codeSender.
  const { bind, sender } = useBinding(props);
  const codeSender = useSender();
  const [telephone, setTelephone] = useState('');
  const [code, setCode] = useState('');
  // null means no code has been asked for yet. An empty object means one was asked for but no
  // digest is at hand, so the early check has nothing to compare with.
  const [hashCode, setHashCode] = useState<HashCode | null>(null);

  // The result goes back to CountDownButton: false for a number that fails validation, otherwise
  // whatever mutate returned.
  const _sendVerificationCode = () => {
    if (!isValidCustomerTelephone(telephone)) {
      showNotice('请输入正确的手机号码');
      return false;
    }
    const isSent = codeSender.mutate(
      SERVICE_TYPES.common.MUTATION_GET_PHONE_CODE,
      { input: { telephone } },
      {
        // An answer without SendVerificationCode becomes an empty object, not null, because null
        // would tell her to request a code she has already requested.
        onAnswer: (answer) => setHashCode(answer.SendVerificationCode ?? {}),
        // She asks again once the count has run out.
        failureText: null,
        // codeSender.isOpen is read when the failure arrives, not when the request is sent, so a
        // late failure shows no notice once the sender is closed.
        onFailure: (message) => codeSender.isOpen && showNotice(message),
      },
    );
    // The new code may be here before this answer, and the last one's digest would call it wrong.
    if (isSent) setHashCode({});
    return isSent;
  };

  // Early word only: the service decides.
  const _userPasswordInput = (text: string) => {
    // The text is stored before any check, so the field keeps showing what she typed even when a
    // notice follows.
    setCode(text);
    if (text.length < SHORTEST_CODE) return;
    // This return also skips the dismissal below, so the keyboard stays up when no code has been
    // requested.
    if (!hashCode) return showNotice('请获取你的验证码');
    // Only an outright false brings the notice; any other result passes silently. The keyboard is
    // put away in both cases.
    if (autoCheckVerificationCode(text, hashCode) === false) showNotice('验证码有误');
    keyboard.dismiss();
  };

  const _updateCustomer = () => {
    keyboard.dismiss();
    // findMistake sees the same hashCode as the early check, including null when no code was
    // requested. Any text it returns is shown and nothing is sent.
    const mistake = findMistake(telephone, code, hashCode);
    if (mistake) showNotice(mistake);
    else bind(telephone, code);
  };

  // On the confirm button requireSignIn runs first, and a falsy result from it stops the press
  // before the form is even checked.
  return (
    <TitledScreen hasBottomLine={false}>
      <AboveKeyboard style={styles.page}>
        <FormScrollView roomBelowField={100}>
          <PageHeading title={boundTelephone ? '更换手机号' : '绑定手机号'} note={boundTelephone} />
          <View style={styles.form}>
            <FormFields sender={sender} style={styles.fields}>
              <View style={styles.field}>
                <FloatingLabelInput
                  placeholder="你的手机号码"
                  number="telephone"
                  leftPadding={-15}
                  value={telephone}
                  onChangeTextValue={setTelephone}
                />
              </View>
              <View style={styles.field}>
                <FloatingLabelInput
                  placeholder="接收到的验证码"
                  number="smsCode"
                  leftPadding={-15}
                  value={code}
                  onChangeTextValue={_userPasswordInput}
                />
                <CountDownButton
                  time={60}
                  text="发送验证码"
                  disabled={telephone.length !== TELEPHONE_LENGTH}
                  onPress={_sendVerificationCode}
                  onChange={(seconds) => (seconds > 0 ? `${seconds}秒` : '')}
                />
              </View>
            </FormFields>
            <Button
              title="确认绑定"
              sender={sender}
              style={styles.button}
              onPress={() => requireSignIn() && _updateCustomer()}
            />
            <PhoneLinkText style={styles.help}>
              {`号码已绑定其他账号，或无法接收验证码？\n请致电客服：${settings.customerService.telephone}`}
            </PhoneLinkText>
          </View>
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

/**
 * observer redraws the screen when an observable read during rendering changes, which the read of
 * the bound telephone relies on.
 */
export default observer(BindPhoneContainer);

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 20, gap: 14 },
  fields: { gap: 14 },
  field: { height: 50, justifyContent: 'flex-end' },
  button: { marginTop: 26 },
  help: {
    fontSize: fontSize.small,
    lineHeight: 20,
    color: colors.textFaint,
    textAlign: 'center',
  },
});
