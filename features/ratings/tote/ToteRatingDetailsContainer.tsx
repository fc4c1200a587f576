import compact from 'lodash/compact';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { restartOnNewParams } from '@/common/navigation/restartOnNewParams';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { usePoll } from '@/common/requests/Poll';
import { colors, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { sortToteProducts } from '@/stores/product/sortToteProducts';
import type { Maybe } from '@/stores/records';
import { look } from '../parts/look';
import { RatingStar } from '../parts/RatingStar';
import { rateableOf } from '../ratingRules';
import type { RatedItem, RatedTote } from '../records';
import { Product } from './overview/Product';
import { RatingStatusBar } from './overview/RatingStatusBar';

/** What is shown stays until a new answer has come, whatever fails on the way. */
function useRatedTote(id: Maybe<number>) {
  const [tote, setTote] = useState<RatedTote>();
  const poll = usePoll();
  const reload = useCallback(
    () =>
      poll.start({
        ask: () => ask(SERVICE_TYPES.rating.QUERY_RATINGS_FOR_TOTE, { id }),
        onAnswer(data) {
          if (!data.tote) return 'again';
          setTote(data.tote);
          return 'done';
        },
      }),
    [poll, id],
  );
  useEffect(reload, [reload]);
  return [tote, reload] as const;
}

export default restartOnNewParams(function ToteRatingDetailsContainer({
  navigation,
  route: { params },
}: ScreenProps<'ToteRatingDetails'>) {
  const [tote, refreshRatingToteStatus] = useRatedTote(params.tote.id);
  const items = rateableOf(sortToteProducts(tote?.tote_products));
  const unrated = items.filter(({ rating }) => !rating);
  const stars = tote?.tote_rating?.rating ?? 0;

  function rate(chosen: RatedItem[]) {
    const ids = compact(chosen.map(({ id }) => id));
    const inARow = ids.length > 1 && { sumCount: items.length };
    if (ids.length)
      navigation.navigate('RatingProductSubmit', {
        ids,
        tote_id: params.tote.id,
        refreshRatingToteStatus,
        ...inARow,
      });
  }

  function openProduct({ product }: RatedItem) {
    const column = params.isCurrentTote ? Column.CurrentTote : Column.PastTote;
    if (product) navigation.navigate('Details', { item: product, column });
  }

  return (
    <TitledScreen title="衣箱详情">
      {!tote?.tote_products?.length ? (
        <PageSpinner />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {!!tote.display_rating_progress_bar && !!tote.rating_incentive && (
            <RatingStatusBar
              count={items.length}
              currentCount={items.length - unrated.length}
              hasIncentived={!!tote.rating_incentive.has_incentived}
              amount={tote.rating_incentive.has_incentived_amount}
              rating={() => rate(unrated)}
            />
          )}
          <View style={[look.row, styles.satisfaction]}>
            <Text style={look.title}>衣箱满意度</Text>
            <View style={look.grow}>
              <RatingStar rating={stars} />
            </View>
            {!stars && (
              <SmallButton
                title="评价衣箱"
                isRound
                look="accent"
                onPress={() =>
                  navigation.navigate('RateTote', { tote, isRating: true, refreshRatingToteStatus })
                }
              />
            )}
          </View>
          <Text role="heading" style={[look.title, styles.heading]}>
            衣箱商品
          </Text>
          {items.map((item) => (
            <Product
              key={item.id}
              item={item}
              didSelectedItem={() => openProduct(item)}
              ratingProduct={() =>
                item.rating
                  ? navigation.navigate('RatingProductCheck', { toteProduct: item })
                  : rate([item])
              }
            />
          ))}
        </ScrollView>
      )}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  list: { paddingBottom: 48 },
  satisfaction: {
    height: 76,
    gap: 12,
    paddingHorizontal: space.medium,
    borderBottomWidth: 8,
    borderColor: colors.wash,
  },
  heading: { margin: space.medium, marginBottom: 6 },
});
