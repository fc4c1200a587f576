import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '../../theme';
import { Spinner } from '../motion/Spinner';
import { Text } from '../text/Text';
import { Backdrop } from './Backdrop';
import { useAnnouncement } from './useAnnouncement';

interface Props {
  message: string;
  hasSpinner?: boolean;
  /** How much it darkens the screen behind it, from 0 to 1. */
  dim?: number;
}

/** The small dark box that says what she waits for. Made for `showWaitingNotice`. */
export function ToastView({ message, hasSpinner = true, dim = 0 }: Props) {
  useAnnouncement(message);
  return (
    <Backdrop opacity={dim}>
      <View role="status" style={styles.box}>
        {hasSpinner && <Spinner type="circle" size={18} color={colors.white} />}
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
    borderRadius: radius.medium,
    backgroundColor: colors.dim,
  },
  message: { fontSize: fontSize.body, color: colors.white },
});
