import { action, makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW } from '@/api/groups/totes';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { sumYuan } from '@/common/yuan';
import type { Answer } from '@/stores/records';
import type { Voucher } from '../kit/coupons/Voucher';

const RETRY_MS = 2000;

type PreviewAnswer = Answer<
  typeof QUERY_MULTI_TOTE_TRANSACTION_PREVIEW,
  'multi_tote_transaction_preview'
>;

interface Subject {
  /** What is priced, at the moment of asking. */
  getItems(): { tote_product_ids: string[]; order_id?: string | null };
  /** An open order: a code must still be listed to stay. */
  isOrder?: boolean;
  onAnswer?(): void;
}

/** What the service would charge for some tote items, and the promo code in use. */
export class PricePreview {
  answer: PreviewAnswer | null = null;
  code: Voucher | null = null;
  /** Unless it is "current", the sums shown are not those that she would pay. */
  status: 'asking' | 'failed' | 'current' = 'asking';
  private readonly poll = new Poll();

  constructor(private readonly subject: Subject) {
    makeObservable<this, 'accept'>(this, {
      answer: observable.ref,
      code: observable.ref,
      status: observable,
      accept: action,
    });
  }

  get prices() {
    return this.answer?.preview;
  }

  get finalPrice() {
    return this.prices?.final_price ?? 0;
  }

  get totalDiscount() {
    const { cash_price, promo_code_price, tiered_percent_discount } = this.prices ?? {};
    return sumYuan(cash_price, promo_code_price, tiered_percent_discount?.discount_amount);
  }

  /** For other items. The service picks the code: its first valid one. */
  start() {
    this.code = null;
    this.request({}, false);
  }

  chooseCode = (code?: Voucher) => {
    this.code = code ?? null;
    this.request(code ? { promo_code: code.code } : { disable_promo_code: true }, true);
  };

  stop() {
    this.poll.stop();
  }

  private request(choice: object, isHerChoice: boolean) {
    const variables = { ...this.subject.getItems(), ...choice };
    const fail = () => {
      this.status = 'failed';
      return 'again' as const;
    };
    this.status = 'asking';
    this.poll.start({
      ask: () => ask(SERVICE_TYPES.totes.QUERY_MULTI_TOTE_TRANSACTION_PREVIEW, variables),
      onAnswer: ({ multi_tote_transaction_preview: answer }) => {
        if (!answer?.preview) return fail();
        this.accept(answer, isHerChoice);
        this.subject.onAnswer?.();
        return 'done';
      },
      onFailure: fail,
      waitMs: RETRY_MS,
    });
  }

  private accept(answer: PreviewAnswer, isHerChoice: boolean) {
    const first = answer.valid_promo_codes?.[0];
    if (first && !isHerChoice) this.code = first;
    if (!first && this.subject.isOrder) this.code = null;
    this.answer = answer;
    this.status = 'current';
  }
}
