import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Option } from '../../kit/questionDocument';
import { StepFrame } from '../StepFrame';
import type { StepProps } from '../StepProps';
import { defect } from '../submissions';
import { useStepSaver } from '../useStepSaver';
import { CheckRow } from './CheckRow';
import { useChosenValues } from './useChosenValues';

/** The parts of her figure that she likes to play down. */
export function Defect(step: StepProps) {
  const page = step.questions.at(step.position).pages?.[0];
  const { question, values, toggle } = useChosenValues(step.questions, page);
  const saver = useStepSaver(step);
  const save = () => saver.answers(defect(values, question));

  const options = question?.checkboxs ?? [];
  const half = Math.floor(options.length / 2);
  const column = (own: Option[]) => (
    <View style={styles.column}>
      {own.map((option) => (
        <CheckRow key={option.value} option={option} values={values} onToggle={toggle} />
      ))}
    </View>
  );
  const lines = (
    <View style={styles.column}>
      <View style={styles.line} />
      <View style={styles.line} />
      <View style={styles.line} />
    </View>
  );

  return (
    <StepFrame step={step} page={page} sender={saver.sender} onForward={save}>
      <View style={styles.figure}>
        {column(options.slice(0, half))}
        {lines}
        <AppImage
          source={{ uri: question?.images?.[0]?.selected }}
          resizeMode="contain"
          style={styles.model}
        />
        {lines}
        {column(options.slice(half))}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { marginBottom: scaleSize(40), marginTop: scaleSize(30), justifyContent: 'space-around' },
  line: { width: scaleSize(22), height: 1, backgroundColor: '#d8d8d8' },
  model: { width: scaleSize(92), height: scaleSize(311) },
});
