/*
 * Asks for her recommendation record and shows one of three views: the waiting or empty state, the
 * card stack, or the summary. storeDetails puts each reply into the store and hands back the
 * totes, whose presence means that the reply was accepted; the record itself is read from the
 * store. A rated garment or an outdated answer asks again through the same askAgain, and the new
 * record then flows down to the view.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { QUERY_PERSONAL_RECOMMEND_DETAILS } from '@/api/groups/recommendService';
import { useEvent } from '@/common/events/useEvent';
import { colors, fontSize, space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { RecommendCardStack } from './RecommendCardStack';
import { RecommendFinishedSummary } from './RecommendFinishedSummary';
import { getLikedItems, isFinished } from './recommendationRules';
import { WaitingCards } from './WaitingCards';

/** Keeps the saved record until another is there. Returns the totes that she can rate. */
function storeDetails({ personal_rec, totes }: ResultOf<typeof QUERY_PERSONAL_RECOMMEND_DETAILS>) {
  // An unfinished record needs garments to count, while a finished one passes without them, as the
  // summary can do with an empty list. Null means that there is nothing to show her.
  const hasGarments = !!personal_rec?.items?.length;
  if (!personal_rec || !(hasGarments || isFinished(personal_rec))) return null;
  // She has answered a card meanwhile: the poll asks again.
  if (rootStores.recommendStore.updatePresonalRecommend(personal_rec)) throw NETWORK_MESSAGE;
  // An empty list rather than null: the screen takes missing totes as a sign that no reply was
  // accepted, and would stay on the waiting view.
  return totes ?? [];
}

/** The garments picked for her, to like or dislike one by one. */
function RecommendContainer() {
  const { recommendStore } = rootStores;
  const { presonalRecommend: record, presonalRecommendItems: items } = recommendStore;
  const answer = useNeededAnswer(
    SERVICE_TYPES.recommendService.QUERY_PERSONAL_RECOMMEND_DETAILS,
    storeDetails,
  );
  const totes = answer.found;
  useEvent('garmentRated', answer.askAgain);

  // A record saved earlier isn't enough, the totes of an accepted reply must be there too. The
  // stack below is keyed by the record's id, because it picks its unanswered cards once when it
  // mounts; another set has to mount a new one.
  const isAnswering = !!totes && !!record && !isFinished(record);
  return (
    <TitledScreen
      title="为你推荐"
      hasBottomLine={false}
      rightBarButtonItem={
        isAnswering && <RecommendLikedCount count={getLikedItems(items).length} />
      }
    >
      {!totes && (
        <Awaited answer={answer} waiting={<WaitingCards />} gone="暂时没有为你推荐的单品" />
      )}
      {isAnswering && (
        <RecommendCardStack key={record.id} items={items} onOutdated={answer.askAgain} />
      )}
      {totes && record && isFinished(record) && (
        <RecommendFinishedSummary record={record} items={items} totes={totes} />
      )}
    </TitledScreen>
  );
}

/**
 * The observer renders again when the store's values read above change. RecommendCardStack is no
 * observer itself and learns of new answers through the items passed to it.
 */
export default observer(RecommendContainer);

/**
 * With no liked garment the title bar stays empty instead of showing a heart with 0.
 */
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
