/*
 * Stacks an optional picture, a text and any children in a centred column, for a place with
 * nothing to show.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

type Props = PropsWithChildren<{
  /**
   * The picture is drawn in a box of exactly this size and scaled to fit inside it, so both
   * measures are required.
   */
  picture?: { source: number; width: number; height: number };
  text: string;
  style?: StyleProp<ViewStyle>;
}>;

export const NO_POSTS_PICTURE: number = require('@/assets/images/community/no_posts.svg');

export function EmptyView({ picture, text, style, children }: Props) {
  // The caller's style comes last, so it wins over the shared alignment and gap.
  return (
    <View style={[styles.view, style]}>
      {picture && (
        <AppImage
          source={picture.source}
          description=""
          resizeMode="contain"
          style={{ width: picture.width, height: picture.height }}
        />
      )}
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 20 },
  text: { fontSize: 15, lineHeight: 24, textAlign: 'center', color: colors.textFaint },
});
