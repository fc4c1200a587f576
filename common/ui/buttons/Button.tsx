import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, radius, space } from '../../theme';
import { Spinner } from '../motion/Spinner';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

export interface ButtonProps {
  title: string;
  /** The title in several sizes. */
  children?: ReactNode;
  testID?: string;
  onPress?(): void;
  /** Drawn pale. */
  disabled?: boolean;
  /** While this one sends, the button is pale, deaf to taps and has a spinner. */
  sender?: { isBusy: boolean };
  /** The lesser of two buttons. */
  isOutlined?: boolean;
  isBold?: boolean;
  /** A sign or a spinner beside the title. */
  before?: ReactNode;
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Button = observer(({ title, onPress, isOutlined, style, ...props }: ButtonProps) => {
  const isSending = !!props.sender?.isBusy;
  const disabled = props.disabled || isSending;
  const spinnerColor = isOutlined ? colors.textSoft : colors.white;
  return (
    <Touchable
      testID={props.testID}
      aria-label={title}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, disabled && styles.pale, style]}
    >
      {props.before}
      <Text style={[styles.title, isOutlined && styles.darkTitle, props.isBold && styles.bold]}>
        {props.children ?? title}
      </Text>
      {isSending ? <Spinner type="circle" size={14} color={spinnerColor} /> : props.after}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    minWidth: 160,
    flexDirection: 'row',
    gap: 6,
    height: 44,
    paddingHorizontal: space.large,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#ccc', backgroundColor: colors.white },
  pale: { opacity: 0.4 },
  title: { fontSize: fontSize.body, color: colors.white },
  bold: { fontWeight: '700' },
  darkTitle: { color: colors.textSoft },
});
