import { SERVICE_TYPES } from '@/api';
import type { OnFailure } from '@/api/gateway';
import { useSender } from '@/common/requests/useSender';
import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import { type StyleInput, saveStyle } from '../kit/profileService';
import type { SavedAnswer } from '../kit/savedAnswers';
import { toastMissingAnswer } from '../kit/toastMissingAnswer';
import type { AnswersSubmission, Submission } from './submissions';

type OnSaved = (properties: AnalyticsProperties) => void;

/** A further request that must succeed too before she moves on. */
type FollowUp = (done: () => void, fail: OnFailure) => void;

/** Saves a step. After a failure it stays as it is, and she may tap again. */
export function useStepSaver() {
  const sender = useSender();

  const answers = (submission: AnswersSubmission, onSaved: OnSaved) => {
    if (!submission) return toastMissingAnswer();
    // GraphQL takes a single value for a list of one.
    const input = submission.input as { answers: SavedAnswer[] };
    sender.mutate(
      SERVICE_TYPES.me.MUTAITON_CREATE_CUSTOMER_ATTRIBUTES,
      { input },
      {
        onAnswer(data) {
          if (data.CreateCustomerOnboardingAttributes?.success) onSaved(submission.properties);
        },
      },
    );
  };

  const style = (submission: Submission<StyleInput>, onSaved: OnSaved, followUp?: FollowUp) => {
    if (!submission) return toastMissingAnswer();
    sender.send<void>(
      (done, fail) =>
        saveStyle(submission.input, () => (followUp ? followUp(done, fail) : done()), fail),
      { onAnswer: () => onSaved(submission.properties) },
    );
  };

  return { sender, answers, style };
}
