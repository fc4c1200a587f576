import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { planReports } from '@/common/analytics/planReports';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { watchSession } from '@/common/requests/watchSession';
import { purchaseSubscription } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Maybe } from '@/stores/records';
import { PayMethod } from '../PayMethod';
import type { DiscountCode, Plan } from '../Plan';
import { type Pending, showPendingSuccess } from '../parts/PendingSuccess';
import { Buyer, needsTelephone, refreshCatalogue } from './Buyer';
import { ContractSigning } from './ContractSigning';
import { getUnionPrice, toCodeInput } from './planRules';

const POLL_MS = 1000;
const SUCCESS_MS = 800;
/** A reported payment is still followed for so many rounds once she has left the screen. */
const ROUNDS_AFTER_CLOSING = 30;

/** What was on the screen when she tapped. */
export interface PlanOrder {
  plan: Plan;
  code: Maybe<DiscountCode>;
  credit: number;
  isAutoRenew: boolean;
  isUnion: boolean;
}

/** The ways on. None is taken once the screen has closed. */
interface Exits {
  toBindPhone(): void;
  afterPayment(buyer: Buyer): void;
  afterContractCharge(): void;
}

const reportError = (status: string, error: string) =>
  AnalyticsTracker.onEvent({ id: 'pay_member_error', attributes: { error, status } });

/** From the pay button to the moment when she is a member, or one for longer. */
export class PlanPurchase {
  readonly buyer = new Buyer();
  /** A payment was reported or seen. No second one starts on this screen. */
  private isPaid = false;
  /** The order whose payment has had no answer yet. */
  private unanswered: PlanOrder | null = null;
  private isOpen = true;
  private hasRefreshed = false;
  private pending: Pending | null = null;
  private readonly method = new PayMethod();
  private readonly signing = new ContractSigning();
  private readonly billingPoll = new Poll();
  private readonly isSameSession = watchSession();

  constructor(private readonly exits: Exits) {}

  /** She came for her first plan, and goes without having paid or signed. */
  get isGivenUp(): boolean {
    const isBuying = this.isPaid || this.signing.isUnderWay;
    return this.buyer.isFirstTimeSubscription && !isBuying && this.isSameSession();
  }

  private get isBusy() {
    return this.isPaid || !!this.unanswered || this.signing.isUnderWay;
  }

  pay(order: PlanOrder) {
    const { plan } = order;
    if (this.isBusy || !plan.id || !plan.preview) return;
    if (order.isAutoRenew) this.signing.start(plan.id, () => this.onCharged(order));
    else if (needsTelephone()) this.exits.toBindPhone();
    else if (!plan.preview.final_price) this.purchase(order);
    else {
      const price = (order.isUnion && getUnionPrice(plan)) || plan.preview.final_price;
      this.method.confirm(price, () => this.purchase(order));
      planReports.beforePlans(order.code, order.credit, plan);
    }
  }

  onAppReturn() {
    this.signing.onAppReturn();
    const order = this.unanswered;
    this.unanswered = null;
    if (order) this.waitForPlan(order);
  }

  close() {
    this.isOpen = false;
    this.pending?.hide();
  }

  private async purchase(order: PlanOrder) {
    const { plan, code, credit, isUnion } = order;
    if (this.isBusy || !plan.id) return;
    this.unanswered = order;
    planReports.payPlan(code, credit, plan, this.method.type);

    const input = isUnion ? {} : toCodeInput(code);
    const outcome = await purchaseSubscription(plan.id, this.method.type, input, isUnion).catch(
      (error) => reportError('订阅套餐支付崩溃', String(error)),
    );
    if (!this.isSameSession()) return;
    if (this.unanswered === order) this.unanswered = null;
    if (outcome?.errCode === 0) return this.onPaid(order);

    // A payment that she cancelled brings no text.
    const message = outcome?.errors?.[0] ?? outcome?.error;
    if (!message) return;
    rootStores.appStore.showToast(message, 'error');
    reportError('订阅套餐支付回调', message);
  }

  private onPaid(order: PlanOrder) {
    // The poll may have seen the payment before the payment app told of it.
    if (this.isPaid) return;
    this.isPaid = true;
    if (this.isOpen) this.pending = showPendingSuccess();
    this.waitForPlan(order);
  }

  private waitForPlan(order: PlanOrder) {
    let roundsLeft = ROUNDS_AFTER_CLOSING;
    const next = () => (this.isOpen || (this.isPaid && --roundsLeft > 0) ? 'again' : 'done');
    this.billingPoll.start({
      firstWaitMs: POLL_MS,
      waitMs: POLL_MS,
      ask: () => ask(SERVICE_TYPES.me.QUERY_BILLING_DATE, {}),
      onAnswer: ({ me }) => {
        if (!this.buyer.hasBought(me)) return next();
        this.refreshCustomer(order, () => this.exits.afterPayment(this.buyer));
        return 'done';
      },
      onFailure(message) {
        reportError('获取是否购买成功', message);
        return next();
      },
    });
  }

  private onCharged(order: PlanOrder) {
    AnalyticsTracker.onEvent({ id: 'charge_after_entrust_success' });
    DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
    DeviceEventEmitter.emit(APP_EVENTS.onRefreshCoupon);
    // The poll of an earlier, cancelled payment would see this charge too, and lead on again.
    this.billingPoll.stop();
    this.refreshCustomer(order);
    if (this.isOpen) this.exits.afterContractCharge();
  }

  private refreshCustomer({ plan, code, credit }: PlanOrder, leadOn?: () => void) {
    if (this.hasRefreshed) return;
    this.hasRefreshed = true;
    this.isPaid = true;
    const { wasSubscriber } = this.buyer;
    const onFailure = (message: string) => {
      reportError('获取用户信息', message);
      return this.isOpen ? 'again' : 'done';
    };

    new Poll().start({
      waitMs: POLL_MS,
      ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
      onFailure,
      onAnswer: (data) => {
        if (!data.me) return onFailure('');
        this.pending?.playSuccess();
        storeCustomer(data);
        rootStores.productsClothingStore.cleanFilterSize();
        DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
        planReports.paySuccess(code, credit, plan, wasSubscriber, this.method.type);
        setTimeout(() => this.finish(leadOn), SUCCESS_MS);
        return 'done';
      },
    });
  }

  private finish(leadOn?: () => void) {
    this.pending?.hide();
    if (!this.isSameSession()) return;
    if (!this.buyer.wasSubscriber) {
      refreshCatalogue();
      DeviceEventEmitter.emit(APP_EVENTS.refreshHomePage);
      DeviceEventEmitter.emit(APP_EVENTS.refreshAccountBanner);
    }
    DeviceEventEmitter.emit(APP_EVENTS.SubscriptionSuccess);
    if (this.isOpen) leadOn?.();
  }
}
