/*
 * Draws a filled or outlined button that turns pale and stops answering while it is disabled or
 * busy. Busy comes from the `isBusy` prop or from a `sender`, and because the component is an
 * `observer`, a change of an observable `sender.isBusy` redraws it without the parent's help.
 * `title` stays the accessible name even when `children` are drawn in its place.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, radius, space } from '../../theme';
import { Spinner } from '../motion/Spinner';
import { Text } from '../text/Text';
import { fadesWhole, pale } from './pale';
import { Touchable } from './Touchable';

export interface ButtonProps {
  title: string;
  /** The title in several sizes. */
  children?: ReactNode;
  testID?: string;
  onPress?(): void;
  /** Drawn pale. */
  disabled?: boolean;
  /** Pale, deaf to taps, and with a spinner. */
  isBusy?: boolean;
  /** The button is busy while this one sends. */
  sender?: { isBusy: boolean };
  /** The lesser of two buttons. */
  isOutlined?: boolean;
  isBold?: boolean;
  /** A sign beside the title. */
  before?: ReactNode;
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Button = observer(({ title, onPress, isOutlined, style, ...props }: ButtonProps) => {
  // Read the sender here, during render, or MobX won't track it. While the `isBusy` prop is true
  // the sender is skipped, which can't change the result.
  const isBusy = props.isBusy || !!props.sender?.isBusy;
  // Busy counts as disabled, so a second tap can't start another sending.
  const disabled = props.disabled || isBusy;
  const spinnerColor = isOutlined ? colors.textSoft : colors.white;
  return (
    <Touchable
      {...fadesWhole}
      testID={props.testID}
      aria-label={title}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, disabled && pale, style]}
    >
      {props.before}
      <Text style={[styles.title, isOutlined && styles.darkTitle, props.isBold && styles.bold]}>
        {props.children ?? title}
      </Text>
      {props.after}
      {isBusy && (
        <Spinner type="circle" size={SPINNER_SIZE} color={spinnerColor} style={styles.spinner} />
      )}
    </Touchable>
  );
});

const GAP = 6;
/**
 * The spinner's margin is -14 - 6 = -20, which cancels its own width and the gap before it.
 */
const SPINNER_SIZE = 14;

const styles = StyleSheet.create({
  button: {
    minWidth: 160,
    flexDirection: 'row',
    gap: GAP,
    height: 44,
    paddingHorizontal: space.large,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#ccc', backgroundColor: colors.white },
  // It takes no room, so that the title stays.
  spinner: { marginRight: -SPINNER_SIZE - GAP },
  title: { fontSize: fontSize.body, color: colors.white },
  bold: { fontWeight: '700' },
  darkTitle: { color: colors.textSoft },
});
