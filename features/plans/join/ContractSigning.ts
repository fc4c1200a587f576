import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { watchSession } from '@/common/requests/watchSession';
import { enableCustomerContract } from '@/features/payments/kit/customerContract';
import { rootStores } from '@/stores';
import { queryMePayContract } from './queryMePayContract';

/** A plan bought with automatic renewal: she signs in WeChat, and the service charges by itself. */
export class ContractSigning {
  private attempt: { step: 'asking' | 'inWeChat' | 'charging'; onCharged(): void } | null = null;

  get isUnderWay(): boolean {
    return this.attempt !== null;
  }

  async start(planId: string, onCharged: () => void) {
    if (this.attempt) return;
    const attempt: ContractSigning['attempt'] = { step: 'asking', onCharged };
    const isSameSession = watchSession();
    this.attempt = attempt;
    rootStores.subscriptionStore.charge_after_entrust_id = null;
    AnalyticsTracker.onEvent({ id: 'charge_after_entrust_start' });

    const outcome = await enableCustomerContract(false, true, planId);
    // WeChat's word can come after she has: then the service is being asked already.
    if (!isSameSession() || attempt.step !== 'asking') return;
    if (outcome === 'WeChat_GOBACK') attempt.step = 'inWeChat';
    else if (outcome.errCode === -1) this.refuse(outcome.message);
    else this.followCharge(attempt);
  }

  onAppReturn() {
    const { attempt } = this;
    if (!attempt || attempt.step === 'charging') return;
    // The charge's id is stored just before WeChat opens.
    const wasInWeChat =
      attempt.step === 'inWeChat' || rootStores.subscriptionStore.charge_after_entrust_id;
    if (wasInWeChat) this.followCharge(attempt);
  }

  private refuse(message: string) {
    this.attempt = null;
    rootStores.appStore.showToastWithOpacity(message);
    AnalyticsTracker.onEvent({
      id: 'charge_after_entrust_fail',
      attributes: { error_message: message },
    });
  }

  private followCharge(attempt: NonNullable<ContractSigning['attempt']>) {
    attempt.step = 'charging';
    queryMePayContract(attempt.onCharged, () => {
      this.attempt = null;
    });
  }
}
