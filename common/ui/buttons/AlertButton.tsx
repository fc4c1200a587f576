import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '../../theme';
import { useCloseModal } from '../layers/useCloseModal';
import { scaleSize } from '../scaleSize';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

export interface AlertButtonProps {
  title: string;
  /** "highLight" and "cancel" stand out. */
  type?: 'highLight' | 'cancel' | 'normal';
  /** Runs after the modal was closed. */
  onClick?: (() => void) | null;
}

type Props = AlertButtonProps & { style?: StyleProp<ViewStyle> };

export function AlertButton({ title, type, onClick, style }: Props) {
  const closeModal = useCloseModal();
  const standsOut = type === 'highLight' || type === 'cancel';
  return (
    <Touchable
      activeOpacity={0.5}
      style={[styles.button, style]}
      onPress={() => closeModal(onClick)}
    >
      <Text style={[styles.title, standsOut && styles.highlighted]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: scaleSize(15), fontWeight: '400', color: '#333', textAlign: 'center' },
  highlighted: { fontWeight: '700', color: colors.highlight },
});
