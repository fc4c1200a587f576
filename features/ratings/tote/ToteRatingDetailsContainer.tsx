import type { ResultOf } from 'gql.tada';
import compact from 'lodash/compact';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_RATINGS_FOR_TOTE } from '@/api/groups/rating';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import { sortToteProducts } from '@/stores/product/sortToteProducts';
import { look } from '../parts/look';
import { RatingStar } from '../parts/RatingStar';
import { rateableOf } from '../ratingRules';
import type { RatedItem } from '../records';
import { Product } from './overview/Product';
import { RatingStatusBar } from './overview/RatingStatusBar';

const readTote = ({ tote }: ResultOf<typeof QUERY_RATINGS_FOR_TOTE>) =>
  tote?.tote_products?.length ? tote : null;

export default function ToteRatingDetailsContainer({
  navigation,
  route: { params },
}: ScreenProps<'ToteRatingDetails'>) {
  const answer = useNeededAnswer(SERVICE_TYPES.rating.QUERY_RATINGS_FOR_TOTE, readTote, {
    id: params.toteId,
  });
  const { found: tote, askAgain: refreshRatingToteStatus } = answer;
  const items = rateableOf(sortToteProducts(tote?.tote_products));
  const unrated = items.filter(({ rating }) => !rating);
  const stars = tote?.tote_rating?.rating ?? 0;

  function rate(chosen: RatedItem[]) {
    const ids = compact(chosen.map(({ id }) => id));
    const inARow = ids.length > 1 && { sumCount: items.length };
    if (ids.length)
      navigation.navigate('RatingProductSubmit', {
        ids,
        tote_id: params.toteId,
        refreshRatingToteStatus,
        ...inARow,
      });
  }

  function openProduct({ product }: RatedItem) {
    const column = params.isCurrentTote ? Column.CurrentTote : Column.PastTote;
    if (product) navigation.push('Details', { item: product, column });
  }

  return (
    <TitledScreen title="衣箱详情">
      {!tote ? (
        <Awaited answer={answer} />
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
                  navigation.navigate('RateTote', {
                    toteId: tote.id,
                    isRating: true,
                    refreshRatingToteStatus,
                  })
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
}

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
