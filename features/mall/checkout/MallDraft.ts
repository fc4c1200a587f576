import compact from 'lodash/compact';
import noop from 'lodash/noop';
import { comparer, makeAutoObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { Voucher } from '@/features/payments/kit/coupons/Voucher';
import { PricePreview } from '@/features/payments/kit/PricePreview';
import { payments } from '@/features/payments/kit/payments';
import {
  pickAddress,
  toShippingAddressInput,
} from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { rootStores } from '@/stores';
import { sizeIdsOf } from '@/stores/orders/MallStore';
import { forgetPayments } from '../orders/cancelMallOrder';
import type { CheckoutParams } from '../routes';
import { mallOrderFlow, nameLines, type OrderInput, toGoods, toParcel } from './mallOrderFlow';
import type { OrderLine } from './OrderLine';

/** The one order that a checkout pays, once there is one. */
interface Order {
  id: string;
  /** The route names it, an earlier purchase of the same has left it unpaid, or she has made it here. */
  from: 'route' | 'earlier' | 'here';
}

interface Goods {
  lines: readonly OrderLine[];
  /** Without those of a gift. */
  sizeIds: string[];
  input: Pick<OrderInput, 'cart_item_ids' | 'product_size_ids' | 'gift_operation_plan'>;
}

/** What the route names, else the ticked lines of her cart, as they are now. */
function readGoods({ product, product_size }: CheckoutParams): Goods {
  if (product) {
    const sizeIds = compact([product_size?.id]);
    return { lines: [{ product, product_size }], sizeIds, input: { product_size_ids: sizeIds } };
  }
  const { checkedItems, checkedGiftProduct: gift, giftPlanId } = rootStores.mallStore;
  const sizeIds = sizeIdsOf(checkedItems);
  const input = { cart_item_ids: compact(checkedItems.map(({ id }) => id)) };
  if (!gift?.product || !giftPlanId) return { lines: checkedItems, sizeIds, input };
  const plan = { gift_operation_plan_id: giftPlanId, product_size_id: gift.product_size?.id };
  return {
    lines: [...checkedItems, { ...gift, is_gift: true }],
    sizeIds,
    input: { ...input, gift_operation_plan: plan },
  };
}

const readAddress = () => pickAddress(rootStores.currentCustomerStore.localShippingAddresses);

/** What a checkout is about to order, and its price, which is asked for until it comes. */
export class MallDraft {
  order: Order | undefined;
  address = readAddress();
  private goods: Goods;
  /** Unless she chooses, the service takes the best. */
  private coupon = { disable_promo_code: false, promo_code: null as string | null };
  readonly pricing = new PricePreview(
    SERVICE_TYPES.mall.PREVIEW_MALL_ORDER,
    (answer) => answer.preview_mall_order?.charge_amount,
  );

  constructor(private readonly params: CheckoutParams) {
    const { id } = params;
    this.order = id ? { id, from: 'route' } : undefined;
    this.goods = readGoods(params);
    makeAutoObservable<MallDraft, 'goods' | 'params'>(this, {
      address: observable.ref,
      goods: observable.ref,
      params: false,
      pricing: false,
    });
  }

  /** Her cart holds nothing of it any more. What it held last stays before her. */
  get isGone() {
    return readGoods(this.params).sizeIds.length === 0;
  }

  get lines(): readonly OrderLine[] {
    const { lines } = this.goods;
    if (!this.params.product) return lines;
    // What she buys at once may cost something else by now than its page knew.
    const price = this.preview?.origin_total_amount;
    return lines.map(({ product, ...line }) => {
      return { ...line, product: { ...product, member_price: price ?? product?.member_price } };
    });
  }

  /** Its sums hold only while the price is known. */
  get preview() {
    // Her cart has told her the same of its ticked lines.
    const known = this.params.isFromMallCart ? rootStores.mallStore.preview : null;
    return this.pricing.latest?.preview_mall_order ?? known ?? null;
  }

  private get what() {
    const { goods, address } = this;
    const promo_code = this.preview?.promo_code_discount?.promo_code?.code ?? null;
    const shipping_address = address && toShippingAddressInput(address);
    return {
      code: promo_code,
      title: nameLines(goods.lines),
      parcel: toParcel(goods.lines, address),
      input: { shipping_address, ...goods.input, promo_code },
      goods: toGoods(goods.lines),
    };
  }

  /** For `Checkout`. */
  describe = () =>
    this.pricing.answer && this.address?.address_1 ? { what: this.what } : undefined;

  chooseCoupon = (voucher?: Voucher) => {
    this.coupon = { disable_promo_code: !voucher, promo_code: voucher?.code ?? null };
  };

  /** The order is cancelled, and she can buy the same once more. */
  beginAnew = () => {
    forgetPayments(this.order?.id);
    this.order = undefined;
  };

  /**
   * Keeps goods, address and price up to date, unless an order of the same waits to be paid. Returns
   * what ends it: then all of it stays as she has confirmed it.
   */
  follow(): () => void {
    const waiting = payments.findOrder(mallOrderFlow, { what: this.what });
    // What she has made here, she has seen the price of.
    if (waiting) this.order = { id: waiting.id, from: this.pricing.latest ? 'here' : 'earlier' };
    if (this.order) return noop;
    const ends = [
      reaction(
        () => ({ goods: readGoods(this.params), address: readAddress() }),
        ({ goods, address }) => {
          this.address = address;
          if (goods.sizeIds.length > 0) this.goods = goods;
        },
        { equals: comparer.structural, fireImmediately: true },
      ),
      reaction(
        () => ({ product_size_ids: this.goods.sizeIds, ...this.coupon }),
        (question) => this.pricing.ask(question),
        { equals: comparer.structural, fireImmediately: true },
      ),
      () => this.pricing.stop(),
    ];
    return () => {
      for (const end of ends) end();
    };
  }
}
