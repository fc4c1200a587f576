/*
 * Leads her through the onboarding questions and on to her first tote. It loads the questions and
 * the state of her tote, shows a waiting step until it has what it needs, and then runs
 * QuestionFlow. A subscriber who finishes, or who had already answered everything, sees the wait
 * for her tote and is taken to the cart when it is ready. Anyone else goes to the customized tote
 * screen instead.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_TOTECART_STATE } from '@/api/groups/toteCart';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { useBackKey } from '@/common/useBackKey';
import { useIsAfter } from '@/common/useIsAfter';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { ToteCartWaitView } from '../first-tote/ToteCartWaitView';
import { readQuestions } from '../kit/questionDocument';
import { QuestionFlow } from './QuestionFlow';
import { WaitingStep } from './WaitingStep';

/**
 * How long a subscriber is held on a screen that hasn't loaded.
 */
const PATIENCE_MS = 3000;

/** She may have left the wait for her first tote. Then the service holds all her answers. */
const readProgress = ({ me }: ResultOf<typeof QUERY_ME_TOTECART_STATE>) => {
  // Either sign is enough: a cart that is being filled, or a subscription that has reached the
  // cart guide.
  const isAnswered =
    me?.tote_cart?.state === 'populating' || me?.subscription?.tote_entry_state === 'cart_guide';
  // Without me there is no progress at all, which is not the same as progress with unanswered
  // questions.
  return me && { isAnswered };
};

function OnboardingContainer({ navigation }: ScreenProps<'Onboarding' | 'CustomizeTote'>) {
  const { isSubscriber } = rootStores.currentCustomerStore;
  // Date.now is passed uncalled, so React calls it for the first render only and the opening time
  // stays fixed.
  const [openedAt] = useState(Date.now);
  const questionsAnswer = useNeededAnswer(
    SERVICE_TYPES.me.QUERY_ONBOARDING_QUESTIONS,
    readQuestions,
  );
  const progressAnswer = useNeededAnswer(
    SERVICE_TYPES.toteCart.QUERY_ME_TOTECART_STATE,
    readProgress,
  );
  const questions = questionsAnswer.found;
  const progress = progressAnswer.found;
  // Only a subscriber has to wait for the progress as well. Without it she might be asked
  // questions that she has already answered.
  const isLoaded = !!questions && (!!progress || !isSubscriber);
  // Matters only while something is missing. If the answers arrive after the 3 seconds, the way
  // back closes again for a subscriber unless a step has failed.
  const isLate = useIsAfter(PATIENCE_MS);
  const [isComplete, setIsComplete] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    AnalyticsTracker.profileSet({ ob_status: 1 });
  }, []);

  // A member's first tote depends on her answers, but she needn't wait for what doesn't work.
  const mayLeave = !isSubscriber || hasFailed || (!isLoaded && isLate);
  // While she may not leave, the empty handler takes the back key, in line with the missing back
  // button in the bar.
  useBackKey(() => {}, !mayLeave);

  const awaitFirstTote = () => {
    navigation.replace('CustomizedTote');
    // Whole seconds since the screen opened, rounded down: 95,500 ms are reported as 95.
    AnalyticsTracker.profileSet({ ob_finish_time: Math.floor((Date.now() - openedAt) / 1000) });
  };

  // The progress counts for subscribers only. For others isComplete is never set, because their
  // onFinish leaves this screen.
  if (isComplete || (isSubscriber && progress?.isAnswered)) {
    return (
      <ToteCartWaitView onReady={() => navigation.replace('ShoppingCar', { goTotes: true })} />
    );
  }
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title="定制衣箱"
        leftBarButtonItem={
          mayLeave && <BarButtonItem buttonType="back" onPress={() => navigation.goBack()} />
        }
      />
      {isLoaded ? (
        <QuestionFlow
          questions={questions}
          isSubscriber={isSubscriber}
          onFailure={() => setHasFailed(true)}
          onFinish={isSubscriber ? () => setIsComplete(true) : awaitFirstTote}
        />
      ) : (
        <Awaited answer={questions ? progressAnswer : questionsAnswer} waiting={<WaitingStep />} />
      )}
    </SafeAreaView>
  );
}

export default observer(OnboardingContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
