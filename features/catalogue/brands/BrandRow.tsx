/*
 * Draws one brand as a row with picture and name, and grey rows of the same shape for the time of
 * waiting. Both share the row style, so nothing shifts when the brands replace the grey shapes.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { ListedBrand } from './useBrands';

/**
 * BrandIndex hands this to the alphabet list as its item height, and the row style uses it too.
 * Changing the height in one place only would put the two out of step. It must leave room for the
 * picture, which is 45 high.
 */
export const BRAND_ROW_HEIGHT = 50;

interface Props {
  brand: ListedBrand;
  onPress(brand: ListedBrand): void;
}

export function BrandRow({ brand, onPress }: Props) {
  return (
    <Touchable
      activeOpacity={0.6}
      aria-label={brand.name ?? undefined}
      style={styles.row}
      onPress={() => onPress(brand)}
    >
      <AppImage source={{ uri: brand.image_thumb_url }} qWidth={135} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {brand.name}
      </Text>
    </Touchable>
  );
}

/** A screenful without brands, until they are known. */
export const WaitingBrandRows = () => (
  <View role="progressbar" aria-label="加载中">
    {range(12).map((row) => (
      <View key={row} style={styles.row}>
        <GreyShape style={styles.picture} />
        <GreyShape style={styles.waitingName} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: BRAND_ROW_HEIGHT,
    paddingLeft: 16,
    paddingRight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
  picture: { width: 45, height: 45, borderRadius: radius.medium, backgroundColor: colors.wash },
  waitingName: { width: 120 },
  name: { flex: 1, fontSize: fontSize.body, color: colors.text },
});
