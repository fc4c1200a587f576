import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import { couponsChanged } from '@/common/events/facts';
import { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

/** The second of two taps would be refused, and show that instead of the success. */
const receiving = new Sender();

/** Puts a plan's coupons into her wallet. A failed request shows nothing: she may tap again. */
export function receiveCoupons(planId: Maybe<string | number>, onReceived?: () => void) {
  const input = { operation_plan_id: Number.parseInt(String(planId), 10) };
  receiving.mutate(
    SERVICE_TYPES.mall.MUTATION_RECEIVE_INCENTIVE_PLAN,
    { input },
    {
      onAnswer({ ReceiveIncentivePlan: answer }) {
        if (!answer || answer.errors?.length) return toastFirstError(answer?.errors);
        onReceived?.();
        rootStores.appStore.showToastWithOpacity('领券成功');
        couponsChanged();
        emit('mallCouponsReceived');
      },
    },
  );
}
