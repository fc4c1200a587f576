/*
 * Loads both questionnaires once a customer is known and hands them out in different ways. The
 * tote quiz is state: its `display_type` decides whether the caller gets it as a float or an
 * effect offers it as a popup. The renewal quiz sits in a ref until someone takes it. Both are
 * dropped when the customer changes, and an answered quiz makes the tote quiz load again.
 */
import { useEffect, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_FLOAT_HOVER } from '@/api/groups/quiz';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActivityPopup } from '@/common/popups/ActivityPopup';
import { ask } from '@/common/requests/ask';
import { sendInPassing } from '@/common/requests/inPassing';
import { useLoad } from '@/common/requests/useLoad';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';

type FloatHover = Answer<typeof QUERY_FLOAT_HOVER, 'float_hover'>;

/**
 * The tab's two questionnaires: one about her totes, which floats or pops up, and one for a member
 * who doesn't renew.
 */
export function useToteQuizzes({ navigation, route }: ScreenProps<'Totes'>) {
  const { currentCustomerStore, modalStore } = rootStores;
  const { quiz: documents } = SERVICE_TYPES;
  const [toteQuiz, setToteQuiz] = useState<FloatHover | null>(null);
  // A ref, because nothing on screen depends on it: its arrival needs no render, and it is read
  // only when taken.
  const renewalQuiz = useRef<Maybe<string>>(null);

  const loadToteQuiz = useLoad(async () => {
    const { float_hover: quiz } = await ask(documents.QUERY_FLOAT_HOVER, { slug: 'TOTE_QUIZ' });
    setToteQuiz(quiz);
  });
  const loadRenewalQuiz = useLoad(async () => {
    const { quiz } = await ask(documents.QUERY_QUIZ, { slug: 'QUIZSubscribeCancel' });
    renewalQuiz.current = quiz?.url;
  });

  // Kept through `useLatest` so that a new `route` or `navigation` reaches the popup without
  // making the effect below register its offer again.
  const popUp = useLatest((quiz: FloatHover) => {
    // Runs when the popup unmounts, and only if a customer is still signed in at that moment, so a
    // popup that goes away with her session reports nothing.
    const markAsViewed = () =>
      sendInPassing(documents.MUTATION_FLOAT_HOVER, { input: { id: quiz.id } }, loadToteQuiz);
    modalStore.show(
      <ActivityPopup
        activityName="FloatHover"
        extraData={{ ...quiz, image: quiz.pop_image }}
        navigation={navigation}
        route={route}
        willUnmount={() => currentCustomerStore.id && markAsViewed()}
      />,
    );
  });
  useEffect(() => {
    // No quiz, or one of another type, registers no offer. For a popup the returned function is
    // the cleanup, so a reloaded quiz replaces the old offer instead of adding a second.
    if (toteQuiz?.display_type !== 'pop') return;
    return whenWelcome({
      kind: 'question',
      place: 'Totes',
      choose: () => toteQuiz,
      isOnce: true,
      open(quiz) {
        popUp.current(quiz);
      },
    });
  }, [toteQuiz, popUp]);

  const customerId = currentCustomerStore.id;
  useEffect(() => {
    if (!customerId) return;
    loadToteQuiz();
    loadRenewalQuiz();
    // Clearing on a change of customer keeps the next one from seeing or taking the former one's
    // quizzes.
    return () => {
      setToteQuiz(null);
      renewalQuiz.current = null;
    };
  }, [customerId, loadToteQuiz, loadRenewalQuiz]);
  useEvent('quizAnswered', loadToteQuiz);

  return {
    floatingQuiz: toteQuiz?.display_type === 'float' ? toteQuiz : null,
    takeRenewalQuiz() {
      const address = renewalQuiz.current;
      // Emptied before the address is returned, so a second call gets null until the renewal quiz
      // is loaded again.
      renewalQuiz.current = null;
      return address;
    },
  };
}
