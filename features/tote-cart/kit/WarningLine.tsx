/*
 * Shows a warning icon beside a text that wraps within the width left over; the caller's style is
 * applied last and so wins.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

export function WarningLine({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.line, style]}>
      <AppImage
        source={require('@/assets/images/tote_cart/warning.svg')}
        description=""
        style={styles.icon}
      />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The icon's top margin centres it on the first line of text, however many follow: (18 - 13) / 2 =
 * 2.5.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  icon: { width: 13, height: 13, marginTop: 2.5 },
  text: { flex: 1, fontSize: fontSize.small, lineHeight: 18, color: colors.accent },
});
