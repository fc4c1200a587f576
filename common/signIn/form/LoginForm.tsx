/*
 * Lays out the SMS sign-in form and connects its parts to one LoginFormState. The parts get values
 * and methods of that object, and as an observer the form renders again when a value it has read
 * changes. Opening a page and the local telephone way are left to the parent.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '../../ui/edges/AboveKeyboard';
import { BottomBar } from '../../ui/edges/BottomBar';
import { FormScrollView } from '../../ui/edges/FormScrollView';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';
import { AgreementRow } from './AgreementRow';
import { LoginFormState } from './LoginFormState';
import { LoginInterFace } from './LoginInterFace';
import { SignInButton } from './SignInButton';
import { TelephoneInputView } from './TelephoneInputView';

interface Props {
  /**
   * With neither this nor the next one set, the block of other ways to sign in is left out.
   */
  isWechatInstalled: boolean;
  visibleLocalTelephone: boolean;
  onClickLocalTelephone(): void;
  onOpenPage(uri: string): void;
}

/**
 * Everything but `onOpenPage` is handed on to LoginInterFace, so a prop added to Props would reach
 * it too.
 */
export const LoginForm = observer(({ onOpenPage, ...otherWays }: Props) => {
  // Created once for each mounted form, so a form mounted anew starts with a new state.
  const [form] = useState(() => new LoginFormState());
  // The flag is set in the effect, not just cleared by it: React may run cleanup and effect again
  // on the same form, which must then count as mounted.
  useEffect(() => {
    form.isMounted = true;
    return () => {
      form.isMounted = false;
    };
  }, [form]);

  // The form's methods are passed on without their object, so LoginFormState has to keep them
  // bound. The button counts as busy during either way of signing in, but is told separately when
  // it is the telephone.
  return (
    <AboveKeyboard style={styles.form}>
      <FormScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View style={styles.titles}>
          <Text style={styles.title}>SIGN IN</Text>
          <Text role="heading" style={styles.subtitle}>
            手机号快捷登入
          </Text>
        </View>
        <TelephoneInputView form={form} />
        <SignInButton
          isLogin={form.isWechatLogin || form.isTelephoneLogin}
          isTelephoneLogin={form.isTelephoneLogin}
          doSignIn={form.doSignIn}
        />
        <AgreementRow
          checked={form.checked}
          isMissed={form.isAgreementMissed}
          onToggle={form.toggleAgreement}
          onOpenPage={onOpenPage}
        />
        {(otherWays.visibleLocalTelephone || otherWays.isWechatInstalled) && (
          <LoginInterFace {...otherWays} onClickWeChat={form.doWeChatSignIn} />
        )}
        <BottomBar />
      </FormScrollView>
    </AboveKeyboard>
  );
});

/**
 * Where scaleSize(40) comes out below 40, the margin is scaleSize(20), so a small screen gives up
 * half the gap and leaves more room for the fields. Otherwise it is scaleSize(40). This is worked
 * out once, when the module loads.
 */
const TITLE_GAP = 40;

const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { flexGrow: 1 },
  titles: {
    marginTop: scaleSize(scaleSize(TITLE_GAP) < TITLE_GAP ? TITLE_GAP / 2 : TITLE_GAP),
    alignItems: 'center',
    gap: 8,
  },
  title: { fontSize: 24, fontWeight: '700', letterSpacing: 2, color: '#333' },
  subtitle: { fontSize: 14, fontWeight: '700', letterSpacing: 1, color: '#333' },
});
