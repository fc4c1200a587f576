import { type ComponentProps, useState } from 'react';
import { OptionRows } from '../../kit/OptionRows';
import { answersOfPage } from '../../kit/savedAnswers';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { habit, occasion } from '../submissions';
import { useStepSaver } from '../useStepSaver';

interface Props extends StepProps, Pick<ComponentProps<typeof OptionRows>, 'layout'> {
  submit: typeof habit;
}

function OptionStep({ layout, submit, ...step }: Props) {
  const page = step.questions.at(step.position).pages?.[0];
  const [answers, setAnswers] = useState(() => answersOfPage(step.questions.savedAnswers, page));
  const saver = useStepSaver(step);
  const save = () => saver.answers(submit(answers, page));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <OptionRows layout={layout} page={page} answers={answers} onChange={setAnswers} />
    </StepFrame>
  );
}

/** How she likes to shop. */
export const Habit = (step: StepProps) => (
  <OptionStep {...step} layout="explained" submit={habit} />
);

/** How often she dresses for each occasion. */
export const Occasion = (step: StepProps) => (
  <OptionStep {...step} layout="beside" submit={occasion} />
);
