/*
 * Sends the purchase of a holiday plan and then asks for the customer's record until it shows the
 * plan. Two things start the asking: a reported success, which also puts up the waiting notice,
 * and a return to the app while the payment is unanswered. Both share one poll, and payDone is
 * called either by the notice at its end or directly when there is none. The owner has to pass on
 * returns to the app and call close.
 */
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { watchSession } from '@/common/requests/watchSession';
import { purchaseSubscription } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { PayMethod } from '../../PayMethod';
import { Buyer, refreshCatalogue } from '../Buyer';
import { showHolidayWait } from './showHolidayWait';

const WAIT_STEP_MS = 500;
const HOME_DELAY_MS = 1000;

/** Pays a holiday plan, and asks for her record until it shows the purchase. */
export class HolidayPurchase {
  /**
   * Made together with the screen's purchase, before any payment, so that later records can be
   * compared with her state from before.
   */
  private readonly buyer = new Buyer();
  private readonly method = new PayMethod();
  private readonly poll = new Poll();
  private readonly isSameSession = watchSession();
  /** The payment that has had no answer yet. */
  private unanswered: object | null = null;
  private isSeen = false;
  private isOpen = true;
  /** Ends the waiting notice, which shows once the payment app has reported success. */
  private breakOffWait: (() => void) | null = null;

  constructor(private readonly payDone: (buyer: Buyer) => void) {}

  /**
   * Stays true once the plan is seen, so one instance doesn't sell twice.
   */
  private get isBusy() {
    return !!this.unanswered || !!this.breakOffWait || this.isSeen;
  }

  pay(planId: string, price: number) {
    if (this.isBusy) return;
    if (price) this.method.confirm(price, () => this.purchase(planId));
    else this.purchase(planId);
  }

  onAppReturn() {
    // Perhaps she paid and the answer never came, so her record is asked. The button is freed as
    // well, in case she didn't.
    if (this.unanswered) this.waitForPlan();
    this.unanswered = null;
  }

  close() {
    this.isOpen = false;
    this.poll.stop();
    this.breakOffWait?.();
  }

  private async purchase(planId: string) {
    // Checked again, because the confirmation may call back long after the tap.
    if (this.isBusy) return;
    // A new object marks this attempt: an answer that comes late finds another mark and leaves the
    // newer attempt blocked.
    const attempt = {};
    this.unanswered = attempt;
    const outcome = await purchaseSubscription(planId, this.method.type);
    // After the session has changed, the answer belongs to someone else's screen and is dropped.
    if (!this.isSameSession()) return;
    if (this.unanswered === attempt) this.unanswered = null;

    if (outcome?.errCode !== 0) {
      if (outcome?.error) rootStores.appStore.showToast(outcome.error, 'error');
    } else if (this.isOpen && !this.isSeen && !this.breakOffWait) {
      // From here on the notice calls payDone, after its animation; onSeen leaves it alone.
      this.breakOffWait = showHolidayWait(
        () => this.isSeen,
        () => this.payDone(this.buyer),
      );
      this.waitForPlan();
    }
  }

  private waitForPlan() {
    if (this.poll.isRunning) return;
    this.poll.start({
      // The wait grows by half a second a round: round 2 waits 1000 ms, round 3 waits 1500.
      waitMs: (round) => round * WAIT_STEP_MS,
      ask: () => ask(SERVICE_TYPES.me.QUERY_ME, {}),
      onAnswer: (data) => {
        // Before the events, so that whoever reloads on them finds a member.
        storeCustomer(data);
        if (!this.buyer.hasBought(data.me)) return 'again';
        this.onSeen();
        return 'done';
      },
    });
  }

  private onSeen() {
    this.isSeen = true;
    DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
    if (!this.buyer.wasSubscriber) {
      refreshCatalogue();
      setTimeout(() => DeviceEventEmitter.emit(APP_EVENTS.refreshHomePage), HOME_DELAY_MS);
    }
    // Reached without a notice when the plan was found after a mere return to the app.
    if (!this.breakOffWait) this.payDone(this.buyer);
  }
}
