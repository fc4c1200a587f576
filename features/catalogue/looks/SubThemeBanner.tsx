/*
 * Draws the head of a sub-theme: its picture across the window's width and, if there is one, its
 * description.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { Text } from '@/common/ui/text/Text';
import type { LookSection } from './getLookSections';

/** A banner's height in window widths, unless the service tells its shape. */
export const USUAL_BANNER_HEIGHT = 1.5;

export function SubThemeBanner({ section }: { section: LookSection }) {
  const { image_url, image_width, image_height, name, description, sectionIndex } = section;
  const { width } = useWindowDimensions();
  // The || also catches a height of 0, which would hide the picture. At a width of 400 the
  // fallback is 600 high.
  const height =
    getAdoptiveImageHeight(image_width, image_height, width) || USUAL_BANNER_HEIGHT * width;

  // Sections after the first get space above them. The description is turned into a boolean first,
  // because React Native can't draw an empty string outside a Text.
  return (
    <View style={sectionIndex > 0 && styles.later}>
      <AppImage
        source={{ uri: image_url }}
        qWidth={1050}
        resizeMode="cover"
        description={name ?? undefined}
        style={[styles.banner, { height }]}
      />
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  later: { paddingTop: 60 },
  banner: { backgroundColor: colors.wash },
  description: {
    marginTop: 20,
    marginBottom: 8,
    marginHorizontal: 16,
    fontSize: 14,
    lineHeight: 24,
    color: colors.textSoft,
  },
});
