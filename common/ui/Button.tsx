import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface Props {
  title: string;
  onPress(): void;
  /** Drawn pale. */
  disabled?: boolean;
  /** The lesser of two buttons. */
  isOutlined?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Button({ title, onPress, disabled, isOutlined, style }: Props) {
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, disabled && styles.pale, style]}
    >
      <Text style={[styles.title, isOutlined && styles.darkTitle]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 160,
    height: 44,
    paddingHorizontal: space.large,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  outlined: { borderWidth: 1, borderColor: '#ccc', backgroundColor: colors.white },
  pale: { opacity: 0.4 },
  title: { fontSize: fontSize.body, color: colors.white },
  darkTitle: { color: colors.textSoft },
});
