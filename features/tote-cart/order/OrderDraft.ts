import type { ResultOf } from 'gql.tada';
import uniq from 'lodash/uniq';
import { comparer, makeAutoObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_EXPRESS } from '@/api/groups/toteCart';
import { ask } from '@/common/requests/ask';
import { askUntilFound, PATIENT_ROUNDS } from '@/common/requests/askUntilFound';
import { Poll } from '@/common/requests/Poll';
import { type AskedPrice, PricePreview } from '@/features/payments/kit/PricePreview';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { pickAddress, toShippingAddressInput } from '../kit/addresses/shippingAddressFilter';
import type { ExpressData, ExpressDurations } from '../kit/order/ExpressOption';
import { toOrderPreview } from './orderPreview';

type AddressInput = ReturnType<typeof toShippingAddressInput>;

/** The address, the express and the price of the tote order. Both are asked for until they come. */
export class OrderDraft {
  /** For the address in use only. */
  expressData: ExpressData | null = null;
  durations: ExpressDurations = new Map();
  private hasExpressFailed = false;
  private chosenExpressId: Maybe<string> = null;
  /** Which of her totes the cart was for when the screen opened. */
  private nthTote: Maybe<number> = null;
  private readonly expressPoll = new Poll();
  private readonly durationPoll = new Poll();
  private readonly pricing = new PricePreview(
    SERVICE_TYPES.toteCart.QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE,
    (answer) => answer.me && toOrderPreview(answer)?.final_price,
  );

  constructor() {
    makeAutoObservable<OrderDraft, 'pricing' | 'expressPoll' | 'durationPoll'>(this, {
      expressData: observable.ref,
      durations: observable.ref,
      pricing: false,
      expressPoll: false,
      durationPoll: false,
    });
  }

  get address() {
    return pickAddress(rootStores.currentCustomerStore.localShippingAddresses);
  }

  /** Undefined while she has none that a parcel could go to. */
  get addressInput() {
    return this.address?.address_1 ? toShippingAddressInput(this.address) : undefined;
  }

  /** Where this order goes: a pending one has an address of its own. */
  get shownAddress() {
    return (
      this.pricing.latest?.needs_payment_tote_premium_service_fee?.shipping_address ?? this.address
    );
  }

  /** A pending order has one of its own. */
  get currentExpress() {
    const ordered = this.pricing.latest?.needs_payment_tote_premium_service_fee;
    return ordered?.subscription_type_express_type ?? this.chosenExpress;
  }

  private get chosenExpress() {
    return this.findExpress(this.chosenExpressId);
  }

  get isLoading() {
    return !this.pricing.latest;
  }

  /** Its sums hold only while the price is known. */
  get preview() {
    return this.pricing.latest && toOrderPreview(this.pricing.latest);
  }

  get hasOrder() {
    return !!this.preview?.expected_cancel_at;
  }

  get hasOrderedElsewhere() {
    const nthTote = this.pricing.latest?.me?.tote_cart?.nth_tote;
    return !!nthTote && !!this.nthTote && nthTote > this.nthTote;
  }

  get balance() {
    return this.pricing.latest?.me?.credit_account?.balance ?? 0;
  }

  get config() {
    return this.pricing.latest?.me?.tote_cart?.express_fulfillment_center_config;
  }

  /** A pending order needs none of what her address has. */
  get isExpressLoading() {
    return !!this.addressInput && !this.expressData && !this.hasOrder;
  }

  /** What exactly this order costs. */
  get status(): AskedPrice['status'] {
    if (this.isExpressLoading) return this.hasExpressFailed ? 'failed' : 'asking';
    return this.pricing.status;
  }

  /** Null unless it is known. */
  get price() {
    return this.status === 'current' ? this.pricing.price : null;
  }

  /** It stays before her while the same is asked once more. */
  get shownPrice() {
    return this.isExpressLoading ? null : this.pricing.shownPrice;
  }

  get seen() {
    return this.pricing.seen;
  }

  private get options() {
    const groups = this.expressData?.express_groups ?? [];
    return groups.flatMap((group) => group.subscription_type_express_types ?? []);
  }

  /** Asks the price, and loads for the address in use, now and after each change. Returns what ends it. */
  follow(): () => void {
    this.makePreview();
    const stop = reaction(
      () => this.addressInput,
      () => this.loadExpress(),
      { equals: comparer.structural, fireImmediately: true },
    );
    return () => {
      stop();
      this.expressPoll.stop();
      this.durationPoll.stop();
      this.pricing.stop();
    };
  }

  makePreview(): void {
    const { addressInput: shipping_address, chosenExpress } = this;
    this.pricing.ask(
      shipping_address && chosenExpress
        ? { subscription_type_express_type_id: chosenExpress.id, shipping_address }
        : {},
      ({ me, needs_payment_tote_premium_service_fee: ordered }) => {
        this.nthTote ??= me?.tote_cart?.nth_tote;
        this.keepExpress(ordered?.subscription_type_express_type?.id);
      },
    );
  }

  /** At once, in place of the next try. */
  askAgain(): void {
    if (this.isExpressLoading) this.loadExpress();
    else this.makePreview();
  }

  selectExpress(id: Maybe<string>): void {
    this.chosenExpressId = id;
    this.makePreview();
  }

  /** As far as this address has it. */
  private findExpress(express: Maybe<string>) {
    return this.options.find(({ id, disabled }) => id === express && !disabled);
  }

  /** A pending order's stays chosen when that has run out. */
  private keepExpress(id: Maybe<string>) {
    if (!id || id === this.chosenExpressId) return;
    if (!this.expressData) this.chosenExpressId = id;
    else if (this.findExpress(id)) this.selectExpress(id);
  }

  private loadExpress(): void {
    const { addressInput: shipping_address, chosenExpressId } = this;
    this.expressPoll.stop();
    this.durationPoll.stop();
    this.expressData = null;
    this.hasExpressFailed = false;
    this.durations = new Map();
    if (!shipping_address) {
      if (chosenExpressId) this.selectExpress(null);
      return;
    }
    this.expressPoll.start({
      ask: () => ask(SERVICE_TYPES.toteCart.QUERY_EXPRESS, { shipping_address }),
      onAnswer: (answer, round) => this.takeExpress(answer, shipping_address, round),
      onFailure: (_message, round) => this.failExpress(round),
    });
  }

  private takeExpress(
    { me }: ResultOf<typeof QUERY_EXPRESS>,
    address: AddressInput,
    round: number,
  ) {
    const data = me?.tote_cart?.deliver_express_data;
    if (!data) return this.failExpress(round);
    this.expressData = data;
    const companyIds = uniq(
      this.options.flatMap(({ express_type }) => express_type?.express_company?.id ?? []),
    );
    const isKnown = companyIds.length === 0 || this.chosenExpress;
    if (isKnown) this.makePreview();
    else this.selectExpress(data.default_select_id);
    this.loadDurations(data, companyIds, address);
    return 'done' as const;
  }

  private failExpress(round: number) {
    this.hasExpressFailed = round >= PATIENT_ROUNDS;
    return 'again' as const;
  }

  /** Each company's as they come. */
  private loadDurations(data: ExpressData, companyIds: string[], shipping_address: AddressInput) {
    const { QUERY_EXPRESS_DURATION } = SERVICE_TYPES.toteCart;
    const askCompany = async (express_company_id: string) => {
      const answer = await ask(QUERY_EXPRESS_DURATION, { express_company_id, shipping_address });
      const predicted = answer.predict_express_duration;
      // She may have changed the address.
      if (this.expressData === data) {
        // The first entry for an id wins.
        const added = (predicted ?? []).map(({ id, predict_duration }) => [id, predict_duration]);
        this.durations = new Map([...added.reverse(), ...this.durations] as [string, string][]);
      }
      return predicted;
    };
    askUntilFound(
      this.durationPoll,
      async () => {
        const answers = await Promise.all(companyIds.map(askCompany));
        return answers.every(Boolean) || null;
      },
      () => {},
    );
  }
}
