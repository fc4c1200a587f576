import { StyleSheet } from 'react-native';
import type { CardProduct } from '@/stores/product/CardProduct';
import { colors, fontSize } from '../../theme';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';
import { INSET } from './cardGeometry';

const TOP = scaleSize(12, { maxLock: true });
const BRAND_HEIGHT = 18;
export const TITLE_HEIGHT = 22;

/** How far the middle of the title lies under the photo. */
export const getTitleMiddle = ({ brand }: Pick<CardProduct, 'brand'>) =>
  TOP + (brand?.name ? BRAND_HEIGHT : 0) + TITLE_HEIGHT / 2;

interface Props {
  product: Pick<CardProduct, 'brand' | 'title'>;
  /** For the add button at the end of the title. */
  leavesRoom?: boolean;
}

/** The brand and the title under a card's photo. */
export function CardCaption({ product: { brand, title }, leavesRoom }: Props) {
  return (
    <>
      {!!brand?.name && (
        <Text numberOfLines={1} style={[styles.brand, styles.first]}>
          {brand.name}
        </Text>
      )}
      <Text
        numberOfLines={1}
        style={[styles.title, !brand?.name && styles.first, leavesRoom && styles.short]}
      >
        {title}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  first: { marginTop: TOP },
  brand: {
    marginLeft: INSET,
    marginRight: INSET,
    fontSize: 13,
    lineHeight: BRAND_HEIGHT,
    fontWeight: '600',
    color: colors.text,
  },
  title: {
    marginLeft: INSET,
    marginRight: INSET,
    height: TITLE_HEIGHT,
    fontSize: fontSize.small,
    lineHeight: TITLE_HEIGHT,
    color: colors.textSoft,
  },
  short: { marginRight: 40 },
});
