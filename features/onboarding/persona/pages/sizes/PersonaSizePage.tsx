/*
 * Asks for two sizes one after the other and, when an answer contains XL, for two measures more.
 * Each answer comes through onAnswer into the answers state, whose length decides which Turn is
 * due and whether she can go on. FOLDING_MS ties the steps together: the next question waits that
 * long for the fold above it, then fades in.
 */
import sortBy from 'lodash/sortBy';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { unseen } from '@/platform/views/unseen';
import type { PortraitAnswer } from '@/stores/customer/UserPersonaStore';
import { useMoveGuard } from '../../../kit/useMoveGuard';
import { entryOf, type PersonaPageProps, withEntry } from '../../personaRecord';
import { AfterQuote } from '../AfterQuote';
import { PersonaFrame } from '../PersonaFrame';
import { PersonaBustQuestion, PersonaHeightWeightQuestion } from './MeasureQuestions';
import { PersonaSizeQuestion } from './PersonaSizeQuestion';
import { FOLDING_MS } from './useFolding';

const QUOTE = { title: '合身的衣服\n就好像为你量身定做', name: '克里斯汀  ·  迪奥' };
/**
 * Picked by place, so the page's questions have to come in this order.
 */
const QUESTIONS = [
  PersonaSizeQuestion,
  PersonaSizeQuestion,
  PersonaHeightWeightQuestion,
  PersonaBustQuestion,
];

/** Two sizes. Large ones are cut so differently that we then ask for her measures too. */
export function PersonaSizePage({ page, isInView, onNext }: PersonaPageProps) {
  const [answers, setAnswers] = useState<PortraitAnswer[]>([]);
  // 360 ms, as long as the delay and the fade of Turn together. An entry that comes while
  // mayAnswer returns false is dropped.
  const mayAnswer = useMoveGuard(2 * FOLDING_MS);
  const hasLargeSize = answers.some(({ content }) => content?.includes('XL'));
  // Choosing XL for the second size lengthens the list from 2 to 4, so mayFold turns true for
  // place 1 (1 < 3) and that grid folds too.
  const questions = (page.portrait_questions ?? []).slice(0, hasLargeSize ? 4 : 2);
  // withEntry moves a corrected answer to the end, so the order is restored by id. Number puts 9
  // before 10, which comparing text would not.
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
          return (
            <Turn key={question.id} isDue={answers.length >= place}>
              <Question
                question={question}
                answer={entryOf(answers, question)}
                mayFold={place < questions.length - 1}
                onAnswer={(entry) => mayAnswer() && setAnswers((held) => withEntry(held, entry))}
              />
            </Turn>
          );
        })}
      </PersonaFrame>
    </AfterQuote>
  );
}

/** Takes the place of the question above, so it shows once that has folded. */
function Turn({ isDue, children }: PropsWithChildren<{ isDue: boolean }>) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fadeIn = { toValue: 1, delay: FOLDING_MS, duration: FOLDING_MS, useNativeDriver };
    // Place 0 is due from the start, as it needs 0 answers before it.
    if (isDue) Animated.timing(opacity, fadeIn).start();
  }, [isDue, opacity]);

  return (
    <Animated.View
      aria-hidden={!isDue}
      style={[styles.question, { opacity }, !isDue && [styles.later, unseen]]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 32 },
  later: { pointerEvents: 'none' },
});
