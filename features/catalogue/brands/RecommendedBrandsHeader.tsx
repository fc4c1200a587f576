/*
 * Loads a group of recommended brand banners into brandHomeStore and shows them as a swipeable
 * header above the full brand list. The two exports belong together: useRecommendedBrands starts
 * the load and tells the screen when to stop waiting, while the header only reads the store and
 * draws what is there. The display position links them, so both must be given the same one.
 */
import chunk from 'lodash/chunk';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { CurrentRoute } from '@/common/links/Link';
import { openLink } from '@/common/links/openLink';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { PagedCarousel } from '@/common/ui/pictures/PagedCarousel';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useIsAfter } from '@/common/useIsAfter';
import { rootStores } from '@/stores';

const FOR_NON_SUBSCRIBERS = 'non_subscriber_brand_top';
/**
 * Four banners fill a page as two rows of two. With two pages at most, 10 banners are split into
 * 4, 4 and 2, and the last 2 are dropped.
 */
const PER_PAGE = 4;
const MAX_PAGES = 2;
/** Then all brands show without it. */
const PATIENCE_MS = 3000;

type Position = 'home_brand_subscriber_4_3' | typeof FOR_NON_SUBSCRIBERS;

interface Props {
  displayPosition: Position;
  navigation: AppNavigation;
  route: CurrentRoute;
}

/**
 * The result goes into the store rather than to the caller. Without a portrait the id is
 * undefined, and without a group the store receives undefined for the banners.
 */
async function loadBanners(display_position: Position) {
  const { brandHomeStore, userPersonaStore } = rootStores;
  const { banner_group: group } = await ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
    display_position,
    portrait_id: userPersonaStore.portrait?.id,
  });
  const isForNonSubscribers = display_position === FOR_NON_SUBSCRIBERS;
  brandHomeStore.updateProductsListBanners(isForNonSubscribers, group?.banners);
}

function getBanners(position: Position) {
  const { subscriberBanners, productsListBanners } = rootStores.brandHomeStore;
  return position === FOR_NON_SUBSCRIBERS ? subscriberBanners : productsListBanners;
}

/** Loads what the header shows, and says whether that is known: a late one would push down the brands. */
export function useRecommendedBrands(position: Position) {
  const [hasTried, setHasTried] = useState(false);
  const load = useLoad(() => loadBanners(position));
  // void keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void load().then(() => setHasTried(true)), [load, position]);
  // Another city loads the banners again. hasTried stays true meanwhile, so the screen doesn't go
  // back to waiting.
  useEvent('cityChanged', load);
  const isLate = useIsAfter(PATIENCE_MS);
  // Any of three things ends the wait: a finished load, even one without banners; the time limit;
  // or banners already in the store from an earlier visit.
  return hasTried || isLate || getBanners(position).length > 0;
}

export const RecommendedBrandsHeader = observer(({ displayPosition, navigation, route }: Props) => {
  const pages = chunk(getBanners(displayPosition), PER_PAGE).slice(0, MAX_PAGES);
  // Without banners both headings go too, since a title for all brands makes sense only below the
  // recommended ones.
  if (pages.length === 0) return null;

  return (
    <>
      <Text role="heading" style={styles.title}>
        精选品牌
      </Text>
      <PagedCarousel
        width={scaleSize(375)}
        style={pages.length > 1 && styles.aboveMarks}
        marks={{
          height: 3,
          width: 12,
          color: colors.textFaint,
          activeColor: colors.text,
          style: styles.marks,
        }}
      >
        {pages.map((page) => (
          <View key={page[0]?.id} style={styles.page}>
            {page.map(({ id, title, image_url, link }) => (
              <Touchable
                key={id}
                aria-label={`精选品牌 ${title ?? ''}`}
                onPress={() => openLink({ url: link, navigation, route })}
              >
                <AppImage source={{ uri: image_url }} style={styles.picture} />
              </Touchable>
            ))}
          </View>
        ))}
      </PagedCarousel>
      <Text role="heading" style={[styles.title, styles.lastTitle]}>
        全部品牌
      </Text>
    </>
  );
});

/**
 * In unscaled numbers, two pictures of 165 fit into the 343 that the padding leaves of 375, and
 * two rows take 93 + 8 + 93 = 194 of the page's 198. The marks hang 18 below the carousel, in the
 * margin of 25 that aboveMarks adds when there are several pages.
 */
const styles = StyleSheet.create({
  title: {
    padding: 16,
    paddingTop: 24,
    fontSize: fontSize.title,
    lineHeight: 26,
    fontWeight: '700',
    color: colors.text,
  },
  lastTitle: { paddingBottom: 0 },
  aboveMarks: { marginBottom: 25 },
  marks: { bottom: -18 },
  page: {
    height: scaleSize(198),
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: scaleSize(8),
  },
  picture: {
    width: scaleSize(165),
    height: scaleSize(93),
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
});
