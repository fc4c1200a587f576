import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { Sender } from '@/common/requests/Sender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { sendPayRequest } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { PayMethod } from '../../PayMethod';
import { type Pending, showPendingSuccess } from '../../parts/PendingSuccess';
import { announcePlanChange } from '../announcePlanChange';
import { type ChangeRule, getConfirmation, getTargetName } from './ChangeRule';

const FIRST_CHECK_MS = 1000;
const NEXT_CHECK_MS = 2000;

/** Changes her plan by a rule: after a question when it is free, else through a payment. */
export class PlanChange {
  private readonly method = new PayMethod();
  private readonly sender = new Sender();
  private readonly poll = new Poll();
  private pending: Pending | null = null;
  /** The order whose payment app has not answered yet. */
  private unansweredId: string | null = null;
  /** No second change starts on this screen. */
  private isPaid = false;

  constructor(private readonly onDone: () => void) {}

  private get isBusy() {
    return this.isPaid || this.sender.isBusy || !!this.unansweredId;
  }

  choose(rule: ChangeRule) {
    if (this.isBusy) return;
    const price = rule.preview?.final_price;
    if (price) return this.method.confirm(price, () => this.change(rule));

    rootStores.modalStore.show(
      <CustomAlertView
        title={`即将切换到${getTargetName(rule)}套餐`}
        message={getConfirmation(rule)}
        cancel={{ title: '取消', type: 'highLight' }}
        other={[{ title: '确定', type: 'highLight', onClick: () => this.change(rule) }]}
      />,
    );
  }

  onAppReturn() {
    if (this.unansweredId) this.checkOrder(this.unansweredId);
    this.unansweredId = null;
  }

  close() {
    this.sender.isOpen = false;
    this.poll.stop();
    this.pending?.hide();
  }

  private change(rule: ChangeRule) {
    if (this.isBusy) return;
    if (!rule.preview?.final_price) this.pending = showPendingSuccess();
    const input = {
      subscription_type_change_rule_id: Number.parseInt(rule.id ?? '', 10),
      payment_method_id: parsePaymentId(this.method.type),
    };
    this.sender.mutate(
      SERVICE_TYPES.common.MUTATION_SUBSCRIPTION_CHANGE,
      { input },
      {
        mayCharge: true,
        onAnswer: ({ CustomerSubscriptionTypeChange: answer }) => {
          this.pending?.hide();
          const [refusal] = answer?.errors ?? [];
          if (refusal) {
            if (refusal.message) rootStores.appStore.showToastWithOpacity(refusal.message);
          } else if (answer?.order?.successful) this.finish();
          else if (
            answer?.order?.id &&
            answer.payment?.authorization_details &&
            this.sender.isOpen
          ) {
            this.pay(answer.order.id, answer);
          }
        },
        // The cards are still there, and she can try again.
        onFailure: () => this.pending?.hide(),
      },
    );
  }

  private async pay(orderId: string, answer: Parameters<typeof sendPayRequest>[0]) {
    this.unansweredId = orderId;
    const outcome = await sendPayRequest(answer);
    if (this.unansweredId === orderId) this.unansweredId = null;

    if (outcome?.errCode !== 0) {
      if (outcome?.error) rootStores.appStore.showToast(outcome.error, 'error');
    } else if (!this.isPaid && this.sender.isOpen) {
      this.isPaid = true;
      this.pending = showPendingSuccess();
      this.checkOrder(orderId);
    }
  }

  private checkOrder(id: string) {
    this.poll.start({
      firstWaitMs: FIRST_CHECK_MS,
      waitMs: NEXT_CHECK_MS,
      waitAfterFailureMs: FIRST_CHECK_MS,
      ask: () => ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id }),
      onAnswer: ({ order }) => {
        if (!order?.successful) return 'again';
        this.finish();
        return 'done';
      },
    });
  }

  private finish() {
    this.isPaid = true;
    this.poll.stop();
    this.pending?.hide();
    announcePlanChange();
    this.onDone();
  }
}
