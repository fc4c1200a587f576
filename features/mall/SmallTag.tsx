import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** Names the kind of an offer, in front of its text. */
export function SmallTag({ text }: { text: string }) {
  return (
    <View style={styles.tag}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 3, borderRadius: radius.small, backgroundColor: colors.accent },
  text: { fontSize: 10, lineHeight: 16, color: colors.white },
});
