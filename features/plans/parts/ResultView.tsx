/*
 * Draws a closing page from its props: a picture, a title, an optional message and a button. It
 * knows nothing of what has ended; the caller supplies the words and what the button does.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from './look';
import { PillButton } from './PillButton';

interface Props {
  /**
   * Chooses the picture and nothing else, and leaving it out means success. A caller that reports
   * a failure must also pass words that fit.
   */
  isFailure?: boolean;
  title: string;
  message?: Maybe<string>;
  buttonTitle: string;
  onPress(): void;
}

/** How a change or an upgrade ended, and the one way on. */
export function ResultView({ isFailure, title, message, buttonTitle, onPress }: Props) {
  // Both paths are written out because the bundler resolves `require` while building and can't
  // follow a path put together at run time.
  const picture = isFailure
    ? require('@/assets/images/alert/fail.svg')
    : require('@/assets/images/alert/contract_success.svg');
  return (
    <View style={styles.view}>
      <AppImage source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      {!!message && <Text style={[look.note, styles.message]}>{message}</Text>}
      <PillButton isOutlined title={buttonTitle} style={styles.button} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingTop: 96, paddingHorizontal: 40 },
  picture: { width: 76, height: 76 },
  title: { marginTop: 24, fontSize: fontSize.title, fontWeight: '600', color: colors.textSoft },
  message: { marginTop: 12, lineHeight: 18, textAlign: 'center' },
  button: { width: 168, marginTop: 40 },
});
