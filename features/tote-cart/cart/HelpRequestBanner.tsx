/*
 * Shows a message in a green line with a check mark.
 */
import { StyleSheet, View } from 'react-native';
import { fontSize, space } from '@/common/theme';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

const GREEN = '#3f9d62';

export function HelpRequestBanner({ message }: { message: Maybe<string> }) {
  // Null, undefined and an empty text all render nothing, so the caller can pass the message on
  // unchecked and no empty strip with its bottom margin is left behind.
  if (!message) return null;
  return (
    <View style={styles.line}>
      <Icon name="check-circle" size={16} color={GREEN} />
      <Text style={styles.text}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingHorizontal: space.small,
    paddingVertical: 4,
    backgroundColor: '#eef8f1',
  },
  text: { flex: 1, fontSize: fontSize.small, lineHeight: 18, color: GREEN },
});
