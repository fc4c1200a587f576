import { action, computed, makeObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type * as documents from '@/api/groups/products';
import { productReports } from '@/common/analytics/productReports';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { ask } from '@/common/requests/ask';
import { askUntilFound, type Search } from '@/common/requests/askUntilFound';
import { Poll } from '@/common/requests/Poll';
import { getStockStatus, viewableSingleRecord } from '@/common/viewability/viewabilityTracker';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { inCurrentToteCart, initSelectedSize } from '@/features/tote-cart/kit/ToteCartRules';
import { afterNextFrame } from '@/platform/afterNextFrame';
import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Answer, Maybe, Member } from '@/stores/records';
import type { ProductParams } from '../routes';

type Fit = Answer<
  typeof documents.QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES,
  'realtime_product_recommended_size_and_product_sizes'
>;

export type SimilarProduct = Member<
  Answer<typeof documents.QUERY_SIMILAR_PRODUCTS, 'product'>,
  'similar_products'
>;

export type BarBanner = 'freeService' | 'recommendService';

/** What one product page knows. Its sections observe it, so each redraws only for its own part. */
export class ProductPage {
  /** Null until it has arrived. */
  product: ProductDetail | null = null;
  /** How it stands with the product. */
  status: Search<unknown>['status'] = 'asking';
  private tappedSize: Maybe<ProductSize> = null;
  /** That of her tote, also after she has taken it out again. */
  private heldSize: Maybe<ProductSize> = null;
  /** Without a recommended size unless she has told the measures for one. */
  fit: Fit | null = null;
  /** How it stands with the size advice. While it is failing she can choose without. */
  fitStatus: Search<unknown>['status'] = 'asking';
  similarProducts: readonly SimilarProduct[] = [];
  barBanner: BarBanner | null = null;
  /** The description hints that its photos can be swiped. */
  showsPhotoTip = false;
  isFocused = true;
  /** Photos and title have been scrolled out of sight. */
  isFarDown = false;
  /** Also once that has failed. */
  hasFirstPhoto = false;

  readonly productId: string;
  /** Of the measures that the advice is for. */
  private fitUpdatedAt = rootStores.currentCustomerStore.style.updated_at;
  private isOpen = false;
  private readonly polls = { detail: new Poll(), fit: new Poll(), similar: new Poll() };

  constructor(
    readonly params: ProductParams,
    readonly isMall: boolean,
  ) {
    this.productId = String(params.item.id ?? '');
    makeObservable<this, 'tappedSize' | 'heldSize' | 'takeFit'>(this, {
      product: observable.ref,
      status: observable,
      tappedSize: observable.ref,
      heldSize: observable.ref,
      fit: observable.ref,
      fitStatus: observable,
      similarProducts: observable.ref,
      barBanner: observable,
      showsPhotoTip: observable,
      isFocused: observable,
      isFarDown: observable,
      isAccessory: computed,
      isVirtual: computed,
      isAwaited: computed,
      canSwap: computed,
      inToteProduct: computed,
      currentSize: computed,
      feeds: computed,
      chooseSize: action.bound,
      takeFit: action,
    });
    this.heldSize = this.inToteProduct?.product_size;
  }

  /** The product as far as it is known. */
  get shown(): ProductDetail | KnownProduct {
    return this.product ?? this.params.item;
  }

  get isAccessory() {
    return !!this.shown.category?.accessory;
  }

  /** It has no brand page, size chart or web page behind it. */
  get isVirtual() {
    return !!this.shown.brand && !this.shown.brand.id;
  }

  /** What the actions need is still on its way. */
  get isAwaited() {
    return this.status === 'asking' || (this.isMall && this.fitStatus === 'asking');
  }

  get canSwap() {
    const { isSubscriber, displayCartEntry } = rootStores.currentCustomerStore;
    return isSubscriber || !!displayCartEntry || !!this.params.inSwap;
  }

  get inToteProduct() {
    if (!this.productId || this.isMall) return undefined;
    return inCurrentToteCart(this.productId, rootStores.toteCartStore.toteCart);
  }

  /** The size that the actions take: what she chose, unless it is out of stock, or else the advice. */
  get currentSize(): Maybe<ProductSize> {
    const chosen = this.tappedSize ?? this.heldSize;
    const sizes = this.product?.product_sizes ?? [];
    const onlySize = this.isAccessory && sizes[0]?.swappable ? sizes[0] : null;
    if (!chosen) return this.recommendedProductSize ?? onlySize;
    const stocked = sizes.find(({ id }) => id === chosen.id);
    const isGone =
      stocked?.swappable === false && this.inToteProduct?.product_size?.id !== chosen.id;
    return isGone ? null : chosen;
  }

  /** The recommended size, if it is in stock. */
  get recommendedProductSize() {
    return initSelectedSize(this.fit?.recommended_size, this.product?.product_sizes);
  }

  /** None plays where she can't see it. */
  get feeds() {
    const { product } = this;
    const isWanted =
      !this.isMall && this.params.hasFeedAnimation && this.isFocused && !this.isFarDown;
    return isWanted && product?.swappable && !product.disabled ? product.feed : null;
  }

  /** Returns the function that closes the page. */
  open() {
    this.isOpen = true;
    // Preparing the request would hold up the photo and the title, which her opener has given.
    afterNextFrame(() => this.isOpen && this.askForDetail());
    const stopFollowingTote = reaction(
      () => this.inToteProduct,
      (item) => {
        this.heldSize = item?.product_size ?? this.heldSize;
      },
    );
    return () => {
      this.isOpen = false;
      for (const poll of Object.values(this.polls)) poll.stop();
      stopFollowingTote();
    };
  }

  chooseSize(size: ProductSize) {
    this.tappedSize = size;
  }

  setFocused(isFocused: boolean) {
    const { id, style } = rootStores.currentCustomerStore;
    this.isFocused = isFocused;
    if (isFocused && id && style.updated_at !== this.fitUpdatedAt) this.askForFit();
    if (!isFocused && this.barBanner === 'freeService') this.barBanner = null;
  }

  /** For when the stores hold the customer who has signed in. */
  onSignIn = () => {
    // Advice that is still on its way was meant for a visitor.
    this.polls.fit.stop();
    this.askForDetail();
  };

  askForSimilarProducts() {
    const { QUERY_SIMILAR_PRODUCTS: document } = SERVICE_TYPES.products;
    askUntilFound(
      this.polls.similar,
      () => ask(document, { id: this.productId }, { mayBeCached: true }),
      ({ found }) => {
        this.similarProducts = found?.product?.similar_products ?? [];
      },
    );
  }

  /** Until it comes, the page shows what its opener knew. */
  askForDetail = () => {
    const { QUERY_PRODUCT_DETAIL } = SERVICE_TYPES.products;
    askUntilFound(
      this.polls.detail,
      async () => (await ask(QUERY_PRODUCT_DETAIL, { id: this.productId })).product,
      action(({ status, found }) => {
        this.status = status;
        if (found) this.takeDetail(found);
      }),
    );
  };

  /** For a tap that needs more than her opener knew. */
  tellToWait() {
    if (this.status === 'failing') this.askForDetail();
    rootStores.appStore.showToastWithOpacity('商品还在加载，请稍候');
  }

  private takeDetail(product: ProductDetail) {
    this.product = product;
    this.askForFit();
    productReports.reportVisitProduct(product, this.params.column ?? '');
    rootStores.currentCustomerStore.recordViewableProduct(product);
  }

  private askForFit() {
    const { QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES: document } = SERVICE_TYPES.products;
    this.fitUpdatedAt = rootStores.currentCustomerStore.style.updated_at;
    askUntilFound(
      this.polls.fit,
      () => ask(document, { id: this.productId }),
      action(({ status, found }) => {
        this.fitStatus = status;
        if (found) this.takeFit(found.realtime_product_recommended_size_and_product_sizes);
      }),
    );
  }

  private takeFit(fit: Fit | null) {
    const isForHer = rootStores.currentCustomerStore.hasStylesForRecommend();
    this.fit = fit && !isForHer ? { ...fit, recommended_size: null } : fit;

    const { product, recommendedProductSize } = this;
    const recommended = this.fit?.recommended_size;
    const stock = getStockStatus(null, product, false, recommended);
    viewableSingleRecord({ id: this.productId, column: this.params.column, stock });
    if (!recommended) return;
    if (product) productReports.reportProductStockStatus(product, recommendedProductSize);
  }
}
