import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { membershipChanged } from '@/common/events/facts';
import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import { rootStores } from '@/stores';
import { OptionRows } from '../../kit/OptionRows';
import type { SavedAnswer } from '../../kit/savedAnswers';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { dailyDressUp } from '../submissions';
import { useStepSaver } from '../useStepSaver';

/** The last step: how she dresses from day to day. */
export function DailyDressUp({ onFinish, ...step }: StepProps & { onFinish(): void }) {
  const page = step.questions.at(step.position).pages?.[0];
  const [answers, setAnswers] = useState<SavedAnswer[]>([]);
  const saver = useStepSaver({ next: finish, onFailure: step.onFailure });

  const askForTote = () =>
    saver.sender.mutate(
      SERVICE_TYPES.totes.MUTATION_CREATE_ONBOARDING_TOTE,
      { input: {} },
      // Refused, she has her tote already.
      { onDone: onFinish, onRefusal: onFinish, onFailure: step.onFailure },
    );

  function finish(properties: AnalyticsProperties = {}) {
    // A member's tote was asked for with her sizes.
    if (rootStores.currentCustomerStore.isSubscriber) onFinish();
    else askForTote();
    membershipChanged();
    AnalyticsTracker.profileSet(properties);
  }

  return (
    <StepFrame
      step={step}
      page={page}
      sender={saver.sender}
      onForward={() => saver.answers(dailyDressUp(answers, page))}
      buttonTitle="开启衣箱"
    >
      <OptionRows layout="above" page={page} answers={answers} onChange={setAnswers} />
    </StepFrame>
  );
}
