import compact from 'lodash/compact';
import memoize from 'lodash/memoize';
import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN } from '@/api/groups/mall';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { keepTicks } from '@/features/product/kit/mall/mallCartRules';
import { rootStores } from '@/stores';
import type { CartLine } from '@/stores/orders/MallStore';
import type { Answer, Maybe } from '@/stores/records';
import * as rules from './cartRules';

export type CouponPlan = Answer<
  typeof QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN,
  'receive_incentive_operation_plan'
>;

interface Screen {
  isInFront(): boolean;
  /** She wants to buy, and the preview is that of her ticks. */
  onOrder(): void;
}

/**
 * What the cart screen does to the lines in `mallStore`. A failed request shows nothing, and the
 * cart stays as it is.
 */
export class CartVisit {
  isManage = false;
  /** Until the first answer. */
  isLoading = true;
  /** She has asked for the checkout, which waits for a preview. */
  previewing = false;
  couponPlan: CouponPlan | null = null;
  /** The latest preview request, while it is out. */
  private previewRequest: object | null = null;
  /** What this screen last put into the store. */
  private ownLines?: CartLine[];
  /** Different changes may be out together, but a double tap sends one. */
  private readonly senderOf = memoize((_change: string) => new Sender());

  constructor(private readonly screen: Screen) {
    makeObservable(this, {
      isManage: observable,
      isLoading: observable,
      previewing: observable,
      couponPlan: observable.ref,
    });
  }

  get lines(): rules.Lines {
    const { cart_items, disable_cart_items } = rootStores.mallStore;
    return { valid: cart_items, invalid: disable_cart_items };
  }

  get countedLines() {
    return rules.getCountedLines(this.lines, this.isManage);
  }

  /** The screen comes in front. */
  enter = () => {
    if (this.ownLines !== rootStores.mallStore.cart_items) this.load();
  };

  load() {
    queryInBackground(SERVICE_TYPES.mall.MALL_CART, {}, ({ mall_cart }) => {
      this.takeOver(mall_cart?.cart_items);
      this.isLoading = false;
    });
  }

  loadCouponPlan() {
    queryInBackground(SERVICE_TYPES.mall.QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN, {}, (data) => {
      const plan = data.receive_incentive_operation_plan;
      if (!plan || plan.incentives?.length) this.couponPlan = plan;
    });
  }

  toggle(line: CartLine) {
    const lines = rules.toggleLine(this.lines, line);
    if (rules.isInvalid(line)) rootStores.mallStore.updateDisableCartItems(lines.invalid);
    else this.store(lines);
  }

  toggleAll() {
    this.store(rules.toggleAll(this.lines, this.isManage));
  }

  toggleManage() {
    this.isManage = !this.isManage;
    if (!this.isManage) this.store(rules.leaveManageMode(this.lines));
  }

  remove(lines: readonly CartLine[]) {
    const input = { product_size_ids: rules.sizeIdsOf(lines) };
    this.senderOf(JSON.stringify(input)).mutate(
      SERVICE_TYPES.mall.MUTATION_REMOVE_FROM_MALL_CART,
      { input },
      {
        onAnswer: ({ RemoveFromMallCart: answer }) => {
          if (!answer || answer.errors?.length) toastFirstError(answer?.errors);
          else this.takeOver(answer.mall_cart?.cart_items);
        },
      },
    );
  }

  /** All sizes cost the same, so no preview follows. */
  replaceSize = (oldId: Maybe<string>, newId: Maybe<string>) => {
    const { mallStore } = rootStores;
    const input = {
      old_product_size_ids: compact([oldId]),
      new_product_size_ids: compact([newId]),
    };
    this.senderOf(JSON.stringify(input)).mutate(
      SERVICE_TYPES.mall.MUTATION_REPLACE_FOR_MALL_CART,
      { input },
      {
        onAnswer: ({ ReplaceForMallCart: answer }) => {
          if (!answer || answer.errors?.length) return toastFirstError(answer?.errors);
          const lines = answer.mall_cart?.cart_items ?? [];
          this.storeValid(keepTicks(lines, mallStore.cart_items));
        },
      },
    );
  };

  /** The bottom button. */
  submit() {
    if (this.isManage) this.remove(this.countedLines);
    else if (this.previewRequest) this.previewing = true;
    else this.screen.onOrder();
  }

  private takeOver(lines: Maybe<readonly CartLine[]>) {
    this.store(rules.splitLines(lines, this.lines.valid));
  }

  private store({ valid, invalid }: rules.Lines) {
    rootStores.mallStore.updateDisableCartItems(invalid);
    this.storeValid(valid);
    this.preview(
      rules.sizeIdsOf(valid.filter((line) => line.isChecked && rules.isCheckable(line))),
    );
  }

  private storeValid(lines: CartLine[]) {
    rootStores.mallStore.updateCartItems(lines);
    this.ownLines = rootStores.mallStore.cart_items;
  }

  private preview(product_size_ids: string[]) {
    const { mallStore } = rootStores;
    const request = {};
    this.previewRequest = request;

    const finish = (keep?: () => void) => {
      if (this.previewRequest !== request) return;
      const wasAwaited = this.previewing;
      this.previewRequest = null;
      this.previewing = false;
      keep?.();
      // She may have changed her mind, or have left, while she waited.
      const wants = wasAwaited && !this.isManage && this.countedLines.length > 0;
      if (wants && this.screen.isInFront()) this.screen.onOrder();
    };

    queryInBackground(
      SERVICE_TYPES.mall.PREVIEW_MALL_ORDER,
      { product_size_ids, disable_promo_code: product_size_ids.length === 0 },
      ({ preview_mall_order: preview }) =>
        finish(() => {
          mallStore.updatePreviewMallOrder(preview);
          mallStore.updateSelectedGiftIdAfterPreview(preview);
        }),
      () => finish(),
    );
  }
}
