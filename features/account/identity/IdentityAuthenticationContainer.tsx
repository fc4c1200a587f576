/*
 * Collects name, identity number, telephone and SMS code, sends them for verification and lets
 * followVerdict decide where she goes next. All four texts live in one form object, which the rows
 * edit through field and findIdentityMistake checks before sending. While the request runs a
 * waiting notice covers the screen, and each way the request can end takes it down. When the
 * outcome has to be looked up instead of read from an answer, isVerified asks for her record.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { ToastView } from '@/common/ui/layers/ToastView';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { isValidCustomerTelephone } from '@/common/validators';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { findIdentityMistake, type IdentityForm } from './findIdentityMistake';
import { followVerdict, type Verdict } from './followVerdict';
import { IdentityCountDownButton } from './IdentityCountDownButton';
import { IdentityInputItem } from './IdentityInputItem';

/**
 * Passed to the sender as isDone. It reads the state from her record, so it can settle the matter
 * without the answer to the mutation.
 */
async function isVerified() {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME, {});
  // Without a record nothing is known, so this throws instead of returning false, which would
  // claim that she is not verified.
  if (!me) throw NETWORK_MESSAGE;
  return !!me.identity_verified;
}

/** The real-name check that the service asks for before some tote orders. */
export default function IdentityAuthenticationContainer({
  navigation,
}: ScreenProps<'IdentityAuthentication'>) {
  const { appStore, currentCustomerStore } = rootStores;
  // Verification and the request for a code have a sender each, so the confirm button follows only
  // the verification.
  const sender = useSender();
  const codeSender = useSender();
  // The initializer runs on the first render only, so a later change in the store does not
  // overwrite a number she has edited. A missing number becomes an empty string, which keeps the
  // input controlled.
  const [form, setForm] = useState<IdentityForm>(() => ({
    name: '',
    number: '',
    telephone: currentCustomerStore.simple_telephone ?? '',
    verificationCode: '',
  }));
  const { name, number, telephone, verificationCode } = form;

  // Builds the props that tie one row to one key of the form: field('number') yields the type, the
  // current form.number and a handler that writes back to number.
  const field = (type: keyof IdentityForm) => ({
    type,
    inputText: form[type],
    // The key comes from the closure, so the handler ignores its first argument. Updating from the
    // previous state keeps the other three texts, even when two changes land before a render.
    onPress: (_type: string, text: string) => setForm((typed) => ({ ...typed, [type]: text })),
  });

  const _sendVerificationCode = () => {
    if (!isValidCustomerTelephone(telephone)) {
      appStore.showToastWithOpacity('请输入正确的手机号');
      return false;
    }
    // The button receives this result, just as it receives false for an invalid number above.
    return codeSender.mutate(
      SERVICE_TYPES.common.MUTATION_GET_PHONE_CODE,
      { input: { telephone } },
      // She asks again once the count has run out.
    );
  };

  // Checks run before the notice goes up, so a mistake leaves only a toast and nothing to take
  // down.
  const verification = () => {
    keyboard.dismiss();
    const mistake = findIdentityMistake(form);
    if (mistake) return appStore.showToastWithOpacity(mistake);

    // Unless an answer says otherwise: only her record may tell.
    let verdict: Maybe<Verdict> = { verified: true, errors: null, error_codes: null };
    // Hiding comes before the isOpen test: the notice must go even if she has left the screen,
    // whereas navigation and alerts are only for a screen still open.
    const tell = (outcome: typeof verdict) => {
      hideNotice();
      if (sender.isOpen) followVerdict(outcome, navigation);
    };
    // tell refers to hideNotice above its declaration. That works because tell is first called
    // from the callbacks below, after this line has run; calling it earlier would throw.
    const hideNotice = showWaitingNotice(<ToastView message="系统正在认证，请稍后" dim={0.3} />);
    sender.mutate(
      SERVICE_TYPES.me.MUTAITON_IDENTITY_AUTHENTICATION,
      { input: { name, telephone, id_number: number, verification_code: verificationCode } },
      {
        isDone: isVerified,
        // An answer replaces the assumed success, even when it is null, and followVerdict then
        // does nothing with it.
        onAnswer({ IdentityAuthentication: answer }) {
          verdict = answer;
        },
        // The arrow reads verdict when it is called. Passing the value directly would freeze the
        // assumed success from above.
        onDone: () => tell(verdict),
        // The refusal's own payload is handed on instead of the ready-made words, because
        // followVerdict chooses by its error codes.
        onRefusal: (_words, { IdentityAuthentication: refusal }) => tell(refusal),
        onFailure: hideNotice,
      },
    );
  };

  return (
    <TitledScreen title="实名认证">
      <AboveKeyboard style={styles.page}>
        <FormScrollView roomBelowField={90} contentContainerStyle={styles.content}>
          <AppImage
            source={require('@/assets/images/account/identity_banner.webp')}
            style={styles.banner}
          />
          <View style={styles.form}>
            <IdentityInputItem text="身份证姓名" {...field('name')} />
            <IdentityInputItem text="身份证号码" {...field('number')} />
            <IdentityInputItem text="手机号码" {...field('telephone')} />
            <IdentityInputItem text="验证码" {...field('verificationCode')}>
              <IdentityCountDownButton onPress={_sendVerificationCode} />
            </IdentityInputItem>
            <Button
              title="立即认证"
              sender={sender}
              style={styles.button}
              onPress={() => requireSignIn() && verification()}
            />
          </View>
          <Text style={styles.note}>{'中国港澳台居民及海外人士\n请直接联系客服进行实名认证'}</Text>
        </FormScrollView>
      </AboveKeyboard>
    </TitledScreen>
  );
}

/**
 * content and form both grow, so on a tall screen the form takes the spare height and the note is
 * pushed to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  banner: { height: scaleSize(120) },
  form: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 8 },
  button: { marginVertical: 32 },
  note: {
    marginBottom: 60,
    fontSize: fontSize.small,
    lineHeight: 20,
    color: colors.textFaint,
    textAlign: 'center',
  },
});
