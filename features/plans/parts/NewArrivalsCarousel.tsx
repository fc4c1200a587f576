/*
 * Draws the newest arrivals as a strip that is swiped page by page, with marks below it. The outer
 * component asks the service for the items and passes them on in threes, once their number is
 * exactly right. The pager below keeps the current page as its own state, taken from the scroll
 * offset, and the marks follow it. Each card finds its product by itself, as an item can carry it
 * in two places.
 */
import chunk from 'lodash/chunk';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CURRENT_ACTIVE_HYBIRD } from '@/api/groups/newArrival';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { PageMarks } from '@/common/ui/pictures/PageMarks';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { priceText } from '@/common/yuan';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import type { Answer, Member } from '@/stores/records';
import { look } from './look';
import { SectionHeader } from './SectionHeader';

/**
 * Taken from the query's own answer, so a change of the query's fields shows up here as a type
 * error.
 */
type Item = Member<
  Answer<typeof QUERY_CURRENT_ACTIVE_HYBIRD, 'current_active_new_hybrid'>,
  'items'
>;

/**
 * Both the number asked for and the number required. With pages of three, 12 items make four
 * pages; changing it changes the number of pages too.
 */
const ITEMS = 12;
const PAGE_WIDTH = scaleSize(DESIGN_WIDTH);

/** Shows only with all of its four pages full. No screen places it at present. */
export function NewArrivalsCarousel() {
  const answer = useAnswer(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_HYBIRD, {
    per_page: ITEMS,
  });
  const items = answer?.current_active_new_hybrid?.items;
  // The length is checked although `per_page` has asked for it: 11 or 13 items hide the whole
  // block, its header included, as does an answer that has not come yet.
  return items?.length === ITEMS ? <Pages pages={chunk(items, 3)} /> : null;
}

function Pages({ pages }: { pages: Item[][] }) {
  const pager = useRef<ScrollView>(null);
  // Set while she scrolls, by rounding the offset to the nearest page: at 1.4 page widths it is 1,
  // at 1.6 it is 2. So the mark changes halfway through a turn.
  const [current, setCurrent] = useState(0);
  // The callback has nothing to do, because `current` already follows from `onScroll`.
  useMousePaging(pager, () => {});

  return (
    <View style={styles.block}>
      <SectionHeader title="每周二、周五上新" subtitle="品质新款穿不停" />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        style={styles.pager}
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / PAGE_WIDTH))
        }
      >
        {pages.map((items, page) => (
          <View key={page} style={styles.page}>
            {items.map((item, place) => (
              <Arrival key={place} item={item} />
            ))}
          </View>
        ))}
      </ScrollView>
      <PageMarks
        count={pages.length}
        current={current}
        height={6}
        color="#ddd"
        activeColor="#d9b478"
      />
    </View>
  );
}

function Arrival({ item }: { item: Item }) {
  // The item's own product goes first, then the first product on the customer's photo. With
  // neither, the card is still drawn and keeps its place, so the other two in the row don't move.
  const product = item.product ?? item.customer_photo?.products?.[0]?.product;
  return (
    <View style={styles.item}>
      <AppImage source={{ uri: product?.catalogue_photos?.[0]?.medium_url }} style={styles.photo} />
      <Text numberOfLines={2} style={styles.title}>
        {product?.brand?.name} {product?.title}
      </Text>
      <View style={[look.row, styles.price]}>
        <Text style={[look.note, look.struck]}>{priceText(product?.full_price)}</Text>
        <AppImage
          source={require('@/assets/images/plans/member_tag.svg')}
          description="会员免费穿"
          style={styles.tag}
        />
      </View>
    </View>
  );
}

/**
 * A title is 34 high, two lines of 17, even when it fills one line, so the prices in a row stand
 * level.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: 32 },
  // It turns by its own width, and the window may be wider.
  pager: { width: PAGE_WIDTH },
  page: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: PAGE_WIDTH,
    paddingHorizontal: space.medium,
  },
  item: { width: scaleSize(106), gap: 6 },
  photo: { height: scaleSize(158) },
  title: { height: 34, fontSize: fontSize.small, lineHeight: 17, color: colors.text },
  price: { gap: 6 },
  tag: { width: 16, height: 14 },
});
