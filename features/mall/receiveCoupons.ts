import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { toastFirstError } from '@/features/tote-cart/kit/toastFirstError';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { MALL_EVENTS } from './MALL_EVENTS';

/** Puts a plan's coupons into her wallet. A failed request shows nothing: she may tap again. */
export function receiveCoupons(planId: Maybe<string | number>, onReceived?: () => void) {
  const input = { operation_plan_id: Number.parseInt(String(planId), 10) };
  Mutate(SERVICE_TYPES.mall.MUTATION_RECEIVE_INCENTIVE_PLAN, { input }, ({ data }) => {
    const answer = data.ReceiveIncentivePlan;
    if (!answer || answer.errors?.length) return toastFirstError(answer?.errors);
    onReceived?.();
    rootStores.appStore.showToastWithOpacity('领券成功');
    DeviceEventEmitter.emit(MALL_EVENTS.couponsReceived);
  });
}
