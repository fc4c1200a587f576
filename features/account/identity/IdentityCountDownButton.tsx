/*
 * Sets CountDownButton to a count of 60 in a fixed-width place at the row's end, labelling the
 * remainder as "59S" and leaving it blank at zero.
 */
import { StyleSheet, View } from 'react-native';
import { CountDownButton } from '@/common/signIn/form/CountDownButton';

export function IdentityCountDownButton({ onPress }: { onPress(): boolean }) {
  return (
    <View style={styles.place}>
      <CountDownButton
        time={60}
        text="发送验证码"
        onPress={onPress}
        onChange={(seconds) => (seconds > 0 ? `${seconds}S` : '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 100, alignSelf: 'stretch' },
});
