/*
 * Draws a short pressable text followed by an arrow. Title and arrow share one colour, and a
 * disabled link keeps its text but loses the arrow.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import type { IconName } from '@/common/ui/pictures/Icon';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

interface Props {
  title: string;
  onPress(): void;
  /** Then it has no arrow. */
  disabled?: boolean;
  /**
   * Can be replaced when the press does not lead onwards, as the up and down arrows of a fold do.
   */
  arrow?: IconName;
  color?: string;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}

/** A small text that leads somewhere. */
export function ArrowLink({
  title,
  arrow = 'arrow-forward',
  color = colors.textSoft,
  style,
  ...props
}: Props) {
  // The remaining props, onPress, disabled and hitSlop, go straight to Touchable. The caller's
  // style comes last and so wins.
  return (
    <Touchable {...props} style={[styles.link, style]}>
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {title}
      </Text>
      {!props.disabled && <Icon name={arrow} size={14} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSize.small },
});
