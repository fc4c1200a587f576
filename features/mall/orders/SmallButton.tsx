import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { touchSlop } from '@/common/platform/gestures/touchSlop';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

interface Props {
  title: string;
  isMain?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function SmallButton({ title, isMain, style, onPress }: Props) {
  return (
    <Touchable
      {...touchSlop(5)}
      style={[styles.button, isMain && styles.main, style]}
      onPress={onPress}
    >
      <Text style={[styles.title, isMain && styles.mainTitle]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 80,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 2,
  },
  main: { borderColor: colors.accent },
  title: { fontSize: fontSize.small, color: colors.textSoft },
  mainTitle: { color: colors.accent },
});
