/*
 * Draws a button of a fixed height in one of three looks. The look picks the frame from the styles
 * and the text colour from TEXT_COLORS, and onPress decides between a touchable and a plain View.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { touchSlop } from '@/common/platform/gestures/touchSlop';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

interface Props {
  title: string;
  /**
   * A new look needs a key in TEXT_COLORS and one in the styles, since both are indexed by it.
   */
  look?: 'plain' | 'accent' | 'filled';
  /** Without it the touch goes to what lies around. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

const TEXT_COLORS = { plain: colors.textSoft, accent: colors.accent, filled: colors.white };

export function SmallButton({ title, look = 'plain', onPress, style }: Props) {
  // Later styles win: the look sets the border colour that the base leaves out, and the caller can
  // override both.
  const frame = [styles.button, styles[look], style];
  const label = (
    <Text numberOfLines={1} style={[styles.title, { color: TEXT_COLORS[look] }]}>
      {title}
    </Text>
  );
  if (!onPress) return <View style={frame}>{label}</View>;
  return (
    <Touchable {...touchSlop(3)} style={frame} onPress={onPress}>
      {label}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 30,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
  },
  plain: { borderColor: '#d9d9d9' },
  accent: { borderColor: colors.accent },
  filled: { borderColor: colors.accent, backgroundColor: colors.accent },
  title: { fontSize: fontSize.small },
});
