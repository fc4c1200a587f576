/*
 * Sends two independent requests and draws a card for each that has something to show. The daily
 * recommendation goes to the shared store, where `HomeMemberServicesSection` also reads it to
 * decide on its title, while next week's pictures stay in local state. Either card can appear
 * without the other.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { colors } from '@/common/theme';
import { PagedCarousel } from '@/common/ui/pictures/PagedCarousel';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { RecommendCard } from './RecommendCard';

/**
 * Both the card's title and the name by which its section is found in the answer, so rewording it
 * would also stop the match.
 */
const NEXT_WEEK = '下周穿什么';
const MARKS = { height: 2, width: 12, color: colors.line, activeColor: colors.text };

/** The daily recommendation, and what others like her will wear next week. */
export const HomeRecommendCarousel = observer(({ navigation }: Pick<FeedProps, 'navigation'>) => {
  const { presonalRecommendBanner: daily, updatePresonalRecommendBanner } =
    rootStores.recommendStore;
  // Undefined means no card. An empty list still draws one, with its text and no pictures.
  const [nextWeekPictures, setNextWeekPictures] = useState<(string | null)[]>();

  useSectionLoad(
    () =>
      ask(SERVICE_TYPES.swap.QUERY_SWAP_PRODUCT_SEARCH_CONTEXT, { context: 'tote_swap_20210715' }),
    ({ product_search_context: context }) => {
      // An answer without the named section keeps the pictures of an earlier load. A section
      // without slots clears them, and the card goes.
      const section = context?.product_search_sections?.find(({ name }) => name === NEXT_WEEK);
      if (section) setNextWeekPictures(section.product_search_slots?.map(({ sign }) => sign));
    },
  );
  useSectionLoad(
    () => ask(SERVICE_TYPES.recommendService.QUERY_PERSONAL_RECOMMEND_BANNER, {}),
    (data) => updatePresonalRecommendBanner(data.personal_rec),
  );

  // A daily recommendation without `exhibited_items` still gets its card with the total, as only
  // the pictures depend on them.
  return (
    <PagedCarousel width={scaleSize(375)} marks={MARKS}>
      {daily && (
        <RecommendCard
          title="每日推荐"
          pictures={daily.exhibited_items?.map(
            ({ product }) => product?.hanging_photos?.[0]?.medium_url,
          )}
          onPress={() => navigation.navigate('Recommend')}
        >
          为你智能推荐了<Text style={styles.total}>{daily.total}</Text>款单品
        </RecommendCard>
      )}
      {nextWeekPictures && (
        <RecommendCard
          title={NEXT_WEEK}
          pictures={nextWeekPictures}
          onPress={() => navigation.navigate('SwapController')}
        >
          同类用户都在穿的单品
        </RecommendCard>
      )}
    </PagedCarousel>
  );
});

const styles = StyleSheet.create({
  total: { fontWeight: '700', color: colors.accent },
});
