/*
 * Draws a centred picture with a line of text under it, for lists that have nothing to show. The
 * picture's description is empty because the text already carries the message.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

export function EmptyHistory({ text, picture }: { text: string; picture: number }) {
  return (
    <View style={styles.place}>
      <AppImage source={picture} description="" resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 20, paddingTop: 140 },
  picture: { width: 126, height: 127 },
  text: { fontSize: fontSize.body, color: colors.textFaint },
});
