/*
 * Asks one question per row and lets her go on once each has an answer. A tap turns the option
 * into an entry with toEntry, adds the question's key, and withEntry puts it into the occasion
 * state, from which entryOf reads the chosen id back for the row. The list goes to onNext as a
 * whole.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  entryOf,
  type PersonaPageProps,
  type PersonaRecord,
  toEntry,
  withEntry,
} from '../personaRecord';
import { AfterQuote } from './AfterQuote';
import { PersonaChoices } from './PersonaChoice';
import { PersonaFrame, PersonaHeading } from './PersonaFrame';

const QUOTE = { title: '形象能在很大程度上影响\n人们对我们的看法和判断', name: '伊迪丝  ·  海德' };

export function PersonaOccasionPage({ page, isInView, onNext }: PersonaPageProps) {
  const questions = page.portrait_questions ?? [];
  const [occasion, setOccasion] = useState<NonNullable<PersonaRecord['occasion']>>([]);
  // withEntry holds one entry per question, so the length counts answered rows, not taps: with 3
  // questions, changing the first answer twice still gives 1. A page without questions counts as
  // answered at once.
  const isAnswered = occasion.length >= questions.length;

  return (
    <AfterQuote quote={QUOTE} isInView={isInView}>
      <PersonaFrame
        title={page.title}
        isCentred
        onNext={isAnswered && (() => onNext({ occasion }))}
      >
        <View style={styles.rows}>
          {questions.map((question) => (
            <View key={question.id} style={styles.row}>
              <View style={styles.label}>
                <PersonaHeading>{question.content}</PersonaHeading>
              </View>
              <PersonaChoices
                question={question}
                chosenIds={[entryOf(occasion, question)?.portrait_option_id]}
                style={styles.options}
                onPress={(option) =>
                  setOccasion((held) =>
                    withEntry(held, { ...toEntry(question, option), key: question.key }),
                  )
                }
              />
            </View>
          ))}
        </View>
      </PersonaFrame>
    </AfterQuote>
  );
}

const styles = StyleSheet.create({
  rows: { marginTop: 40, gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  label: { width: 36 },
  options: { flex: 1, gap: 10 },
});
