/*
 * Draws the heading of a tip, with an info icon if asked for, and declares the props that the tip
 * cards have in common.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../parts/toteLook';

export interface TipProps {
  code: string;
  /**
   * `Notice` leaves out its text line when this is null.
   */
  message: string | null;
  onClick(): void;
}

interface Props {
  title: string;
  hasIcon?: boolean;
  color?: string;
}

/**
 * The colour goes to icon and text alike; it stands last in the text's style array, so it wins
 * over `toteLook.title`.
 */
export function TipTitle({ title, hasIcon, color = colors.text }: Props) {
  return (
    <View style={[toteLook.row, styles.row]}>
      {hasIcon && <Icon name="info" size={16} color={color} />}
      <Text style={[toteLook.title, { color }]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 5 },
});
