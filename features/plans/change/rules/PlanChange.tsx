/*
 * Turns a chosen rule into a purchase and lets `PayingScreen` follow it. `choose` leads to
 * `payment.pay` by way of the payment chooser or a question, and the purchase brings the request
 * and the lookup. `open` of the base class must have run for `leadOn` to be called.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import type { Purchase } from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { rootStores } from '@/stores';
import { PayingScreen } from '../../PayingScreen';
import { announcePlanChange } from '../announcePlanChange';
import { type ChangeRule, getConfirmation, getTargetName } from './ChangeRule';

/** Changes her plan by a rule: after a question when it is free, else through a payment. */
export class PlanChange extends PayingScreen {
  /**
   * The parameter property fills the base's abstract `leadOn`, which is called 800 ms after the
   * payment if the screen is still open.
   */
  constructor(protected readonly leadOn: () => void) {
    super('planChange');
  }

  /**
   * The base class covers the app while this is true. An overdue payment uncovers it.
   */
  protected override get isWaiting() {
    return this.payment.isBusy && !this.payment.isOverdue;
  }

  choose(rule: ChangeRule) {
    if (!this.payment.isFree) return;
    const change = () => this.payment.pay(this.toPurchase(rule), this);
    const price = rule.preview?.final_price;
    // A price of 0 and a missing one both go on to the question.
    if (price) return this.method.confirm(price, change);

    rootStores.modalStore.show(
      <CustomAlertView
        title={`即将切换到${getTargetName(rule)}套餐`}
        message={getConfirmation(rule)}
        cancel={{ title: '取消', type: 'highLight' }}
        other={[{ title: '确定', type: 'highLight', onClick: change }]}
      />,
    );
  }

  private toPurchase({ id: ruleId, to_subscription_type: target }: ChangeRule): Purchase {
    return {
      // The payment type is read when the request is made, so a change in the chooser still
      // counts.
      request: async () => {
        const input = {
          subscription_type_change_rule_id: Number.parseInt(ruleId ?? '', 10),
          payment_method_id: parsePaymentId(this.method.type),
        };
        const data = await mutate(SERVICE_TYPES.common.MUTATION_SUBSCRIPTION_CHANGE, { input });
        return data.CustomerSubscriptionTypeChange;
      },
      async find(id) {
        if (id) {
          const { order } = await ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id });
          return { id, isPaid: !!order?.successful };
        }
        // The answer got lost, and with it the order's id.
        const { me } = await ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_CHANGE_RULES, {});
        // The target's id must exist, or two missing ids would pass for a change.
        const isChanged = !!target?.id && me?.subscription?.subscription_type?.id === target.id;
        return isChanged ? { isPaid: true } : null;
      },
      onPaid: announcePlanChange,
    };
  }
}
