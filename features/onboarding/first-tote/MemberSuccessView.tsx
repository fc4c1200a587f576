/*
 * Lays out a success page from its props: a picture, a title, an optional message and one button.
 * The message steers more than its own text, as it also brings the accent line and decides the
 * button's look. Where the button leads is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /**
   * The number that require gives for a bundled image, so a picture's address does not fit here.
   */
  picture: number;
  title: string;
  /** What comes next. Without it the button is a plain way back. */
  message?: string;
  button: string;
  onPress(): void;
}

/**
 * An empty message counts as none: line and text are left out and the button is outlined. With a
 * message the button is filled, which marks it as the step to take.
 */
export function MemberSuccessView({ picture, title, message, button, onPress }: Props) {
  return (
    <SafeAreaView style={styles.screen}>
      <AppImage source={picture} resizeMode="contain" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!!message && (
        <>
          <View style={styles.line} />
          <Text style={styles.message}>{message}</Text>
        </>
      )}
      <Button title={button} isOutlined={!message} style={styles.button} onPress={onPress} />
    </SafeAreaView>
  );
}

/**
 * The message is centred line by line, so the line breaks that callers write into it shape the
 * text.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  picture: { width: scaleSize(200), height: scaleSize(160) },
  title: { marginTop: 28, fontSize: 22, fontWeight: '600', color: colors.text },
  line: { width: 28, height: 2, marginVertical: 20, backgroundColor: colors.accent },
  message: { fontSize: fontSize.body, lineHeight: 24, color: colors.textSoft, textAlign: 'center' },
  button: { width: scaleSize(220), marginTop: 48, marginBottom: 60 },
});
