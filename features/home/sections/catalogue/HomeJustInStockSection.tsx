/*
 * Asks for five products that are back in stock, reduces each to the address of its first
 * catalogue photo and draws one large picture beside four small ones. The card and the title lead
 * to the same screen. Single products can't be opened from here.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import type { Maybe } from '@/stores/records';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { GarmentPicture } from '../GarmentPicture';
import { sectionStyles } from '../sectionStyles';

const COUNT = 5;

export const HomeJustInStockSection = memo(({ navigation }: FeedProps) => {
  const [pictures, setPictures] = useState<Maybe<string>[]>([]);

  useSectionLoad(
    () => ask(SERVICE_TYPES.products.QUERY_PRODUCT_JUST_IN_STOCK, { per_page: COUNT }),
    (data) => {
      // A product without a photo leaves an undefined entry instead of being dropped, so it still
      // counts towards the five and keeps its place.
      const items = data.product_just_in_stock?.items ?? [];
      setPictures(items.map(({ product }) => product?.catalogue_photos?.[0]?.medium_url));
    },
    { isAwaited: true },
  );
  // The layout has room for exactly one large and four small pictures, so four items or fewer hide
  // the section.
  if (pictures.length < COUNT) return null;
  const open = () => navigation.navigate('JustInStock');

  return (
    <View>
      <HomeCommonTitle title="刚刚返架" description="实时更新" onPress={open} />
      <Touchable aria-label="刚刚返架" style={[sectionStyles.card, styles.card]} onPress={open}>
        <GarmentPicture uri={pictures[0]} width={151} />
        <View style={styles.small}>
          {pictures.slice(1, COUNT).map((uri, place) => (
            <GarmentPicture key={place} uri={uri} width={72} />
          ))}
        </View>
      </Touchable>
    </View>
  );
});

/**
 * Where `scaleSize` changes nothing, 343 less 30 of padding, 151 of large picture and 8 of gap
 * leaves 154: two small pictures of 72 per row.
 */
const styles = StyleSheet.create({
  card: { padding: scaleSize(15), flexDirection: 'row', gap: scaleSize(8) },
  small: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
  },
});
