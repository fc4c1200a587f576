/*
 * Fills the screen with a centred message and one button, keeping no state of its own: a press
 * goes straight to `onRetry`, so bringing back what failed is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';

export function ErrorPage({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <Text style={styles.message}>页面出了点问题</Text>
      <Button title="重试" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.large,
    backgroundColor: colors.white,
  },
  message: { fontSize: fontSize.large, color: colors.text },
});
