/*
 * Draws an outlined pill button with a short title. isMuted swaps the accent colour of border and
 * title for greys but leaves the button pressable, since onPress is passed on either way.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

export function SmallButton({
  title,
  isMuted,
  onPress,
}: {
  title: string;
  isMuted?: boolean;
  onPress(): void;
}) {
  return (
    <Touchable
      style={[styles.button, { borderColor: isMuted ? '#ccc' : colors.accent }]}
      onPress={onPress}
    >
      <Text style={[styles.title, { color: isMuted ? colors.textSoft : colors.accent }]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 15,
    borderWidth: 1,
  },
  title: { fontSize: fontSize.small },
});
