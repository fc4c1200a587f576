/*
 * Tells her that there is nothing to show, with a centred picture, an optional title and a text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /** 160 by 110 points, unless its style says otherwise. */
  picture: number;
  /**
   * Applied after the default size, so it can replace the width, the height or both.
   */
  pictureStyle?: StyleProp<ViewStyle>;
  /**
   * An empty title counts as none; `!!` also keeps the bare string out of the `View`, where React
   * Native allows no text.
   */
  title?: string;
  text: string;
}

export function EmptyState({ picture, pictureStyle, title, text }: Props) {
  return (
    <View style={styles.view}>
      <AppImage source={picture} style={[styles.picture, pictureStyle]} />
      {!!title && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 14, paddingTop: 100, paddingBottom: 40 },
  picture: { width: 160, height: 110 },
  title: { fontSize: fontSize.large, color: colors.text },
  text: { fontSize: 13, lineHeight: 22, color: colors.textFaint, textAlign: 'center' },
});
