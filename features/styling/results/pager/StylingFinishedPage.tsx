/*
 * Ends the pager with the stylist's portrait, a line about the favourites and one button. With
 * favourites in the store the button leads to their screen, without them it calls restart to go
 * back to the start. Coming to rest here also sends the mutation that marks the service as viewed,
 * and the store is updated once the answer reports success.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { sendInPassing } from '@/common/requests/inPassing';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { ResultCardFrame } from '../ResultCardFrame';

/** The closing page. Reaching it marks the results as viewed. */
export const StylingFinishedPage = observer(
  ({ isCurrent, restart }: { isCurrent: boolean; restart(): void }) => {
    const navigation = useNavigation();
    const { recommendServiceStore: store } = rootStores;
    const hasFavorites = store.favoriteUnits.length > 0;

    // The pager draws this page while its neighbour is still in view, so being mounted is not
    // enough and isCurrent decides. The service itself is no dependency: a change of it sends
    // nothing, and each arrival sends at most one request. Once first_viewed is unset, nothing
    // more is sent.
    useEffect(() => {
      const run = store.recommendStylingService;
      if (!isCurrent || !run?.first_viewed) return;
      const input = { recommend_styling_service_id: run.id };
      // After a failure it is sent again when she next gets here.
      sendInPassing(
        SERVICE_TYPES.recommendService.MUTATION_MARK_VIEWED,
        { input },
        ({ MarkRecommendStylingServiceViewed: answer }) =>
          answer?.success && store.markRecommendStylingServiceViewed(),
      );
    }, [isCurrent, store]);

    return (
      <ResultCardFrame style={styles.card}>
        <Avatar url={store.recommendStylingService?.recommend_stylist?.avatar_url} size={76} />
        <Text style={styles.title}>本次为你挑选的衣服已看完</Text>
        <Text style={styles.line}>
          {hasFavorites ? '同时收藏的商品已为你同步到愿望衣橱' : '收藏的商品会为你同步到愿望衣橱'}
        </Text>
        {hasFavorites ? (
          <Button
            title="去收藏夹下单"
            isBold
            onPress={() => navigation.navigate('RecommendStylingServiceFavorite')}
          />
        ) : (
          <Button title="重新查看" isBold onPress={restart} />
        )}
      </ResultCardFrame>
    );
  },
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center' },
  title: {
    marginTop: space.large,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
  },
  line: { marginTop: 10, marginBottom: 48, fontSize: 13, color: colors.textFaint },
});
