import { watchSession } from '@/common/requests/watchSession';
import type { Purchase } from '@/features/payments/kit/Payment';
import { purchaseSubscription } from '@/features/payments/kit/paymentService';
import { PayingScreen } from '../PayingScreen';
import { Buyer, needsTelephone } from './Buyer';
import { buyPlan } from './buyPlan';
import { signForPlan } from './signForPlan';

/** What was on the screen when she tapped. */
export interface PlanOrder {
  planId: string;
  /** What the payment app will ask for. */
  price: number;
  isAutoRenew?: boolean;
  /** With memberships of partners. */
  isUnion?: boolean;
  codeInput?: Parameters<typeof purchaseSubscription>[2];
  reports?: {
    beforePayment(): void;
    payment(payType: string): void;
    success(wasSubscriber: boolean, payType: string): void;
  };
}

/** The ways on. None is taken once the screen has closed. */
interface Exits {
  toBindPhone(): void;
  afterPayment(buyer: Buyer): void;
  afterContractCharge?(): void;
}

/** From the pay button to the moment when she is a member, or one for longer. */
export class PlanPurchase extends PayingScreen {
  private order: PlanOrder | null = null;
  private readonly isSameSession = watchSession();

  constructor(private readonly exits: Exits) {
    super('plan');
  }

  /** She came for her first plan, and goes without having paid or signed. */
  get isGivenUp(): boolean {
    return new Buyer().isFirstTimeSubscription && this.payment.isFree && this.isSameSession();
  }

  pay(order: PlanOrder) {
    const { planId, price, reports } = order;
    if (!this.payment.isFree) return;
    if (order.isAutoRenew) this.buy(order, () => signForPlan(planId, () => this.isOpen));
    else if (needsTelephone()) this.exits.toBindPhone();
    else if (!price) this.purchase(order);
    else {
      this.method.confirm(price, () => this.purchase(order));
      reports?.beforePayment();
    }
  }

  protected leadOn() {
    const { afterPayment, afterContractCharge } = this.exits;
    if (this.order?.isAutoRenew) afterContractCharge?.();
    else afterPayment(Buyer.of(this.payment));
  }

  private purchase(order: PlanOrder) {
    const { planId, codeInput, isUnion, reports } = order;
    this.buy(order, () => {
      reports?.payment(this.method.type);
      return purchaseSubscription(planId, this.method.type, codeInput, isUnion);
    });
  }

  private buy(order: PlanOrder, request: Purchase['request']) {
    if (!this.payment.isFree) return;
    const buyer = Buyer.of(this.payment);
    this.order = order;
    const onBought = () => order.reports?.success(buyer.wasSubscriber, this.method.type);
    this.payment.pay(buyPlan(buyer, request, onBought), this);
  }
}
