import { useState } from 'react';
import { useSender } from '@/common/requests/useSender';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { Awaited } from '@/common/ui/layers/Awaited';
import { PortraitOptionGrid } from '../../kit/styles/PortraitOptionGrid';
import { saveFavoriteStyles } from '../../kit/styles/saveFavoriteStyles';
import { toastMissingAnswer } from '../../kit/toastMissingAnswer';
import type { PortraitOption } from '../../persona/personaRecord';
import { useStyleQuestion } from '../../persona/usePersonaPages';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';

const HEADER = { title: '更改我喜欢的风格', page_title: '最多选择2个' };

/** Asks the first question of the persona questionnaire. */
export function OnboardingFavoriteStyle(step: StepProps) {
  const answer = useStyleQuestion();
  const question = answer.found;
  const [options, setOptions] = useState<PortraitOption[]>([]);
  const sender = useSender();

  const save = () => {
    if (!question || options.length === 0) return toastMissingAnswer();
    saveFavoriteStyles(sender, question, options, {
      onAnswer: () => step.next(),
      onFailure: step.onFailure,
    });
  };

  return (
    <StepFrame
      step={step}
      hidesNumber
      page={HEADER}
      sender={sender}
      onForward={question ? save : undefined}
    >
      {question ? (
        <RequiredField isEmpty={options.length === 0}>
          <PortraitOptionGrid data={question} updateOptions={setOptions} />
        </RequiredField>
      ) : (
        <Awaited answer={answer} />
      )}
    </StepFrame>
  );
}
