/*
 * Shows the options of one question as rows to tick and saves the ticked ones. `useChosenValues`
 * holds the ticks, `wish` turns them into one answer each, and the saver sends these and moves on.
 */
import { StyleSheet, View } from 'react-native';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { wish } from '../submissions';
import { useStepSaver } from '../useStepSaver';
import { CheckRow } from './CheckRow';
import { useChosenValues } from './useChosenValues';

/** What she hopes for from the service. */
export function Wish(step: StepProps) {
  const page = step.questions.at(step.position).pages?.[0];
  const { question, values, toggle } = useChosenValues(step.questions, page);
  const saver = useStepSaver(step);
  // With nothing ticked `wish` gives null, and she gets the toast instead.
  const save = () => saver.answers(wish(values, question));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.rows}>
        {question?.checkboxs?.map((option) => (
          <CheckRow key={option.value} option={option} values={values} onToggle={toggle} />
        ))}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 20 },
});
