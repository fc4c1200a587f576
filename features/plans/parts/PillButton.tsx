/*
 * Draws a rounded button with one line of text, filled with the accent colour unless it is
 * outlined. It holds no state and passes a press straight on.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

interface Props {
  title: string;
  isOutlined?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function PillButton({ title, isOutlined, style, onPress }: Props) {
  // The caller's style comes last and so wins over the button's own, as with the fixed width that
  // ResultView gives.
  return (
    <Touchable style={[styles.button, !isOutlined && styles.filled, style]} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.title, !isOutlined && styles.white]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * Both looks keep the border, so they are equal in size. The radius is half the height of 44;
 * change the two together to keep the ends round.
 */
const styles = StyleSheet.create({
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.accent,
  },
  filled: { backgroundColor: colors.accent },
  title: { fontSize: fontSize.body, fontWeight: '600', color: colors.accent },
  white: { color: colors.white },
});
