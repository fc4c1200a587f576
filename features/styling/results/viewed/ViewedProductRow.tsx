/*
 * Draws a product's title above a strip of tiles that scrolls sideways: the product itself first,
 * then its looks. Both kinds sit in one flat array, so the same markup serves them, and a tile's
 * position decides its label and badge. A tap hands the tile's id and type to `onOpen`, from which
 * ViewedResults opens the matching page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { MainProductLabel } from '../MainProductLabel';
import { type PageChoice, ResultPageType, type StylingProduct } from '../resultPages';

interface Props {
  entry: StylingProduct;
  onOpen(page: PageChoice): void;
}

/** A recommended garment, followed by its looks. */
export function ViewedProductRow({ entry, onOpen }: Props) {
  const title = entry.product?.title ?? '';
  // The type travels with the id because `getInitialIndex` compares both. A product with two looks
  // gives three tiles: itself at place 0, and the looks at 1 and 2, which are also the numbers in
  // their labels. Without looks just the first tile is left.
  const tiles = [
    { id: entry.id, type: ResultPageType.SKU, photos: entry.close_up_photos },
    ...(entry.recommend_styling_product_units ?? []).map(({ id, cover_photos }) => ({
      id,
      type: ResultPageType.VKU,
      photos: cover_photos,
    })),
  ];

  return (
    <View>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {tiles.map(({ id, type, photos }, place) => (
          <Touchable
            key={place}
            aria-label={place ? `${title}，搭配${place}` : title}
            style={styles.tile}
            onPress={() => onOpen({ id, type })}
          >
            <AppImage source={{ uri: photos?.[0]?.image_url }} qWidth={300} style={styles.photo}>
              {place === 0 && <MainProductLabel />}
            </AppImage>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: space.medium,
    fontSize: fontSize.large,
    lineHeight: 48,
    fontWeight: '700',
    color: colors.text,
  },
  strip: { gap: 12, paddingHorizontal: space.medium, paddingTop: 2, paddingBottom: space.small },
  tile: { borderRadius: radius.medium, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)' },
  photo: { width: 75, height: 112, borderRadius: radius.medium, backgroundColor: colors.wash },
});
