import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { saveHomeCity } from '../../kit/homeCity';
import { OptionButton } from '../../kit/OptionButton';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { personalInformation } from '../submissions';
import { useStepSaver } from '../useStepSaver';
import { DetailFields, storedDetails } from './DetailFields';

/** Asks a customer without a plan for her age and a few details. */
export function PersonalInformation(step: StepProps) {
  const page = step.questions.at(step.position).pages?.[0];
  const ages = page?.sub_questions?.[0];
  const [age, setAge] = useState(() => rootStores.currentCustomerStore.style.age_range);
  const [details, setDetails] = useState(storedDetails);
  const saver = useStepSaver(step);

  const save = () =>
    saver.style(personalInformation(details, age), () => saveHomeCity(details.city));

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.fields}>
        <RequiredField isEmpty={!age} role="radiogroup" aria-label={ages?.tips}>
          <Text style={styles.label}>{ages?.tips}</Text>
          <View style={styles.ages}>
            {ages?.buttons?.map(({ value, tips = '' }) => (
              <OptionButton
                key={value}
                title={tips}
                isSelected={value === age}
                onPress={() => setAge(value)}
              />
            ))}
          </View>
        </RequiredField>
        <DetailFields details={details} onChange={setDetails} />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 39 },
  label: { fontSize: fontSize.small, color: colors.textSoft },
  ages: { marginTop: 14, flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12) },
});
