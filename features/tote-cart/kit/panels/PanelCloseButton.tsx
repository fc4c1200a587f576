import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Icon } from '@/common/ui/pictures/Icon';

/** The cross in the top right corner of its parent. */
export function PanelCloseButton({ onPress }: { onPress(): void }) {
  return (
    <Pressable role="button" aria-label="关闭" style={styles.button} onPress={() => onPress()}>
      <Icon name="close" size={24} color={colors.textFaint} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 4, right: 0, padding: 12 },
});
