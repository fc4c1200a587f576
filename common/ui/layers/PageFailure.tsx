/*
 * Draws a centred picture with a title over its parent's whole area, with a hint and a button
 * where they are given. `PageFailure` is one use of `PageNote`: it adds a white ground and lets
 * the presence of `onRetry` decide both the hint and the button. In both, the caller's `style`
 * comes last and so wins over the styles set here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Button, type ButtonProps } from '../buttons/Button';
import { AppImage } from '../pictures/AppImage';
import { Text } from '../text/Text';

interface NoteProps {
  title: string;
  /**
   * An empty text counts as none, so no bare line with its margin is left.
   */
  hint?: string;
  /**
   * A `style` in here has no effect, because the one set below comes after the spread.
   */
  button?: ButtonProps;
  style?: StyleProp<ViewStyle>;
}

/** Fills a page that has nothing to show. */
export function PageNote({ title, hint, button, style }: NoteProps) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, style]}>
      <AppImage source={require('@/assets/images/alert/page_failed.svg')} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
      {button && <Button {...button} style={styles.button} />}
    </View>
  );
}

interface FailureProps extends Pick<NoteProps, 'style'> {
  /** Without it the address itself is at fault. */
  onRetry?(): void;
}

/** Covers a page that didn't load. */
export const PageFailure = ({ onRetry, style }: FailureProps) => (
  <PageNote
    style={[styles.white, style]}
    title="页面暂时无法打开"
    hint={onRetry ? '请检查网络后再试一次' : '链接可能已经失效'}
    button={onRetry && { title: '重新加载', onPress: onRetry }}
  />
);

const styles = StyleSheet.create({
  cover: {
    paddingBottom: 80,
    alignItems: 'center',
    justifyContent: 'center',
  },
  white: { backgroundColor: colors.white },
  picture: { width: 120, height: 120 },
  title: { marginTop: space.large, fontSize: fontSize.large, color: colors.text },
  hint: { marginTop: space.small, fontSize: fontSize.body, color: colors.textFaint },
  button: { marginTop: space.large },
});
