/*
 * Asks for measures that are picked with PickerSelector instead of from listed options, and stores
 * them as text in an answer's content. valuesOf and toFreeEntry translate between that text and
 * the picked values. Both questions take isFolded, reopen and give from useFolding: give passes
 * the entry on and folds the question, and Folding then shows the summary in place of the pickers
 * until a tap on it reopens them.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { MEASURE_WHEELS } from '../../../kit/MEASURE_WHEELS';
import { PickerSelector } from '../../../kit/PickerSelector';
import { PersonaHeading } from '../PersonaFrame';
import { type SizeQuestionProps, useFolding } from './useFolding';

type Measure = PickerValue | undefined;

/**
 * Stored as the answer's content in place of a measure. It has to stay free of commas, or valuesOf
 * would split it and the bust question would no longer recognise it.
 */
const UNSURE_BUST = '胸围尺码不确定';

/** A free answer holds its values with commas between them. */
const valuesOf = ({ answer }: SizeQuestionProps) => answer?.content?.split(',') ?? [];
/**
 * join puts commas between the values, so 165 and 50 become "165,50", which valuesOf splits into
 * "165" and "50" again. The entry has no option id, as no listed option was chosen.
 */
const toFreeEntry = ({ question }: SizeQuestionProps, values: readonly unknown[]) => ({
  portrait_question_id: question.id ?? '',
  content: values.join(),
});

export function PersonaHeightWeightQuestion(props: SizeQuestionProps) {
  const { give, ...folding } = useFolding(props);
  // Held here because an entry needs both values while she picks one at a time, and because
  // Folding unmounts the pickers. The answer is read only on mounting.
  const [values, setValues] = useState<readonly Measure[]>(() => valuesOf(props));
  const [height, weight] = values;

  // Takes both values, the new one and the untouched other, since the state is replaced whole. A
  // correction goes through onAnswer and not give, so the question stays open for the other
  // picker.
  function pick(...picked: Measure[]) {
    setValues(picked);
    // Once all is answered she can leave the page by its arrow, so a correction counts at once.
    if (props.answer) props.onAnswer(toFreeEntry(props, picked));
  }

  return (
    <Folding {...folding} title="身高体重" summary={`${height}CM/${weight}KG`}>
      <PickerSelector
        {...MEASURE_WHEELS.height}
        placeholder="请选择你的身高"
        unit="CM"
        value={height ? [height] : []}
        onConfirm={([picked]) => pick(picked, weight)}
      />
      <PickerSelector
        {...MEASURE_WHEELS.weight}
        placeholder="请选择你的体重"
        unit="KG"
        value={weight ? [weight] : []}
        onConfirm={([picked]) => pick(height, picked)}
      />
      {height && weight && (
        <Button
          title="确定"
          style={styles.confirm}
          onPress={() => give(toFreeEntry(props, values))}
        />
      )}
    </Folding>
  );
}

export function PersonaBustQuestion(props: SizeQuestionProps) {
  const { give, ...folding } = useFolding(props);
  // The unsure text shows in the summary but is filtered out for the picker, which then gets an
  // empty value.
  const values = valuesOf(props);

  return (
    <Folding {...folding} title="胸围" summary={values.join('')}>
      <PickerSelector
        {...MEASURE_WHEELS.bust}
        placeholder="请选择你的胸围"
        value={values.filter((value) => value !== UNSURE_BUST)}
        onConfirm={(picked) => give(toFreeEntry(props, picked))}
      />
      <Touchable style={styles.unsure} onPress={() => give(toFreeEntry(props, [UNSURE_BUST]))}>
        <Text style={styles.link}>我不确定胸围尺码</Text>
      </Touchable>
    </Folding>
  );
}

type FoldingProps = PropsWithChildren<{
  title: string;
  summary: string;
  isFolded: boolean;
  reopen(): void;
}>;

function Folding({ title, summary, isFolded, reopen, children }: FoldingProps) {
  return (
    <View style={styles.question}>
      <View style={styles.titleLine}>
        <PersonaHeading>{title}</PersonaHeading>
        {isFolded && (
          <Touchable {...touchSlop(8)} style={styles.chip} onPress={reopen}>
            <Text style={styles.summary}>{summary}</Text>
          </Touchable>
        )}
      </View>
      {!isFolded && children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 10 },
  titleLine: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 13 },
  chip: {
    height: 28,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  summary: { fontSize: fontSize.body, color: colors.text },
  confirm: { height: 36, marginTop: 10, alignSelf: 'center', borderRadius: 18 },
  unsure: { alignSelf: 'center', padding: 12 },
  link: { fontSize: fontSize.small, color: colors.textFaint, textDecorationLine: 'underline' },
});
