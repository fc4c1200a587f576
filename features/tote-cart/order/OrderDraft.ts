import type { ResultOf } from 'gql.tada';
import uniq from 'lodash/uniq';
import { comparer, makeAutoObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import type { QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE } from '@/api/groups/toteCart';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { pickAddress, toShippingAddressInput } from '../kit/addresses/shippingAddressFilter';
import type { ExpressData, ExpressDurations } from '../kit/order/ExpressOption';
import { toOrderPreview } from './orderPreview';

type PreviewAnswer = ResultOf<typeof QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE>;
type AddressInput = ReturnType<typeof toShippingAddressInput>;

/** The address, the express and the fees of the tote order. A failed request changes nothing. */
export class OrderDraft {
  /** For the address in use only. */
  expressData: ExpressData | null = null;
  durations: ExpressDurations = new Map();
  private answer: PreviewAnswer | null = null;
  private chosenExpressId: Maybe<string> = null;
  private previews = { asked: 0, answered: 0 };
  private expressRound = 0;

  constructor() {
    makeAutoObservable<OrderDraft, 'answer'>(this, {
      expressData: observable.ref,
      durations: observable.ref,
      answer: observable.ref,
    });
  }

  get address() {
    return pickAddress(rootStores.currentCustomerStore.localShippingAddresses);
  }

  get addressInput() {
    return this.address && toShippingAddressInput(this.address);
  }

  /** A pending order's, else her choice as far as this address has it. */
  get currentExpress() {
    const ordered = this.answer?.needs_payment_tote_premium_service_fee;
    return (
      ordered?.subscription_type_express_type ??
      this.options.find(({ id, disabled }) => id === this.chosenExpressId && !disabled)
    );
  }

  get isLoading() {
    return !this.answer;
  }

  get preview() {
    return this.answer && toOrderPreview(this.answer);
  }

  get hasOrder() {
    return !!this.preview?.expected_cancel_at;
  }

  get balance() {
    return this.answer?.me?.credit_account?.balance ?? 0;
  }

  get config() {
    return this.answer?.me?.tote_cart?.express_fulfillment_center_config;
  }

  /** Whether the preview answers the latest question. */
  get isPriced() {
    return this.previews.answered === this.previews.asked;
  }

  private get options() {
    const groups = this.expressData?.express_groups ?? [];
    return groups.flatMap((group) => group.subscription_type_express_types ?? []);
  }

  /** Loads for the address in use, now and after each change. Returns the function that ends it. */
  followAddress(): () => void {
    const stop = reaction(
      () => this.addressInput,
      () => this.loadExpress(),
      { equals: comparer.structural, fireImmediately: true },
    );
    return () => {
      stop();
      this.expressRound += 1;
    };
  }

  /** Of several previews under way, an older one never replaces a later one. */
  makePreview(afterwards?: () => void): void {
    const number = ++this.previews.asked;
    const { addressInput: shipping_address, currentExpress } = this;
    QNetwork(
      SERVICE_TYPES.toteCart.QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE,
      shipping_address && currentExpress
        ? { subscription_type_express_type_id: currentExpress.id, shipping_address }
        : {},
      ({ data }) => {
        this.takePreview(number, data);
        afterwards?.();
      },
    );
  }

  /** Something may have happened that the preview doesn't know of. */
  doubtPreview(): void {
    this.previews.asked += 1;
  }

  selectExpress(id: Maybe<string>): void {
    this.chosenExpressId = id;
    this.makePreview();
  }

  loadExpress(): void {
    const round = ++this.expressRound;
    const isCurrent = () => round === this.expressRound;
    const { addressInput: shipping_address, chosenExpressId } = this;
    this.expressData = null;
    this.durations = new Map();
    if (!shipping_address) {
      if (chosenExpressId) this.selectExpress(null);
      return;
    }

    QNetwork(SERVICE_TYPES.toteCart.QUERY_EXPRESS, { shipping_address }, async ({ data }) => {
      if (!isCurrent()) return;
      this.expressData = data.me?.tote_cart?.deliver_express_data ?? null;
      this.makePreview();
      const companyIds = this.options.flatMap(
        ({ express_type }) => express_type?.express_company?.id ?? [],
      );
      if (companyIds.length === 0) return;

      const durations = await askDurations(uniq(companyIds), shipping_address);
      if (!isCurrent()) return;
      this.durations = durations;
      const id = this.currentExpress?.id ?? this.expressData?.default_select_id;
      if (id) this.selectExpress(id);
    });
  }

  private takePreview(number: number, answer: PreviewAnswer) {
    if (number < this.previews.answered) return;
    this.previews.answered = number;
    this.answer = answer;
  }
}

/** The options of a company that doesn't answer show no duration. */
async function askDurations(companyIds: string[], shipping_address: AddressInput) {
  const { QUERY_EXPRESS_DURATION } = SERVICE_TYPES.toteCart;
  const answers = await Promise.all(
    companyIds.map((express_company_id) =>
      ask(QUERY_EXPRESS_DURATION, { express_company_id, shipping_address }).catch(() => null),
    ),
  );
  const entries = answers.flatMap((answer) => answer?.predict_express_duration ?? []);
  // Backwards, so that the first entry for an id wins.
  return new Map(entries.reverse().map(({ id, predict_duration }) => [id, predict_duration]));
}
