import { Pressable, StyleSheet } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { Text } from './Text';

export function Button({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 160,
    height: 44,
    paddingHorizontal: space.large,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  pressed: { opacity: 0.8 },
  title: { fontSize: fontSize.body, color: colors.white },
});
