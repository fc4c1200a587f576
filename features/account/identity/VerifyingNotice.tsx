/*
 * Draws a backdrop with a white card that holds a spinner and the message that verification is
 * running; it has no state or timer, so whatever renders it decides how long it stays.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Backdrop } from '@/common/ui/Backdrop';
import { Spinner } from '@/common/ui/Spinner';
import { Text } from '@/common/ui/Text';

export function VerifyingNotice() {
  return (
    <Backdrop>
      <View style={styles.card}>
        <Spinner type="circle" size={24} color={colors.accent} />
        <Text style={styles.text}>系统正在认证，请稍后</Text>
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: space.large,
    alignItems: 'center',
    gap: space.medium,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  text: { fontSize: fontSize.body, color: colors.textSoft },
});
