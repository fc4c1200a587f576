/*
 * Closes a finished round with two figures, the photos of the garments she liked and a way
 * onwards. The figures come from the record's summary, whereas the photos are filtered from the
 * items, so the two rest on separate data. Without a liked garment a short text takes the place of
 * the heading, the closet button and the photos. The totes pass through untouched to
 * RecommendRatingFooter, which decides what else to offer.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { PersonalRecommend, PersonalRecommendItem } from '@/stores/catalogue/RecommendStore';
import type { Maybe } from '@/stores/records';
import { RecommendRatingFooter, type UnratedTote } from './RecommendRatingFooter';
import { getLikedItems } from './recommendationRules';

/**
 * The record supplies just its summary here. The items may hold any status, as the liked ones are
 * picked out below.
 */
interface Props {
  record: PersonalRecommend;
  items: readonly PersonalRecommendItem[];
  totes: readonly UnratedTote[];
}

export function RecommendFinishedSummary({ record: { summary }, items, totes }: Props) {
  const navigation = useNavigation();
  // Decides between photos and the empty text, whatever like_count says. A liked item without a
  // product or photo keeps its tile, with an undefined uri.
  const liked = getLikedItems(items);

  // The rating footer stands outside the ScrollView, so its buttons stay in reach however many
  // photos there are.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.done}>
          <Icon name="check" size={28} color={colors.white} />
        </View>
        <Text style={styles.title}>本次推荐搭配结束</Text>
        <View style={styles.figures}>
          <Figure value={summary?.total} caption="推荐单品" />
          <View style={styles.divider} />
          <Figure value={summary?.like_count} caption="收藏单品" />
        </View>
        {liked.length > 0 ? (
          <>
            <View style={styles.row}>
              <AppImage
                source={require('@/assets/images/styling/heart.svg')}
                resizeMode="contain"
                style={styles.heart}
              />
              <Text style={styles.heading}>收藏单品</Text>
              <Button
                title="查看收藏"
                isOutlined
                style={styles.closet}
                onPress={() => navigation.navigate('Closet')}
              />
            </View>
            <View style={styles.photos}>
              {liked.map(({ product }, place) => (
                <AppImage
                  key={place}
                  source={{ uri: product?.catalogue_photos?.[0]?.medium_url }}
                  style={styles.photo}
                />
              ))}
            </View>
          </>
        ) : (
          <Text style={styles.none}>本次没有收藏单品</Text>
        )}
      </ScrollView>
      <RecommendRatingFooter totes={totes} />
    </>
  );
}

/**
 * A summary that is missing or lacks the number shows 0, so both columns are always filled.
 */
function Figure({ value, caption }: { value: Maybe<number>; caption: string }) {
  return (
    <View style={styles.figure}>
      <Text style={styles.value}>{value ?? 0}</Text>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  );
}

/**
 * The mark is a circle, as its radius of 24 is half of its 48. Figures of equal width, 120, keep
 * the divider in the middle whatever the length of the numbers. In the units given to scaleSize,
 * four photos and three gaps take 4 * 72 + 3 * 12 = 324, and 374 with the padding of 25 on both
 * sides; photos that don't fit wrap onto the next row.
 */
const styles = StyleSheet.create({
  content: { padding: scaleSize(25) },
  done: {
    alignSelf: 'center',
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#5cb87a',
  },
  title: {
    marginTop: space.medium,
    fontSize: fontSize.title,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.text,
  },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: space.large,
  },
  figure: { width: 120, alignItems: 'center' },
  divider: { width: 1, height: 32, backgroundColor: colors.line },
  value: { fontSize: 24, fontWeight: '700', color: colors.text },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginVertical: space.medium },
  heart: { width: 16, height: 18 },
  heading: { flex: 1, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  closet: { width: 85, minWidth: 0, height: 30, paddingHorizontal: 0 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12) },
  photo: { width: scaleSize(72), height: scaleSize(108), backgroundColor: colors.wash },
  none: {
    paddingVertical: 110,
    fontSize: fontSize.body,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
