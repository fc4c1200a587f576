import isEqual from 'lodash/isEqual';
import { makeObservable, observable, runInAction } from 'mobx';
import { callSafely, NETWORK_MESSAGE } from '@/api/failures';
import { Poll } from '@/common/requests/Poll';
import { watchSession } from '@/common/requests/watchSession';
import { readYuan } from '@/common/yuan';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { Flow, Found, OrderAnswer, PaymentAttempt, Wish } from './Flow';
import { findOrder } from './findOrder';
import { refreshPrices } from './PricePreview';
import { openPaymentApp, type PaymentAnswer, payOrder } from './paymentService';
import type { Payments, PayScreen } from './payments';
import { messageOf } from './toastUnpaid';
import type { Unpaid } from './Unpaid';

/**
 * - `free`: she can pay.
 * - `requesting`: from her tap until the payment app opens. Also while `hold` runs.
 * - `inApp`: WeChat Pay or Alipay is open.
 * - `checking`: the service is asked whether it was paid.
 * - `overdue`: the same, for so long that she is let go on with other things.
 */
export type PayState = 'free' | 'requesting' | 'inApp' | 'checking' | 'overdue';

/** How long a payment app's answer may take once our app is in front again. */
const ANSWER_GRACE_MS = 500;
/** A request without an answer by then isn't waited for. */
const LONGEST_REQUEST_MS = 60_000;
/** How often the service is asked before she reads that it is unpaid, by what the payment app says. */
const ROUNDS = { cancelled: 1, failed: 3, unclear: 3, away: 5 };
const ROUNDS_AFTER_LOST_ANSWER = 5;
/** So often an order is called open before nobody doubts it, and another may take its place. */
const ROUNDS_IN_DOUBT = 5;
/** In the background, while she can try again. */
const ROUNDS_AFTERWARDS = 20;
/** From then on she can leave the wait. */
const PATIENT_ROUNDS = 8;

const READING_MS = 2000;

/** What she reads of an order that she has yet to confirm. */
export const IS_MADE = '订单已提交，请核对后继续支付';
export const REPRICED = '价格有变化，请核对后继续支付';
/** She has left before anything did. It may also be a debt, or a second try. */
export const UNSENT = '已离开页面，本次未提交';
export const UNKNOWN = '暂时无法确认上次支付的结果，请检查网络后再试';
const OVERDUE = '支付结果确认需要更长时间，完成后会自动更新';

/**
 * One purchase, from her tap until the service has said how it ended; what a payment app says is only
 * a hint. It belongs to no screen, and outlives the app. The service can't tell two equal requests
 * apart, so before her next try it is asked about the last one, whose order is then paid again. A
 * request that broke may even act after that: the last gap, which only the service could close.
 */
export class Payment {
  state: PayState = 'requesting';
  attempt: PaymentAttempt;
  /** Its identity tells a late answer from that of what has begun since. */
  private run = {};
  private isPaid = false;
  /** She has read that nobody can say whether it was paid. */
  private isWarned = false;
  /** The very order that she wants to pay: any other is only a means. */
  private readonly chosenOrder;
  private readonly poll = new Poll();
  readonly isSameSession = watchSession();

  constructor(
    private readonly payments: Payments,
    private readonly flow: Flow,
    attempt: PaymentAttempt,
  ) {
    const isUnseen = attempt.price === 0 || !!flow.isUnseen?.(attempt);
    this.attempt = { isUnseen, ...attempt };
    this.chosenOrder = attempt.order;
    makeObservable(this, { state: observable });
  }

  /** What has become of earlier attempts. Where one is paid again, its order can't be paid twice. */
  static async settle(
    elders: Payment[],
    isPaidAgain: (elder: Payment) => boolean,
  ): Promise<'unpaid' | 'paid' | 'unknown'> {
    const outcomes = await Promise.all(elders.map((elder) => elder.settle(isPaidAgain(elder))));
    return (['paid', 'unknown'] as const).find((each) => outcomes.includes(each)) ?? 'unpaid';
  }

  get keys() {
    const { keys, order } = this.attempt;
    return order ? [...keys, `order ${order.id}`] : keys;
  }

  /** It has ended, or she has signed out. */
  get isOver() {
    return this.isPaid || !this.isSameSession() || !this.payments.has(this);
  }

  async start(screen: PayScreen, elders: Payment[]): Promise<void> {
    const isPaidAgain = (elder: Payment) => elder.isPaidBy(this.flow, this.attempt);
    const outcome = await Payment.settle(elders, isPaidAgain);
    if (this.isOver) return;
    if (outcome === 'paid') {
      this.remove();
      // What else its page offers has waited for this.
      return refreshPrices();
    }
    if (outcome === 'unknown') return this.end({ reason: 'unknown', message: UNKNOWN });
    const { what, order, isInDoubt } = elders.find(isPaidAgain)?.attempt ?? {};
    if (order) this.update({ order, isInDoubt });
    // It keeps its promo code.
    if (order && !this.chosenOrder) this.update({ what });
    await this.send(screen, elders);
  }

  /** Sends it as what she has confirmed, if that still holds. */
  private async send(screen: PayScreen, elders: Payment[] = []) {
    const { flow, attempt } = this;
    const isUnseen = !attempt.order && attempt.isUnseen;
    try {
      const asksPrice = isUnseen || this.isTakenOver;
      const price = asksPrice ? readYuan(await flow.getPrice?.(attempt)) : null;
      if (price !== null && price !== attempt.price) {
        this.update({ order: undefined });
        return this.askToConfirm(price, screen);
      }
      if (isUnseen) this.update({ before: await flow.look?.(attempt) });
    } catch (failure) {
      // Nothing has left yet.
      if (this.payments.isOpen(screen)) {
        return this.end({ reason: 'unpaid', message: String(failure) });
      }
    }
    if (this.isOver) return;
    if (!this.payments.isOpen(screen)) {
      return this.end({ reason: 'unpaid', message: this.leavingWords });
    }
    // What may have been made unseen counts as this one's from now on.
    for (const elder of elders) {
      const made = elder.attempt.order;
      if (!made || made.id === attempt.order?.id) elder.remove();
    }
    this.request(screen);
  }

  /** After a start of the app. */
  resume(): void {
    // Its order was never asked for.
    const { flow, attempt } = this;
    if (flow.look && attempt.isUnseen && !attempt.order && attempt.before === undefined)
      this.remove();
    else if (this.attempt.isCharged) this.follow();
    else this.watch();
  }

  private async settle(isPaidAgain: boolean) {
    const { order, isInDoubt } = this.attempt;
    const isCertain = order && (!isInDoubt || isPaidAgain);
    const found = await this.ask(isCertain ? 1 : ROUNDS_IN_DOUBT, new Poll());
    const standing = found?.standing;
    // Its own watch may have heard of it meanwhile.
    if (this.isPaid || standing === 'paid' || standing === 'charging') return 'paid';
    if (standing === 'closed') this.remove();
    if (standing === 'closed' || standing === 'open') return 'unpaid';
    // It may be on its way to the service. She is told so once, and then goes on.
    if (standing && this.isWarned) return 'unpaid';
    this.isWarned = true;
    return 'unknown';
  }

  /** Its order is one that an earlier try has left. */
  private get isTakenOver() {
    return !!this.attempt.order && !this.chosenOrder;
  }

  private async find(): Promise<Found> {
    const { flow, attempt } = this;
    if (attempt.order) return (flow.findOrder ?? findOrder)(attempt);
    return attempt.isUnseen ? flow.findNew(attempt) : { standing: 'closed' };
  }

  /** This wish pays its order once more. */
  isPaidBy(flow: Flow, { what, price, order }: Wish): boolean {
    const { attempt } = this;
    if (this.isOver) return false;
    if (order) return order.id === attempt.order?.id;
    if (flow !== this.flow || flow.isNewEachTime || !attempt.order) return false;
    if (flow.isSame) return flow.isSame(attempt.what, what);
    return isEqual(attempt.what, what) && attempt.order.price === price;
  }

  private async request(screen: PayScreen) {
    const isLatest = this.begin('requesting');
    const giveUp = (message: string) => void (isLatest() && this.lookForOrder(message));
    const timer = setTimeout(giveUp, LONGEST_REQUEST_MS, NETWORK_MESSAGE);
    let answer: Maybe<OrderAnswer>;
    try {
      answer = await this.requestPayment();
    } catch (failure) {
      return giveUp(String(failure));
    } finally {
      clearTimeout(timer);
    }
    if (this.isOver) return;

    const { order, errors, payment } = answer ?? {};
    const { order: known, price: confirmed } = this.attempt;
    const price = readYuan(order?.summary?.total_amount) ?? known?.price ?? confirmed;
    if (order?.id) this.remember({ id: order.id, price });
    if (order?.successful) return this.follow();
    if (!isLatest()) return;
    if (errors?.length) {
      if (this.isTakenOver && !order && (await this.isClosed())) return this.startAnew(screen);
      if (!isLatest()) return;
      const refusals = errors.map((error) =>
        typeof error === 'string' ? { message: error } : (error ?? {}),
      );
      return this.end({ reason: 'refused', errors: refusals }, !!order);
    }
    if (!order) return this.lookForOrder(NETWORK_MESSAGE);
    // Her contract is being charged.
    if (!payment?.authorization_details) return this.follow();
    // She has left, or has paid before after all: the order waits.
    if (!this.payments.isOpen(screen) || this.isRivalCharged) {
      const words = this.isRivalCharged ? this.flow.waiting : this.leavingWords;
      if (words) rootStores.appStore.showToast(words);
      return this.watch();
    }
    if (price === this.attempt.price) this.openApp({ payment });
    else this.askToConfirm(price, screen);
  }

  private requestPayment(): Promise<Maybe<OrderAnswer>> {
    const { flow, attempt } = this;
    const { order, what, type } = attempt;
    callSafely(() => flow.onTry?.(attempt));
    if (!order) return flow.request(attempt);
    const code = flow.hasCodes ? (what as { code: Maybe<string> }).code : null;
    return payOrder(order.id, code, type, flow.hasCodes);
  }

  /** The service has refused its order. Where she may have paid it, a late word of that is waited for. */
  private async isClosed() {
    const found = await this.ask(this.attempt.isInDoubt ? ROUNDS_IN_DOUBT : 1);
    return !!found && found.standing !== 'paid' && found.standing !== 'charging';
  }

  /** With an order of its own. */
  private startAnew(screen: PayScreen) {
    this.begin('requesting');
    this.update({ order: undefined, isInDoubt: false });
    return this.send(screen);
  }

  private askToConfirm(price: number, screen: PayScreen) {
    const { what, keys, order } = this.attempt;
    const wish = { what, keys, order: this.chosenOrder, price };
    const confirm = (type: string) => this.payments.pay(this.flow, { ...wish, type }, screen);
    this.end({ reason: 'repriced', price, confirm }, !!order);
  }

  /** What she reads who has left before the payment app could open. */
  private get leavingWords() {
    const { flow, attempt } = this;
    return attempt.order && !flow.isNewEachTime ? (flow.waiting ?? IS_MADE) : UNSENT;
  }

  private get isRivalCharged() {
    return this.payments
      .about(this.keys)
      .some((other) => other !== this && other.attempt.isCharged);
  }

  /** The answer got lost, which is no refusal: the order may have been made, and even charged. */
  private async lookForOrder(message: string) {
    const isLatest = this.begin('checking');
    const { order, isInDoubt } = this.attempt;
    const found = await this.ask(order && !isInDoubt ? 1 : ROUNDS_AFTER_LOST_ANSWER);
    if (!isLatest()) return;
    if (found?.standing === 'closed') {
      this.end({ reason: 'unpaid', message: found.message ?? message });
    } else if (found?.standing === 'open') this.end({ reason: 'unpaid', message: IS_MADE }, true);
    else this.end({ reason: 'unknown', message: UNKNOWN }, true);
  }

  private async openApp(answer: PaymentAnswer) {
    const isLatest = this.begin('inApp');
    const { isInDoubt } = this.attempt;
    this.update({ isInDoubt: true });
    let isAway = false;
    let grace: ReturnType<typeof setTimeout> | undefined;
    const stopListening = appState.listen((status) => {
      // iOS asks her whether to open the payment app, and as that question closes she isn't back yet.
      clearTimeout(grace);
      if (status !== 'active') return;
      grace = setTimeout(() => {
        stopListening();
        if (isLatest()) this.check(isAway ? 'away' : 'unclear');
      }, ANSWER_GRACE_MS);
    });
    const word = await openPaymentApp(answer);
    isAway = word === 'away';
    if (isAway) return;
    stopListening();

    if (word === 'cancelled' && isLatest()) this.update({ isInDoubt });
    // A late word may concern an order that her next try has taken over.
    if (word !== 'paid') void (isLatest() && this.check(word));
    else if (!this.isOver) this.follow();
    else this.payments.about([`order ${this.attempt.order?.id}`])[0]?.follow();
  }

  private async check(word: keyof typeof ROUNDS) {
    const isLatest = this.begin('checking');
    const found = await this.ask(ROUNDS[word]);
    if (!isLatest()) return;
    if (found === undefined) this.end({ reason: 'unknown', message: UNKNOWN }, true);
    else if (found.standing === 'closed') this.end({ reason: 'failed', message: found.message });
    else if (word === 'unclear' || word === 'away') this.end({ reason: word }, true);
    // It is no longer open, and may still be settled.
    else if (found.standing === 'unmade') this.end({ reason: 'unknown', message: UNKNOWN }, true);
    else this.end({ reason: 'unpaid', message: found.message }, true);
  }

  /** Reported as paid, or charged by contract: until the service says how that ended. */
  private async follow() {
    const isLatest = this.begin('checking');
    this.update({ isCharged: true });
    const found = await this.ask();
    if (isLatest()) this.end({ reason: 'failed', message: found?.message });
  }

  /** She can try again, and hears of it if it was paid all the same. */
  private async watch() {
    const isLatest = this.begin('free');
    const found = await this.ask(ROUNDS_AFTERWARDS);
    if (!isLatest()) return;
    if (found?.standing === 'closed' || !this.attempt.order) this.remove();
  }

  /** Asks ever less often until the service says how it ended. Undefined: it never answered. */
  private ask(limit?: number, poll = this.poll): Promise<Found | undefined> {
    return new Promise((resolve) => {
      let last: Found | undefined;
      const goOn = (round: number) => {
        if (round === PATIENT_ROUNDS && this.state === 'checking') this.letHerGoOn();
        return 'again' as const;
      };
      poll.start({
        ask: () => this.find(),
        // While she can go on, it waits for the line as long as it takes.
        limit: this.state === 'free' && poll === this.poll ? undefined : limit,
        onFailure: (_message, round) => goOn(round),
        onAnswer: (found, round) => {
          last = found;
          const { standing, made } = found;
          if (made) this.update({ order: { ...made, price: readYuan(made.price) } });
          const isOpen = standing === 'open' && round >= ROUNDS_IN_DOUBT;
          if (isOpen && this.attempt.isInDoubt) this.update({ isInDoubt: false });
          if (standing === 'paid') this.finish(found);
          else if (standing === 'charging' && !this.attempt.isCharged) this.follow();
          else if (standing !== 'closed' && !made && !(limit && round >= limit)) return goOn(round);
          resolve(found);
          return 'done';
        },
        onLimit: () => resolve(last),
      });
    });
  }

  private letHerGoOn() {
    this.state = 'overdue';
    rootStores.appStore.showToast(OVERDUE);
  }

  private finish(news: Found) {
    if (this.isOver) return;
    // Whatever waits for it to be free finds it paid, also on the screens.
    runInAction(() => {
      this.begin('free');
      this.isPaid = true;
      callSafely(() => this.flow.onPaid?.(news, this.attempt));
      const success = this.flow.success(this.attempt);
      const say = (screen: PayScreen) => screen.onPaid(news, this.attempt, success);
      this.payments.tell(this.keys, say, success);
    });
    // If the app ends before she has read it, its next start tells her.
    setTimeout(() => this.remove(), READING_MS);
  }

  private end(ending: Unpaid, mayBePaid = false) {
    if (this.isOver) return;
    if (mayBePaid) this.watch();
    else this.remove();
    callSafely(() => this.flow.onUnpaid?.(ending, this.attempt));
    const say = (screen: PayScreen) => screen.onUnpaid(ending, this.attempt);
    const isTold = this.payments.tell(this.keys, say, this.wordsFor(ending));
    this.isWarned = isTold && (ending.reason === 'unknown' || ending.reason === 'away');
  }

  /** For wherever else she is. What she has broken off herself needs none. */
  private wordsFor(ending: Unpaid) {
    if (ending.reason === 'repriced') return this.attempt.order ? IS_MADE : REPRICED;
    const isFailure = ending.reason === 'refused' || ending.reason === 'failed';
    return messageOf(ending) || (isFailure ? '支付失败' : undefined);
  }

  /** Returns whether nothing else has begun since. */
  private begin(state: PayState): () => boolean {
    const run = {};
    this.poll.stop();
    this.state = state;
    this.run = run;
    return () => this.run === run && !this.isOver;
  }

  private remember(order: NonNullable<PaymentAttempt['order']>) {
    this.update({ order });
    // Whoever paid it before is followed here from now on.
    for (const other of this.payments.about([`order ${order.id}`])) {
      if (other !== this) other.remove();
    }
  }

  private update(news: Partial<PaymentAttempt>) {
    this.attempt = { ...this.attempt, ...news };
    if (this.isSameSession()) this.payments.save();
  }

  private remove() {
    this.begin('free');
    this.payments.remove(this);
  }
}
