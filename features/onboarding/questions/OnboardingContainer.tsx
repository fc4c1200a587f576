import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/paging/ask';
import { colors } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { ToteCartWaitView } from '../first-tote/ToteCartWaitView';
import { type Questions, readQuestions } from '../kit/questionDocument';
import { QuestionFlow } from './QuestionFlow';

function OnboardingContainer({ navigation }: ScreenProps<'Onboarding' | 'CustomizeTote'>) {
  const { isSubscriber } = rootStores.currentCustomerStore;
  const [openedAt] = useState(Date.now);
  /** Null once the request has failed. */
  const [questions, setQuestions] = useState<Questions | null>();
  const [isComplete, setIsComplete] = useState(false);

  useEffect(() => {
    AnalyticsTracker.profileSet({ ob_status: 1 });
    ask(SERVICE_TYPES.me.QUERY_ONBOARDING_QUESTIONS, {})
      .then(readQuestions, () => null)
      .then(setQuestions);
  }, []);

  // A member's first tote depends on her answers.
  const mayLeave = !isSubscriber || questions === null;
  useBackKey(() => !mayLeave);

  const awaitFirstTote = () => {
    navigation.replace('CustomizedTote');
    AnalyticsTracker.profileSet({ ob_finish_time: Math.floor((Date.now() - openedAt) / 1000) });
  };

  if (isComplete) {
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
      {questions ? (
        <QuestionFlow
          questions={questions}
          isSubscriber={isSubscriber}
          onFinish={isSubscriber ? () => setIsComplete(true) : awaitFirstTote}
        />
      ) : (
        <Spinner style={styles.spinner} />
      )}
    </SafeAreaView>
  );
}

export default observer(OnboardingContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  spinner: { margin: 'auto' },
});
