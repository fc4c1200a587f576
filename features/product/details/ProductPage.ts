import { action, computed, makeObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { QCacheFirst } from '@/api/gateway';
import type * as documents from '@/api/groups/products';
import { productReports } from '@/common/analytics/productReports';
import type { ProductDetail, ShownProduct } from '@/common/products/ShownProduct';
import { ask } from '@/common/requests/ask';
import { askUntilFound, type Search } from '@/common/requests/askUntilFound';
import { LatestAnswer } from '@/common/requests/LatestAnswer';
import { Poll } from '@/common/requests/Poll';
import { getStockStatus, viewableSingleRecord } from '@/common/viewability/viewabilityTracker';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { inCurrentToteCart, initSelectedSize } from '@/features/tote-cart/kit/ToteCartRules';
import { afterNextFrame } from '@/platform/afterNextFrame';
import { rootStores } from '@/stores';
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
  /** A recommendation never replaces it. */
  private chosenSize: Maybe<ProductSize> = null;
  /** Without a recommended size unless she has told the measures for one. */
  fit: Fit | null = null;
  /** The size advice has arrived, or failed to. */
  requestedRealtimeSize = false;
  similarProducts: readonly SimilarProduct[] = [];
  barBanner: BarBanner | null = null;
  /** The description hints that its photos can be swiped. */
  showsPhotoTip = false;
  isFocused = true;
  /** Photos and title have been scrolled out of sight. */
  isFarDown = false;

  readonly productId: string;
  private readonly styleUpdatedAt = rootStores.currentCustomerStore.style.updated_at;
  private isOpen = false;
  private readonly search = new Poll();
  private readonly latestFit = new LatestAnswer();

  constructor(
    readonly params: ProductParams,
    readonly isMall: boolean,
  ) {
    this.productId = String(params.item.id ?? '');
    makeObservable<this, 'chosenSize' | 'takeDetail' | 'takeFit'>(this, {
      product: observable.ref,
      status: observable,
      chosenSize: observable.ref,
      fit: observable.ref,
      requestedRealtimeSize: observable,
      similarProducts: observable.ref,
      barBanner: observable,
      showsPhotoTip: observable,
      isFocused: observable,
      isFarDown: observable,
      isAccessory: computed,
      isVirtual: computed,
      canSwap: computed,
      inToteProduct: computed,
      currentSize: computed,
      feeds: computed,
      chooseSize: action.bound,
      onSignIn: action.bound,
      takeDetail: action,
      takeFit: action,
    });
    this.chosenSize = this.inToteProduct?.product_size;
  }

  /** The product as far as it is known. */
  get shown(): ShownProduct {
    return this.product ?? this.params.item;
  }

  get isAccessory() {
    return !!this.shown.category?.accessory;
  }

  /** It has no brand page, size chart or web page behind it. */
  get isVirtual() {
    return !!this.shown.brand && !this.shown.brand.id;
  }

  get canSwap() {
    const { isSubscriber, displayCartEntry } = rootStores.currentCustomerStore;
    return isSubscriber || !!displayCartEntry || !!this.params.inSwap;
  }

  get inToteProduct() {
    if (!this.productId || this.isMall) return undefined;
    return inCurrentToteCart(this.productId, rootStores.toteCartStore.toteCart);
  }

  /** The size that the actions take: what is out of stock has to be chosen anew. */
  get currentSize() {
    const { chosenSize: chosen, inToteProduct } = this;
    const stocked = this.product?.product_sizes?.find(({ id }) => id === chosen?.id);
    const isGone = stocked?.swappable === false && inToteProduct?.product_size?.id !== chosen?.id;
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
        this.chosenSize = this.currentSize ?? item?.product_size;
      },
    );
    return () => {
      this.isOpen = false;
      this.search.stop();
      this.latestFit.drop();
      stopFollowingTote();
    };
  }

  chooseSize(size: ProductSize) {
    this.chosenSize = size;
  }

  setFocused(isFocused: boolean) {
    const { id, style } = rootStores.currentCustomerStore;
    this.isFocused = isFocused;
    if (isFocused && id && style.updated_at !== this.styleUpdatedAt) this.askForFit();
    if (!isFocused && this.barBanner === 'freeService') this.barBanner = null;
  }

  /** For when the stores hold the customer who has signed in. */
  onSignIn() {
    // Advice that is still on its way was meant for a visitor.
    this.latestFit.drop();
    this.chosenSize = this.inToteProduct?.product_size ?? this.chosenSize;
    this.askForDetail();
  }

  /** A failure isn't shown: the page then ends without them. */
  askForSimilarProducts() {
    const { QUERY_SIMILAR_PRODUCTS } = SERVICE_TYPES.products;
    QCacheFirst(QUERY_SIMILAR_PRODUCTS, { id: this.productId }, ({ data }) => {
      this.similarProducts = data.product?.similar_products ?? [];
    });
  }

  /** Until it comes, the page shows what its opener knew. */
  askForDetail = () => {
    const { QUERY_PRODUCT_DETAIL } = SERVICE_TYPES.products;
    askUntilFound(
      this.search,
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
    const firstSize = product.product_sizes?.[0];
    if (this.isAccessory && firstSize?.swappable) this.chosenSize = this.currentSize ?? firstSize;
    this.askForFit();
    productReports.reportVisitProduct(product, this.params.column ?? '');
    rootStores.currentCustomerStore.recordViewableProduct(product);
  }

  /** Without the advice she still gets the sizes to choose from. */
  private askForFit() {
    const { QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES: document } = SERVICE_TYPES.products;
    const settle = action(() => {
      this.requestedRealtimeSize = true;
    });
    this.latestFit.of(ask(document, { id: this.productId })).then((data) => {
      this.takeFit(data.realtime_product_recommended_size_and_product_sizes);
      settle();
    }, settle);
  }

  private takeFit(fit: Fit | null) {
    const isForHer = rootStores.currentCustomerStore.hasStylesForRecommend();
    this.fit = fit && !isForHer ? { ...fit, recommended_size: null } : fit;

    const { product, recommendedProductSize } = this;
    const recommended = this.fit?.recommended_size;
    const stock = getStockStatus(null, product, false, recommended);
    viewableSingleRecord({ id: this.productId, column: this.params.column, stock });
    if (!recommended) return;
    this.chosenSize = this.currentSize ?? recommendedProductSize;
    if (product) productReports.reportProductStockStatus(product, recommendedProductSize);
  }
}
