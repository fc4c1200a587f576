/*
 * Draws a cross that closes a panel. It is positioned absolutely and takes no room in the layout,
 * so its parent has to keep that corner free.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';

/** The cross in the top right corner of its parent. */
export function PanelCloseButton({ onPress }: { onPress(): void }) {
  return (
    <Touchable aria-label="关闭" style={styles.button} onPress={onPress}>
      <Icon name="close" size={24} color={colors.textFaint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 4, right: 0, padding: 12 },
});
