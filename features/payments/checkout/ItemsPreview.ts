import type { ResultOf, VariablesOf } from 'gql.tada';
import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW } from '@/api/groups/totes';
import { sumYuan } from '@/common/yuan';
import type { Voucher } from '../kit/coupons/Voucher';
import { PricePreview } from '../kit/PricePreview';

type Document = typeof QUERY_MULTI_TOTE_TRANSACTION_PREVIEW;

interface Subject {
  /** What is priced, at the moment of asking. */
  getItems(): { tote_product_ids: string[]; order_id?: string | null };
  /** She is paying just this, or has paid it: the sum stays as she confirmed it. */
  isConfirmed(): boolean;
  /** An open order: a code must still be listed to stay. */
  isOrder?: boolean;
  onAnswer?(): void;
}

/** What the service would charge for some tote items, and the promo code in use. */
export class ItemsPreview extends PricePreview<ResultOf<Document>, VariablesOf<Document>> {
  code: Voucher | null = null;

  constructor(private readonly subject: Subject) {
    super(
      SERVICE_TYPES.totes.QUERY_MULTI_TOTE_TRANSACTION_PREVIEW,
      ({ multi_tote_transaction_preview: answer }) => answer?.preview?.final_price,
    );
    makeObservable(this, { code: observable.ref });
  }

  /** The codes, the plans and the hints. */
  get offer() {
    return this.latest?.multi_tote_transaction_preview;
  }

  /** Missing until they are those of what is chosen. */
  get prices() {
    return this.shown?.multi_tote_transaction_preview?.preview;
  }

  get totalDiscount() {
    const { cash_price, promo_code_price, tiered_percent_discount } = this.prices ?? {};
    return sumYuan(cash_price, promo_code_price, tiered_percent_discount?.discount_amount);
  }

  override refresh(): void {
    if (!this.subject.isConfirmed()) super.refresh();
  }

  /** For other items. The service picks the code: its first valid one. */
  start() {
    this.askWith({}, false);
  }

  chooseCode = (code?: Voucher) => {
    this.code = code ?? null;
    this.askWith(code ? { promo_code: code.code } : { disable_promo_code: true }, true);
  };

  private askWith(choice: object, isHerChoice: boolean) {
    this.ask({ ...this.subject.getItems(), ...choice }, () => {
      const first = this.offer?.valid_promo_codes?.[0] ?? null;
      if (!isHerChoice || (!first && this.subject.isOrder)) this.code = first;
      this.subject.onAnswer?.();
    });
  }
}
