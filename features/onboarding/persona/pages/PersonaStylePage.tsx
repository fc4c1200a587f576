/*
 * Lets her pick favourite styles from a grid, up to a count that comes with the question. The grid
 * reports its selection through updateOptions, and next turns that into entries for
 * userFavoriteStyle. With nothing selected, PersonaFrame gets false instead of next.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { PortraitOptionGrid } from '../../kit/styles/PortraitOptionGrid';
import { type PersonaPageProps, type PortraitOption, toEntry } from '../personaRecord';
import { AfterQuote } from './AfterQuote';
import { PersonaFrame } from './PersonaFrame';

const QUOTE = { title: '时尚易逝\n风格永存', name: '可可  ·  香奈儿' };

export function PersonaStylePage({ page, isInView, onNext }: PersonaPageProps) {
  const question = page.portrait_questions?.[0];
  // A question without a limit allows 1. The same number goes into the note and to the grid; the
  // page itself doesn't check the selection against it.
  const maxCount = question?.max_optional_count ?? 1;
  const [options, setOptions] = useState<PortraitOption[]>([]);
  const next = () =>
    onNext({ userFavoriteStyle: options.map((option) => toEntry(question, option)) });

  return (
    <AfterQuote quote={QUOTE} isInView={isInView} isReady={!!page.portrait_questions} rises>
      <PersonaFrame title={page.title} onNext={options.length > 0 && next}>
        <Text style={styles.note}>最多选择{maxCount}个</Text>
        {question && (
          <PortraitOptionGrid
            data={question}
            maxCount={maxCount}
            updateOptions={setOptions}
            style={styles.grid}
          />
        )}
      </PersonaFrame>
    </AfterQuote>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 6, fontSize: fontSize.body, color: colors.textFaint },
  grid: { marginTop: 24, rowGap: scaleSize(17) },
});
