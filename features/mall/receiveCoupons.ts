import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import { couponsChanged } from '@/common/events/facts';
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

/** The second of two taps would be refused, and show that instead of the success. */
export const receiving = new Sender();

/** Also after a failure: its answer may be lost, or she received them elsewhere. */
function reload() {
  couponsChanged();
  emit('mallCouponsChanged');
}

/** Puts a plan's coupons into her wallet. */
export function receiveCoupons(planId: Maybe<string | number>, onReceived?: () => void) {
  receiving.mutate(
    SERVICE_TYPES.mall.MUTATION_RECEIVE_INCENTIVE_PLAN,
    { input: { operation_plan_id: Number.parseInt(String(planId), 10) } },
    {
      onDone() {
        rootStores.appStore.showToastWithOpacity('领券成功');
        reload();
        onReceived?.();
      },
      onFailure: reload,
    },
  );
}
