/*
 * Lets her set height, weight and bust on picker wheels that start from her stored style. The
 * picks stay in local state as lists of wheel values, where an empty list means unanswered. Going
 * forward passes them through `measures`, which gives null while one is empty, so that the saver
 * shows a toast instead of sending.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { MEASURE_WHEELS } from '../../kit/MEASURE_WHEELS';
import { ProfilePickerField } from '../../kit/ProfilePickerField';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { type Measures, measures } from '../submissions';
import { useStepSaver } from '../useStepSaver';

/**
 * Matched by position: the first sub-question is the height, the second the weight, and a later
 * one falls back to the bust.
 */
const KINDS = ['height', 'weight'] as const;

/**
 * A band without a cup, or the reverse, counts as no bust at all.
 */
function storedMeasures(): Measures {
  const { height_inches, weight, bra_size, cup_size } = rootStores.currentCustomerStore.style;
  return {
    height: height_inches ? [height_inches] : [],
    weight: weight ? [weight] : [],
    bust: bra_size && cup_size ? [bra_size, cup_size] : [],
  };
}

export function SizeMeasuresPage(step: StepProps) {
  const page = step.questions.at(step.position).pages?.[0];
  const [held, setHeld] = useState(storedMeasures);
  const saver = useStepSaver(step);
  const save = () => saver.style(measures(held));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.fields}>
        {page?.sub_questions?.map(({ question_id, tips, inputs }, place) => {
          const kind = KINDS[place] ?? 'bust';
          return (
            <ProfilePickerField
              {...MEASURE_WHEELS[kind]}
              key={question_id}
              title={tips}
              placeholder={inputs?.[0]?.placeholder}
              unit={inputs?.[0]?.tips}
              value={held[kind]}
              onConfirm={(values) => setHeld((before) => ({ ...before, [kind]: values }))}
            />
          );
        })}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 30 },
});
