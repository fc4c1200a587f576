import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_FLOAT_HOVER } from '@/api/groups/quiz';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActivityPopup } from '@/common/popups/ActivityPopup';
import { useSender } from '@/common/requests/useSender';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';

type FloatHover = Answer<typeof QUERY_FLOAT_HOVER, 'float_hover'>;

/**
 * The tab's two questionnaires: one about her totes, which floats or pops up, and one for a member
 * who doesn't renew. When a request fails she is simply not asked.
 */
export function useToteQuizzes({ navigation, route }: ScreenProps<'Totes'>) {
  const { currentCustomerStore, modalStore } = rootStores;
  const sender = useSender();
  const [toteQuiz, setToteQuiz] = useState<FloatHover | null>(null);
  const renewalQuiz = useRef<Maybe<string>>(null);

  function loadToteQuiz() {
    sender.query(
      SERVICE_TYPES.quiz.QUERY_FLOAT_HOVER,
      { slug: 'TOTE_QUIZ' },
      {
        everyTap: true,
        failureText: null,
        onAnswer({ float_hover: quiz }) {
          setToteQuiz(quiz);
          if (quiz?.display_type === 'pop' && !modalStore.modalVisible) popUp(quiz);
        },
      },
    );
  }

  function popUp(quiz: FloatHover) {
    const markAsViewed = () =>
      sender.mutate(
        SERVICE_TYPES.quiz.MUTATION_FLOAT_HOVER,
        { input: { id: quiz.id } },
        { everyTap: true, failureText: null, onAnswer: loadToteQuiz },
      );
    modalStore.show(
      <ActivityPopup
        activityName="FloatHover"
        extraData={{ ...quiz, image: quiz.pop_image }}
        navigation={navigation}
        route={route}
        willUnmount={() => currentCustomerStore.id && markAsViewed()}
      />,
    );
  }

  const loadBoth = useEffectEvent(() => {
    loadToteQuiz();
    sender.query(
      SERVICE_TYPES.quiz.QUERY_QUIZ,
      { slug: 'QUIZSubscribeCancel' },
      {
        everyTap: true,
        failureText: null,
        onAnswer({ quiz }) {
          renewalQuiz.current = quiz?.url;
        },
      },
    );
  });

  const customerId = currentCustomerStore.id;
  useEffect(() => {
    if (!customerId) return;
    loadBoth();
    return () => {
      setToteQuiz(null);
      renewalQuiz.current = null;
    };
  }, [customerId]);
  useEvent('quizAnswered', loadToteQuiz);

  return {
    floatingQuiz: toteQuiz?.display_type === 'float' ? toteQuiz : null,
    takeRenewalQuiz() {
      const address = renewalQuiz.current;
      renewalQuiz.current = null;
      return address;
    },
  };
}
