/*
 * Asks for the questions on the given garments and has her rate them one at a time. `index` picks
 * the garment, whose `GarmentVerdict` collects the answers that the form writes. Submitting sends
 * that one verdict; once it is saved, a reward may be shown, and then `finishGarment` moves to the
 * next garment or leaves the screen. Leaving earlier brings up a question first.
 */
import { observer } from 'mobx-react';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_RATE_PRODUCTS } from '@/api/groups/rating';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { space } from '@/common/theme';
import { FormFields } from '@/common/ui/edges/FormFields';
import type { Form } from '@/common/ui/edges/FormScrollView';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import { ButtonBar } from '../parts/ButtonBar';
import { useReward } from '../parts/useReward';
import type { AskedItem } from '../records';
import { GarmentVerdict, getPosition, inAskedOrder } from './GarmentVerdict';
import { GarmentForm } from './questions/GarmentForm';
import { ProgressContainer } from './questions/ProgressContainer';

/** She may have rated it before, or the answer to that was lost. */
async function isRated(id: AskedItem['id']) {
  const { tote_product } = await ask(SERVICE_TYPES.rating.QUERY_RATING_RESULTS, { id: id ?? '' });
  // Without the record nobody can tell rated from unrated, so this throws instead of answering
  // false.
  if (!tote_product) throw 'No record';
  return !!tote_product.rating;
}

/**
 * An empty list reads as null, just like a missing tote, so there is no row without garments to
 * start on.
 */
const readItems = ({ tote }: { tote: Maybe<{ tote_products: AskedItem[] | null }> }) =>
  tote?.tote_products?.length ? tote.tote_products : null;

type Incentive = Member<
  Answer<typeof MUTATION_RATE_PRODUCTS, 'RateProductsV2'>,
  'rating_incentive'
>;

/** Rates garments of one tote, one after the other. */
export default observer(function RatingProductSubmitContainer({
  navigation,
  route: { params },
}: ScreenProps<'RatingProductSubmit'>) {
  const { appStore } = rootStores;
  const { ids, tote_id, sumCount } = params;
  const sender = useSender();
  const reward = useReward();
  const form = useRef<Form>(null);
  const [index, setIndex] = useState(0);
  const { QUERY_RATING_QUESTIONS } = SERVICE_TYPES.rating;
  const answer = useNeededAnswer(QUERY_RATING_QUESTIONS, readItems, { tote_id, ids });
  // Garments that the service left out drop from the row: asked for 3, 2, 1 and answered with 1
  // and 3, she rates 3 and then 1. Until the answer comes the row is empty, and `item` and
  // `verdict` are undefined.
  const items = inAskedOrder(ids, answer.found ?? []);
  const item = items[index];
  // Asked again, the same garment keeps her ticks.
  const verdict = useMemo(() => item && new GarmentVerdict(item), [item?.id]);
  const isLast = index === items.length - 1;

  // The opener reloads after each garment, not just the last, since she may leave between two. A
  // new `index` brings a new item id and with it a fresh verdict.
  function finishGarment() {
    params.refreshRatingToteStatus?.();
    // If she has already left, going back here would close some other screen.
    if (!isLast) setIndex(index + 1);
    else if (sender.isOpen) navigation.goBack();
  }

  function submit() {
    // While the reward shows, the garment is saved but `index` hasn't moved yet, so another press
    // would send the same rating again.
    if (!verdict || reward.isShowing) return;
    if (!verdict.isComplete) {
      form.current?.showEmptyField();
      return appStore.showToastWithOpacity('请先评完当前单品');
    }

    // Carries the reward from `onAnswer` to `onDone`. It stays undefined when `isDone` finds the
    // rating saved although its answer was lost.
    let incentive: Maybe<Incentive>;
    // After a failure her answers stand, and she can send them again.
    sender.mutate(
      SERVICE_TYPES.rating.MUTATION_RATE_PRODUCTS,
      { input: { tote_id, ratings: [verdict.toInput()] } },
      {
        isDone: () => isRated(verdict.item.id),
        onAnswer({ RateProductsV2: saved }) {
          incentive = saved?.rating_incentive;
        },
        onDone() {
          // Set before anything moves on, so that going back after the last garment raises no
          // question.
          verdict.isSaved = true;
          const isRewarded = !!incentive?.has_incentived;
          emit('garmentRated', { toteId: tote_id, isRewarded });
          // Without the service's own answer nobody knows of a reward.
          if (isRewarded || !incentive) totesChanged();
          // With no reward to show, or no open screen to show it on, the next step comes at once
          // instead of after the wait.
          if (!isRewarded || !sender.isOpen) return finishGarment();
          const amount = incentive?.has_incentived_amount;
          reward.show({ amount, mainText: `献上${amount ?? ''}元奖励金` }, finishGarment);
        },
      },
    );
  }

  // Nothing is asked before the garments have loaded. After saving the first of three it still
  // asks, because two are left to rate.
  useLeaveQuestion(
    () => !!verdict && !(isLast && verdict.isSaved),
    (leave) => (
      <CustomAlertView
        title="评价未完成"
        message="你的评价很重要，确定放弃评价吗？"
        cancel={{ title: '放弃', type: 'normal', onClick: leave }}
        other={[{ title: '继续评价', type: 'highLight' }]}
      />
    ),
  );

  // The scroll area is keyed by `index`, so each garment gets a new one that starts at the top,
  // with none of the former form's state.
  return (
    <TitledScreen title="评价单品">
      {!verdict ? (
        <Awaited answer={answer} />
      ) : (
        <KeyboardLiftScrollArea
          key={index}
          ref={form}
          roomBelowField={40}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.form}
          footer={<ButtonBar title={isLast ? '提交' : '下一件'} sender={sender} onPress={submit} />}
        >
          {!!sumCount && (
            <ProgressContainer
              position={getPosition(index, items.length, sumCount)}
              count={sumCount}
            />
          )}
          <FormFields sender={sender}>
            <GarmentForm verdict={verdict} />
          </FormFields>
        </KeyboardLiftScrollArea>
      )}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  form: { paddingHorizontal: space.medium, paddingBottom: space.large },
});
