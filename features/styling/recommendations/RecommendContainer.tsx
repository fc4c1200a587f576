import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, space } from '@/common/theme';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { RecommendCardStack } from './RecommendCardStack';
import { RecommendFinishedSummary } from './RecommendFinishedSummary';
import type { UnratedTote } from './RecommendRatingFooter';
import { getLikedItems, isFinished } from './recommendationRules';

/** The garments picked for her, to like or dislike one by one. */
function RecommendContainer() {
  const { recommendStore } = rootStores;
  const { presonalRecommend: record, presonalRecommendItems: items } = recommendStore;
  const sender = useSender();
  /** Undefined until the first answer, which a failure leaves so. */
  const [totes, setTotes] = useState<readonly UnratedTote[]>();

  const load = useCallback(() => {
    sender.query(
      SERVICE_TYPES.recommendService.QUERY_PERSONAL_RECOMMEND_DETAILS,
      {},
      {
        everyTap: true,
        failureText: null,
        onAnswer(data) {
          recommendStore.updatePresonalRecommend(data.personal_rec);
          setTotes(data.totes ?? []);
        },
      },
    );
  }, [sender, recommendStore]);
  useEffect(load, [load]);
  useEvent('garmentRated', load);

  const isAnswering = !!totes && !!record && !isFinished(record);
  return (
    <TitledScreen
      title="为你推荐"
      hasBottomLine={false}
      rightBarButtonItem={
        isAnswering && <RecommendLikedCount count={getLikedItems(items).length} />
      }
    >
      {!totes && <PageSpinner />}
      {isAnswering && <RecommendCardStack items={items} />}
      {totes && record && isFinished(record) && (
        <RecommendFinishedSummary record={record} items={items} totes={totes} />
      )}
    </TitledScreen>
  );
}

export default observer(RecommendContainer);

function RecommendLikedCount({ count }: { count: number }) {
  if (!count) return null;
  return (
    <View aria-label={`已收藏${count}件`} style={styles.liked}>
      <AppImage source={require('@/assets/images/styling/heart.svg')} style={styles.heart} />
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  liked: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 3,
    paddingRight: space.medium,
  },
  heart: { width: 18, height: 16 },
  count: { fontSize: fontSize.body, color: colors.text },
});
