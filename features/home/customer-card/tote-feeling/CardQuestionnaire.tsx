/*
 * Walks through a map of questions by key: `step` names the one on view, its `view` picks the
 * component, and that component reports a tap to `answer`. There the answers are collected and the
 * choice is marked, and then either the next question slides in or everything goes to
 * `onFinished`.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import { ButtonPanel } from '../ButtonPanel';
import type { CustomerCardAnswer } from '../CustomerCardAnswer';
import { useOneTap } from '../useOneTap';
import { CallbackTimePicker } from './CallbackTimePicker';
import { FeedbackAnimation } from './FeedbackAnimation';
import { QuestionPanel } from './QuestionPanel';
import { type Choice, type Questionnaire, toAnswers } from './questionnaires';
import { useSlideOver } from './useSlideOver';

interface Props extends Questionnaire {
  navigation: AppNavigation;
  onFinished(answers: CustomerCardAnswer[]): void;
}

interface Step {
  key: string;
  /**
   * Handed on by the choice before, such as the call time that the closing panel repeats.
   */
  message?: string;
  /** Stays marked while the question fades. */
  chosen?: Choice['value'];
}

/** Asks one question after the other. Her answers leave together, at the end. */
export const CardQuestionnaire = observer(({ start, questions, navigation, onFinished }: Props) => {
  const [step, setStep] = useState<Step>({ key: start });
  // A ref, as the answers are not drawn and must outlast the change of steps.
  const answers = useRef<CustomerCardAnswer[]>([]);
  const tap = useOneTap();
  const slide = useSlideOver();

  function answer(choice: Choice) {
    // Refuses a second tap during the slide, which would record the question twice.
    if (!tap.take()) return;
    const { value, to, message, opens } = choice;
    answers.current.push(...toAnswers(step.key, choice));
    setStep({ ...step, chosen: value });
    if (opens) navigation.navigate(opens);
    // The step changes only once the old question has faded, and the new one has no `chosen`, so
    // its options start unmarked. A `to` that `questions` lacks ends the questionnaire too. At the
    // end the tap stays taken, so `onFinished` runs once.
    if (to && questions[to]) slide.over(() => setStep({ key: to, message }), tap.release);
    else onFinished(answers.current);
  }

  const hasPhotoReward = !!rootStores.currentCustomerStore.customerPhotoIncentiveDetail;
  const question = questions[step.key]?.({ hasPhotoReward, message: step.message });

  return (
    <Animated.View style={[styles.question, slide.style]}>
      {question?.view === 'choice' && (
        <QuestionPanel {...question} chosen={step.chosen} onClick={answer} />
      )}
      {question?.view === 'thanks' && (
        <ButtonPanel
          key={step.key}
          title={question.title}
          message={question.message}
          buttons={question.options}
          topComponent={<FeedbackAnimation />}
          style={styles.thanks}
          onClick={answer}
        />
      )}
      {question?.view === 'picker' && <CallbackTimePicker to={question.to} onChoose={answer} />}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  // The same for all questions, so that the panel stands still between them.
  question: { height: 250 },
  thanks: { flex: 1 },
});
