import { SERVICE_TYPES } from '@/api';
import { useSender } from '@/common/requests/useSender';
import { type StyleInput, saveStyle } from '../kit/profileService';
import type { SavedAnswer } from '../kit/savedAnswers';
import { toastMissingAnswer } from '../kit/toastMissingAnswer';
import type { StepProps } from './StepProps';
import type { AnswersSubmission, Submission } from './submissions';

/** Saves a step and moves on. After a failure it stays as it is, and she may tap again. */
export function useStepSaver({ next, onFailure }: Pick<StepProps, 'next' | 'onFailure'>) {
  const sender = useSender();

  const answers = (submission: AnswersSubmission) => {
    if (!submission) return toastMissingAnswer();
    // GraphQL takes a single value for a list of one.
    const input = submission.input as { answers: SavedAnswer[] };
    sender.mutate(
      SERVICE_TYPES.me.MUTAITON_CREATE_CUSTOMER_ATTRIBUTES,
      { input },
      { onDone: () => next(submission.properties), onFailure },
    );
  };

  /** `more` is what must succeed too before she moves on. */
  const style = (submission: Submission<StyleInput>, more?: () => Promise<unknown>) => {
    if (!submission) return toastMissingAnswer();
    const save = async () => {
      await saveStyle(submission.input);
      await more?.();
    };
    sender.run(save, { onDone: () => next(submission.properties), onFailure });
  };

  return { sender, answers, style };
}
