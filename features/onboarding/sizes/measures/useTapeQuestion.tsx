import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { firstEmptyMeasure } from '../measureChain';
import { RuleTipsView } from './RuleTipsView';

/**
 * Leads her to the measures that she lacks as the screen opens. A delivered tote has brought her a
 * tape measure; before that she is asked. Returns false once she has said that she has none.
 */
export function useTapeQuestion(onNoTape?: () => void): boolean {
  const navigation = useNavigation();
  const [hasTape, setHasTape] = useState(true);
  const latestOnNoTape = useLatest(onNoTape);

  useEffect(() => {
    const { currentCustomerStore: customer, modalStore } = rootStores;
    if (customer.hasCompleteSizes()) return;

    function measure() {
      const { height_inches, weight } = customer.style;
      const type = firstEmptyMeasure(customer.style);
      if (type) navigation.navigate('EditSize', { type, height_inches, weight });
    }
    if (customer.firstDeliveredTote) return measure();

    function onAnswer(answer: boolean) {
      setHasTape(answer);
      if (answer) measure();
      else latestOnNoTape.current?.();
    }
    const question = <RuleTipsView changeHasRule={onAnswer} />;
    // biome-ignore lint/plugin: she has come for its questions.
    modalStore.show(question);
    return () => modalStore.hide(question);
  }, [navigation, latestOnNoTape]);

  return hasTape;
}
