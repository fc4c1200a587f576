import sortBy from 'lodash/sortBy';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unseen } from '@/platform/views/unseen';
import type { PortraitAnswer } from '@/stores/customer/UserPersonaStore';
import { entryOf, type PersonaPageProps, withEntry } from '../../personaRecord';
import { AfterQuote } from '../AfterQuote';
import { PersonaFrame } from '../PersonaFrame';
import { PersonaBustQuestion, PersonaHeightWeightQuestion } from './MeasureQuestions';
import { PersonaSizeQuestion } from './PersonaSizeQuestion';

const QUOTE = { title: '合身的衣服\n就好像为你量身定做', name: '克里斯汀  ·  迪奥' };
const QUESTIONS = [
  PersonaSizeQuestion,
  PersonaSizeQuestion,
  PersonaHeightWeightQuestion,
  PersonaBustQuestion,
];

/** Two sizes. Large ones are cut so differently that we then ask for her measures too. */
export function PersonaSizePage({ page, isInView, onNext }: PersonaPageProps) {
  const [answers, setAnswers] = useState<PortraitAnswer[]>([]);
  const hasLargeSize = answers.some(({ content }) => content?.includes('XL'));
  const questions = (page.portrait_questions ?? []).slice(0, hasLargeSize ? 4 : 2);
  const next = () =>
    onNext({ userSize: sortBy(answers, (entry) => Number(entry.portrait_question_id)) });

  return (
    <AfterQuote quote={QUOTE} isInView={isInView}>
      <PersonaFrame
        title={page.title}
        hidesNext
        onNext={answers.length >= questions.length && next}
      >
        {questions.map((question, place) => {
          const Question = QUESTIONS[place] ?? PersonaSizeQuestion;
          const isDue = answers.length >= place;
          return (
            <View
              key={question.id}
              aria-hidden={!isDue}
              style={[styles.question, !isDue && [styles.later, unseen]]}
            >
              <Question
                question={question}
                answer={entryOf(answers, question)}
                mayFold={place < questions.length - 1}
                onAnswer={(entry) => setAnswers((held) => withEntry(held, entry))}
              />
            </View>
          );
        })}
      </PersonaFrame>
    </AfterQuote>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 32 },
  later: { opacity: 0, pointerEvents: 'none' },
});
