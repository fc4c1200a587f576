import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '../theme';
import { Backdrop } from './Backdrop';
import { Spinner } from './Spinner';
import { Text } from './Text';

/** The small dark box that says what she waits for. Made for `showWaitingNotice`. */
export function ToastView({ message }: { message: string }) {
  return (
    <Backdrop opacity={0}>
      <View role="status" style={styles.box}>
        <Spinner type="circle" size={18} color={colors.white} />
        <Text style={styles.message}>{message}</Text>
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 162,
    height: 48,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 4,
    backgroundColor: colors.dim,
  },
  message: { fontSize: fontSize.body, color: colors.white },
});
