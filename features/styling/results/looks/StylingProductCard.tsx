/*
 * Presents one recommended garment: a close-up photo with its title, a numbered disc, and a line
 * from the stylist with the count of looks. All of it is drawn from data and number, and the one
 * thing reported back is onPicture, once the photo has loaded.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelWidth } from '@/common/products/card/cardGeometry';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { getBaseColor, MIDDLE_GREY } from '../baseColor';
import { ResultCardFrame } from '../ResultCardFrame';
import { CARD_WIDTH } from '../resultLayout';
import type { StylingProduct } from '../resultPages';

/**
 * Of the card's 561 the photo takes 467, which leaves 94 for the stylist's row, all before
 * scaling.
 */
const PHOTO = { width: CARD_WIDTH, height: scaleSize(467) };

interface Props {
  data: StylingProduct;
  number: number;
  onPicture(): void;
}

/** A recommended garment by itself, before its looks. `number` counts from 1. */
export const StylingProductCard = memo(({ data, number, onPicture }: Props) => {
  // Two hex digits are put behind this colour as its opacity: #336699 runs from #33669900, clear,
  // to #336699cc, 80 percent. With a short form such as #369 that would not give a colour, so
  // getBaseColor answers null and the gradient is left out.
  const color = getBaseColor(data);
  const title = data.product?.title;

  // The disc takes background_color, not base_color, and an empty one falls back to grey as a
  // missing one does. Numbers below 10 get a leading zero: 3 becomes 03.
  return (
    <ResultCardFrame>
      <AppImage
        source={{ uri: data.close_up_photos?.[0]?.image_url }}
        qWidth={pixelWidth(PHOTO)}
        onLoad={onPicture}
        style={styles.photo}
      >
        {!!color && (
          <LinearGradient colors={[`${color}00`, `${color}cc`]} style={styles.gradient} />
        )}
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
      </AppImage>
      <View
        style={[styles.disc, { backgroundColor: data.product?.background_color || MIDDLE_GREY }]}
      >
        <Text style={styles.number}>{String(number).padStart(2, '0')}</Text>
      </View>
      <View style={styles.row}>
        <Avatar url={data.recommend_stylist?.avatar_url} size={46} />
        <Text numberOfLines={4} style={styles.words}>
          帮你找到了这件{title}，同时给你推荐了它的
          <Text style={styles.count}>{data.recommend_styling_product_unit_count ?? 0}</Text>
          种穿搭方式
        </Text>
      </View>
    </ResultCardFrame>
  );
});

/**
 * Before scaling, the disc's lower edge is 100 above the card's bottom and the photo's is 94, so
 * the disc lies over the photo's round corner.
 */
const styles = StyleSheet.create({
  photo: { ...PHOTO, borderBottomRightRadius: 100, backgroundColor: colors.wash },
  gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSize(140) },
  title: {
    position: 'absolute',
    left: 20,
    bottom: 10,
    maxWidth: scaleSize(196),
    fontSize: 21,
    lineHeight: 30,
    fontWeight: '700',
    color: colors.white,
  },
  disc: {
    position: 'absolute',
    right: 0,
    bottom: scaleSize(100),
    width: 86,
    height: 86,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 43,
  },
  number: { fontSize: 32, fontWeight: '700', color: colors.white },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 18 },
  words: { flex: 1, fontSize: 13, lineHeight: 21, color: colors.textSoft },
  count: { fontWeight: '700', color: colors.accent },
});
