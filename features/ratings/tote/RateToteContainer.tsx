import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_RATE_TOTE } from '@/api/groups/rating';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { FormFields } from '@/common/ui/edges/FormFields';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import { ButtonBar } from '../parts/ButtonBar';
import { useReward } from '../parts/useReward';
import { RateToteForm } from './RateToteForm';
import { ToteVerdict } from './ToteVerdict';

type Incentive = Member<Answer<typeof MUTATION_RATE_TOTE, 'RateTote'>, 'rating_incentive'>;

export default function RateToteContainer({
  navigation,
  route: { params },
}: ScreenProps<'RateTote'>) {
  const { toteId, isRating } = params;
  const sender = useSender();
  const reward = useReward();
  const [verdict] = useState(() => new ToteVerdict());
  const stored = useAnswer(SERVICE_TYPES.rating.QUERY_RATINGS_FOR_TOTE, { id: toteId })?.tote
    ?.tote_rating;
  useEffect(() => verdict.preselect(stored), [verdict, stored]);

  function finish() {
    if (sender.isOpen && isRating) navigation.goBack();
    else if (sender.isOpen) navigation.replace('SatisfiedProduct', { toteId });
    if (isRating) params.refreshRatingToteStatus?.();
  }

  function submit() {
    if (reward.isShowing) return;
    const problem = verdict.findProblem();
    if (problem) return rootStores.appStore.showToastWithOpacity(problem);

    let earned: Maybe<Incentive>;
    // After a failure her answers stand, and she can send them again.
    sender.mutate(
      SERVICE_TYPES.rating.MUTATION_RATE_TOTE,
      { tote_rating: { ...verdict.toInput(), tote_id: toteId } },
      {
        async isDone() {
          const answer = await ask(SERVICE_TYPES.rating.QUERY_RATINGS_FOR_TOTE, { id: toteId });
          if (!answer.tote) throw 'No record';
          return verdict.isStored(answer.tote.tote_rating);
        },
        onAnswer({ RateTote: answer }) {
          earned = answer?.rating_incentive;
        },
        onDone() {
          totesChanged();
          if (!earned?.offer_incentive || !sender.isOpen) return finish();
          reward.show(
            {
              amount: earned.incentive_amount,
              mainText: earned.main_text,
              secondaryText: earned.secondary_text,
            },
            finish,
          );
        },
      },
    );
  }

  return (
    <TitledScreen title="评价衣箱" hasBottomLine={false}>
      <KeyboardLiftScrollArea
        roomBelowField={40}
        footer={<ButtonBar title={isRating ? '提交' : '下一步'} sender={sender} onPress={submit} />}
      >
        <FormFields sender={sender}>
          <RateToteForm verdict={verdict} />
        </FormFields>
      </KeyboardLiftScrollArea>
    </TitledScreen>
  );
}
