/*
 * Draws a one-line capsule with an optional round picture at its left end, for both the rising
 * bubbles and the sliding ticker.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

const HEIGHT = 24;

interface Props {
  title: Maybe<string>;
  iconUrl: Maybe<string>;
  color: string;
  style: StyleProp<ViewStyle>;
}

export function FeedPill({ title, iconUrl, color, style }: Props) {
  // Without a picture `plain` adds a left padding of 10; a picture needs none, as it fills the
  // rounded end. `style` comes last, so that the caller's colours win. The `!!` keeps an empty
  // string from becoming a bare child of the View, which React Native doesn't accept.
  return (
    <View style={[styles.pill, !iconUrl && styles.plain, style]}>
      {!!iconUrl && (
        <AppImage source={{ uri: iconUrl }} unCompress description="" style={styles.icon} />
      )}
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingRight: 10,
    borderRadius: HEIGHT / 2,
  },
  plain: { paddingLeft: 10 },
  icon: {
    width: HEIGHT,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  title: { flexShrink: 1, fontSize: 11 },
});
