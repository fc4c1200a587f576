import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import { AttributePreferenceItem } from '../../kit/AttributePreferenceItem';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { bodyType } from '../submissions';
import { useStepSaver } from '../useStepSaver';

export function BodyType(step: StepProps) {
  const page = step.questions.at(step.position).pages?.[0];
  const question = page?.sub_questions?.at(-1);
  const [shape, setShape] = useState(() => rootStores.currentCustomerStore.style.shape);
  const saver = useStepSaver(step);
  const save = () => saver.style(bodyType(shape));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.grid}>
        {question?.buttons?.map(({ value, tips, display }, place) => (
          <AttributePreferenceItem
            key={value}
            type={value}
            item={{
              title: tips,
              description: display,
              image: { uri: question.images?.[place]?.image_url?.selected },
            }}
            isSelected={value === shape}
            onSelect={setShape}
            style={styles.tile}
          />
        ))}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(15) },
  tile: { width: scaleSize(88), height: scaleSize(169) },
});
