/*
 * Draws the detail photos as captioned cards in a strip that scrolls sideways, and lays the swipe
 * hint over it when asked. The caller decides how long the hint stays and what a tap opens; a tap
 * hands back the whole photo record.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DetailPhoto } from '@/common/products/ProductDetail';
import { colors, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { getDetailTexts } from '../photos/photoRules';
import { swipeHint } from './swipeHint';

interface Props {
  photos: readonly DetailPhoto[];
  showsHint?: boolean;
  onPress(photo: DetailPhoto): void;
}

export function ProductDetailPhotoList({ photos, showsHint, onPress }: Props) {
  // An empty strip would still take up its paddings, 16 above and 6 below.
  if (photos.length === 0) return null;
  // On iOS a tap on the status bar scrolls to the top only if a single scroll view on screen
  // allows it, so this strip opts out in favour of the page. A photo without an id is keyed by its
  // place.
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {photos.map((photo, place) => (
          <Touchable
            key={photo.id ?? place}
            testID="detail-photo"
            activeOpacity={0.6}
            style={styles.card}
            onPress={() => onPress(photo)}
          >
            <AppImage source={{ uri: photo.image }} qWidth={168} style={styles.photo} />
            <Text numberOfLines={1} style={styles.caption}>
              {getDetailTexts(photo)[0]}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      {showsHint && <VectorAnimation source={swipeHint} loop style={styles.hint} />}
    </View>
  );
}

/**
 * The sizes of a card depend on each other: 86 less two borders of 1 leaves 84 for the photo, and
 * 115 less the same borders leaves 113, which is the photo's 84 and the caption's line of 29.
 */
const styles = StyleSheet.create({
  // The cards scroll up to the window's edges.
  strip: { marginHorizontal: -space.medium },
  cards: { gap: space.small, paddingHorizontal: space.medium, paddingTop: 16, paddingBottom: 6 },
  card: {
    width: 86,
    height: 115,
    borderRadius: radius.medium,
    borderWidth: 1,
    borderColor: '#f3f3f3',
    backgroundColor: colors.white,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.05)',
  },
  photo: {
    width: 84,
    height: 84,
    borderTopLeftRadius: radius.small,
    borderTopRightRadius: radius.small,
    backgroundColor: colors.wash,
  },
  caption: {
    paddingHorizontal: 4,
    fontSize: 11,
    lineHeight: 29,
    color: colors.textSoft,
    textAlign: 'center',
  },
  hint: { position: 'absolute', top: 30, left: space.medium, width: 180, height: 90 },
});
