/*
 * Sets an icon before a note that takes the rest of the row and wraps there.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Icon, type IconName } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from './toteLook';

/** A small text behind a sign. Nothing without a text. */
export function IconLine({ icon, text }: { icon: IconName; text: string | null }) {
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Icon name={icon} size={14} color={colors.textFaint} style={styles.icon} />
      <Text style={[toteLook.note, toteLook.fill]}>{text}</Text>
    </View>
  );
}

/**
 * The icon is 14 high and a line of the note 18, so a margin of 2 centres it on the first line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  icon: { marginTop: 2 },
});
