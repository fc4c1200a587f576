import { mallOrderFlow } from '@/features/mall/checkout/mallOrderFlow';
import { garmentFlow } from '@/features/payments/buy-clothes/garmentFlow';
import { debtFlow } from '@/features/payments/credit/debtFlow';
import type { Flow } from '@/features/payments/kit/Flow';
import { openOrderFlow } from '@/features/payments/pending/openOrderFlow';
import { planChangeFlow } from '@/features/plans/change/planChangeFlow';
import { planFlow, renewalFlow } from '@/features/plans/join/planFlows';
import { toteOrderFlow } from '@/features/tote-cart/order/toteOrderFlow';
import { additionalToteFlow } from '@/features/totes/additional/additionalToteFlow';

export { payments } from '@/features/payments/kit/payments';

/** Every way to pay, so that a start of the app can ask what has become of an attempt. */
export const paymentFlows = [
  additionalToteFlow,
  debtFlow,
  garmentFlow,
  mallOrderFlow,
  openOrderFlow,
  planChangeFlow,
  planFlow,
  renewalFlow,
  toteOrderFlow,
] as readonly Flow[];
