/*
 * Turns each question of a page into a labelled row of option buttons. The saved answers come in
 * from the parent. A tap makes a new list through `withOption` and hands it up, and the choice
 * shows once the parent passes that list back.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { RequiredField } from '@/common/ui/edges/RequiredField';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { OptionButton } from './OptionButton';
import type { QuestionPage } from './questionDocument';
import { answerTo, type SavedAnswer, withOption } from './savedAnswers';

interface Props {
  /**
   * While it is undefined, or has no questions, nothing is drawn.
   */
  page?: QuestionPage;
  answers: readonly SavedAnswer[];
  /**
   * Gets the whole list of answers, not just the one that changed.
   */
  onChange(answers: SavedAnswer[]): void;
  /** The label stands above or beside the options. "explained" adds a line about her choice. */
  layout: 'above' | 'explained' | 'beside';
}

/** A page's questions, each with one row of options. */
export function OptionRows({ page, answers, onChange, layout }: Props) {
  const isBeside = layout === 'beside';
  return page?.sub_questions?.map((question) => {
    // Null or undefined until she has answered, which is what marks the field as empty below. The
    // same value picks the selected button and the explanation, so options within a question need
    // distinct values.
    const chosen = answerTo(answers, question.question_id);
    return (
      <RequiredField
        key={question.question_id}
        isEmpty={chosen == null}
        role="radiogroup"
        aria-label={question.tips}
        style={styles[layout]}
      >
        <Text style={[styles.label, isBeside ? styles.narrow : styles.wide]}>{question.tips}</Text>
        <View style={[styles.options, isBeside && styles.fill]}>
          {question.buttons?.map(({ value }) => (
            <OptionButton
              key={value}
              title={value}
              isSelected={value === chosen}
              style={isBeside ? styles.small : styles.option}
              onPress={() => onChange(withOption(answers, question, value))}
            />
          ))}
        </View>
        {layout === 'explained' && (
          <Text style={styles.explanation}>
            {question.buttons?.find(({ value }) => value === chosen)?.display}
          </Text>
        )}
      </RequiredField>
    );
  });
}

/**
 * The first three keys must match the values of `layout`, which is used to look them up. The
 * explanation keeps a height of 40 even without text, so the rows below do not jump when a short
 * one appears.
 */
const styles = StyleSheet.create({
  above: { marginBottom: 36 },
  explained: { marginBottom: 12 },
  beside: { marginBottom: 26, flexDirection: 'row', alignItems: 'center', gap: 20 },
  label: { fontSize: fontSize.body, color: colors.text },
  narrow: { width: 30 },
  wide: { marginBottom: 14 },
  options: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(12) },
  fill: { flex: 1 },
  option: { flex: 1 },
  small: { flexShrink: 1, width: scaleSize(70), height: 33 },
  explanation: { minHeight: 40, paddingTop: 10, fontSize: fontSize.small, color: colors.textFaint },
});
