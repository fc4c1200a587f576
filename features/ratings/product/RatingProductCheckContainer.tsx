/*
 * Shows a saved rating, read only. The route brings the garment itself, and its id is used to ask
 * for the rating; until one is found, `Awaited` stands in the page's place. The rating is then
 * laid out as a header, one `StarAndRating` for each side, and her comment if she left one.
 */
import type { ResultOf } from 'gql.tada';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_RATING_RESULTS } from '@/api/groups/rating';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, radius, space } from '@/common/theme';
import { TagRow } from '@/common/ui/buttons/TagRow';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { ASPECTS } from './ASPECTS';
import { ItemHeader } from './ItemHeader';
import { StarAndRating } from './StarAndRating';

/**
 * A missing product and a product without a rating read alike, as nothing found.
 */
const readRating = (data: ResultOf<typeof QUERY_RATING_RESULTS>) => data.tote_product?.rating;

export default function RatingProductCheckContainer({
  navigation,
  route,
}: ScreenProps<'RatingProductCheck'>) {
  const { toteProduct } = route.params;
  // The garment in the header comes from the route, so this request has to bring the rating alone.
  const answer = useNeededAnswer(SERVICE_TYPES.rating.QUERY_RATING_RESULTS, readRating, {
    id: toteProduct.id ?? '',
  });

  const rating = answer.found;

  // The button stands outside the condition, so she can go back while the answer is awaited. For
  // `style` the loop reads `style_score`, `is_like_style` and `style_rating`; a false or missing
  // `is_like_style` picks the line for dislikes. Size has texts without stars and expensiveness
  // has stars without texts, and `StarAndRating` takes both.
  return (
    <TitledScreen title="查看评价">
      {!rating ? (
        <Awaited answer={answer} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <ItemHeader item={toteProduct}>
            <TagRow texts={[rating.worn_times_display]} />
          </ItemHeader>
          <StarAndRating title="尺码" texts={rating.size_rating} />
          {(['style', 'quality'] as const).map((aspect) => (
            <StarAndRating
              key={aspect}
              title={ASPECTS[aspect].title}
              rating={rating[`${aspect}_score`]}
              line={ASPECTS[aspect][rating[`is_like_${aspect}`] ? 'liked' : 'disliked']}
              texts={rating[`${aspect}_rating`]}
            />
          ))}
          <StarAndRating title="品质感" rating={rating.expensiveness_score} />
          {!!rating.comment && (
            <View style={styles.comment}>
              <Text style={look.text}>{rating.comment}</Text>
            </View>
          )}
        </ScrollView>
      )}
      <ButtonBar title="返回" onPress={navigation.goBack} />
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.medium, paddingBottom: space.large },
  comment: { padding: 12, borderRadius: radius.medium, borderWidth: 1, borderColor: colors.line },
});
