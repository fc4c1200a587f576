import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { rootStores } from '@/stores';
import type { MeasureKey } from '@/stores/style/BODY_SIZE';
import type { HeightAndWeight } from '../../routes';
import type { Prediction } from './measureRules';

async function askPrediction(type: MeasureKey, input: HeightAndWeight) {
  const { me } = SERVICE_TYPES;
  switch (type) {
    case 'bust_size_number':
      return (await ask(me.QUERY_BUST_PREDICT, { input })).bust_predict;
    case 'waist_size':
      return (await ask(me.QUERY_WAIST_PREDICT, { input })).waist_predict;
    case 'hip_size_inches':
      return (await ask(me.QUERY_HIPS_PREDICT, { input })).hips_predict;
  }
}

/** The service takes whole numbers only. */
const whole = (measure: HeightAndWeight['weight']) => measure && Math.trunc(measure);

/** For a hint. Stays undefined where there is none. */
export function usePrediction(type: MeasureKey, { height_inches, weight }: HeightAndWeight) {
  const [prediction, setPrediction] = useState<Prediction>();
  const load = useLoad(async () => {
    const { style } = rootStores.currentCustomerStore;
    const answer = await askPrediction(type, {
      height_inches: whole(height_inches || style.height_inches),
      weight: whole(weight || style.weight),
    });
    const { available, min_value: min, max_value: max } = answer ?? {};
    if (available && min && max) setPrediction({ min, max });
  });
  useEffect(() => void load(), [load]);
  return prediction;
}
