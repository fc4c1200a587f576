/*
 * Shows the main sign-in button, which while a sign-in runs is disabled, names the kind under way
 * and turns a spinner. It keeps no state: both flags come from the parent, and the tap goes
 * straight back to it.
 */
import { StyleSheet } from 'react-native';
import { colors, radius, space } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Spinner } from '../../ui/motion/Spinner';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';

interface Props {
  /** A sign-in is running. */
  isLogin: boolean;
  /** The one that is running is by SMS, not by WeChat. */
  isTelephoneLogin: boolean;
  doSignIn(): void;
}

export function SignInButton({ isLogin, isTelephoneLogin, doSignIn }: Props) {
  // Worked out even when idle, but shown only with isLogin. So isTelephoneLogin being false means
  // WeChat only while a sign-in is running; otherwise the label is the plain one.
  const busyLabel = isTelephoneLogin ? '登入中' : '微信登入中';
  return (
    <Touchable disabled={isLogin} style={styles.button} onPress={doSignIn}>
      <Text style={styles.label}>{isLogin ? busyLabel : '登入'}</Text>
      {isLogin && <Spinner type="circle" size={16} color={colors.white} style={styles.spinner} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    marginHorizontal: 36,
    marginTop: scaleSize(30, { maxLock: true }),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.highlight,
  },
  // It takes no room, so that the label stays.
  spinner: { marginRight: -16 - space.small },
  label: { fontSize: 15, fontWeight: '700', letterSpacing: 1, color: colors.white },
});
