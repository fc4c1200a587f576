/*
 * Shows collections as a row of pictures that snaps page by page, under a heading with a counter
 * and a strip of pills. Two places are tracked: scrolling sets inView at once, and current follows
 * after a short rest, which is what the counter and the pills show. Choosing a pill sets current
 * directly and scrolls the pictures to it. Tapping a picture makes it current, reports the click
 * and opens its collection.
 */
import noop from 'lodash/noop';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Column } from '@/common/viewability/Column';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import type { Maybe } from '@/stores/records';
import { AccentHeading } from './AccentHeading';
import { CollectionPills } from './CollectionPills';
import type { ClosetCollection } from './getCollectionGroups';

interface Props {
  title: Maybe<string>;
  subTitle?: Maybe<string>;
  /**
   * The places in state point into this list and aren't reset when it changes. To start again at
   * the first collection, the parent has to give the carousel a new key.
   */
  data: readonly ClosetCollection[];
  collectionKey?: Maybe<string>;
  column: Column;
  navigation: AppNavigation;
  onClick(): void;
}

const PICTURE = { width: scaleSize(300), height: scaleSize(134) };
/**
 * The 8 is the gap after each picture. Page style, snapping, mouse paging, turnTo and the scroll
 * handler count in this one width; if they differed, pictures would come to rest off the left
 * edge.
 */
const PAGE_WIDTH = PICTURE.width + 8;
/** A picture that only passes by never becomes the current one. */
const DWELL_MS = 300;

export function CollectionCarousel({ title, subTitle, data, navigation, ...props }: Props) {
  const pager = useRef<ScrollView>(null);
  // Also decides which pictures get a source: those up to two places further on. At place 0 these
  // are the first three, and the fourth follows once place 1 is in view.
  const [inView, setInView] = useState(0);
  const [current, setCurrent] = useState(0);
  useMousePaging(pager, noop, PAGE_WIDTH);

  // Each change of inView cancels the timer before it. Swiping from 0 to 2, with place 1 in view
  // for only 100 ms, leaves current at 0 until 2 has stayed for the full time. The cleanup also
  // stops the timer on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setCurrent(inView), DWELL_MS);
    return () => clearTimeout(timer);
  }, [inView]);

  // Skips the wait so that the pill reacts at once. The scroll it starts still moves inView
  // through onScroll, and the timer holds back places that are passed quickly.
  function turnTo(place: number) {
    setCurrent(place);
    pager.current?.scrollTo({ x: place * PAGE_WIDTH });
  }

  // A picture can be tapped before its rest is over, or while another one is nearest, so it
  // becomes current here without the timer.
  function open(collection: ClosetCollection, place: number) {
    setCurrent(place);
    props.onClick();
    navigation.push('Collection', {
      collection,
      column: props.column,
      collectionKey: props.collectionKey,
      sort: 'season_order_and_ensemble_product_display_order',
      isPersonalClosetCollection: true,
    });
  }

  return (
    <View role="group" aria-label={title ?? undefined} style={styles.card}>
      <AccentHeading title={title}>
        {!!subTitle && (
          <Text style={[styles.tag, subTitle === '职场必备' && styles.workTag]}>{subTitle}</Text>
        )}
        <Text style={styles.counter}>
          <Text style={styles.position}>{current + 1}</Text>/{data.length}
        </Text>
      </AccentHeading>
      <CollectionPills data={data} current={current} onSelect={turnTo} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        disableIntervalMomentum
        snapToInterval={PAGE_WIDTH}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.pager}
        contentContainerStyle={styles.pages}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // A browser reports no size for a screen that is covered.
          if (!layoutMeasurement.width) return;
          // Rounding takes the page nearest to the left edge: an offset of 1.4 pages gives place
          // 1, and 1.6 gives place 2.
          const nearest = Math.round(contentOffset.x / PAGE_WIDTH);
          // Pulling past either end can round to -1 or to data.length, so the place is held inside
          // the list. The outer max also turns the -1 of an empty list into 0.
          setInView(Math.max(0, Math.min(nearest, data.length - 1)));
        }}
      >
        {data.map((collection, place) => (
          <Touchable
            key={place}
            aria-label="collection item"
            style={styles.page}
            onPress={() => open(collection, place)}
          >
            <AppImage
              source={place <= inView + 2 ? { uri: collection.portrait_photo_url } : null}
              qWidth={900}
              style={styles.picture}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 14 },
  tag: {
    paddingHorizontal: 6,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.accent,
    backgroundColor: '#fdeeea',
  },
  workTag: { color: '#4a6a94', backgroundColor: '#eaf0f8' },
  counter: { marginLeft: 'auto', fontSize: fontSize.small, color: colors.textFaint },
  position: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  pager: { marginLeft: space.medium },
  // Lets the last picture reach the left edge too.
  pages: { paddingRight: scaleSize(DESIGN_WIDTH) - space.medium - PAGE_WIDTH },
  page: { width: PAGE_WIDTH },
  picture: { ...PICTURE, borderRadius: radius.medium, backgroundColor: colors.wash },
});
