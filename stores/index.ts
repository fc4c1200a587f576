/*
 * Makes the app's stores on demand and hands out one shared instance of each. `create` lists how
 * to make them, and `rootStores` turns each entry into a getter that makes the store at its first
 * read, starts loading its saved document and returns the same object from then on. Stores reach
 * each other through this map, so one that nobody has read yet comes into being when another first
 * asks for it.
 */
import mapValues from 'lodash/mapValues';
import once from 'lodash/once';
import { AppStore } from './app/AppStore';
import { BannerHomeStore } from './app/BannerHomeStore';
import { CitiesStore } from './app/CitiesStore';
import { CopyWritingStore } from './app/CopyWritingStore';
import { DaqStore } from './app/DaqStore';
import { FaqStore } from './app/FaqStore';
import { GuideStore } from './app/GuideStore';
import { ModalStore } from './app/ModalStore';
import { PanelStore } from './app/PanelStore';
import { PopupsStore } from './app/PopupsStore';
import { UIScreen } from './app/UIScreen';
import { ViewableStore } from './app/ViewableStore';
import { BrandHomeStore } from './catalogue/BrandHomeStore';
import { BrandsStore } from './catalogue/BrandsStore';
import { ClosetStore } from './catalogue/ClosetStore';
import { CollectionsHotStore } from './catalogue/CollectionsHotStore';
import { CollectionsNewArrivalStore } from './catalogue/CollectionsNewArrivalStore';
import { CollectionsStore } from './catalogue/CollectionsStore';
import { FiltersTermsStore } from './catalogue/FiltersTermsStore';
import { LookBookStore } from './catalogue/LookBookStore';
import { OccasionStore } from './catalogue/OccasionStore';
import { ProductsAccessoryStore } from './catalogue/ProductsAccessoryStore';
import { ProductsClothingStore } from './catalogue/ProductsClothingStore';
import { ProductsOccasionStore } from './catalogue/ProductsOccasionStore';
import { RecommendServiceStore } from './catalogue/RecommendServiceStore';
import { RecommendStore } from './catalogue/RecommendStore';
import { SearchStore } from './catalogue/SearchStore';
import { CouponStore } from './customer/CouponStore';
import { CurrentCustomerStore } from './customer/CurrentCustomerStore';
import { CustomerFollowStore } from './customer/CustomerFollowStore';
import { CustomerPhotosStore } from './customer/CustomerPhotosStore';
import { SalesmanStore } from './customer/SalesmanStore';
import { SubscriptionStore } from './customer/SubscriptionStore';
import { UserPersonaStore } from './customer/UserPersonaStore';
import { MallStore } from './orders/MallStore';
import { OrdersStore } from './orders/OrdersStore';
import { PaymentsStore } from './orders/PaymentsStore';
import { ToteCartStore } from './orders/ToteCartStore';
import { TotesStore } from './orders/TotesStore';
import { loadStore } from './persist';

/**
 * The one list to extend for a new store: both the type and the getters are derived from it. Each
 * entry is a function, so importing this module runs no constructor, and a class is looked up only
 * when its store is made, by which time modules that import each other have finished loading.
 */
const create = {
  customerFollowStore: () => new CustomerFollowStore(),
  appStore: () => new AppStore(),
  brandHomeStore: () => new BrandHomeStore(),
  brandsStore: () => new BrandsStore(),
  citiesStore: () => new CitiesStore(),
  closetStore: () => new ClosetStore(),
  collectionsStore: () => new CollectionsStore(),
  collectionsNewArrivalStore: () => new CollectionsNewArrivalStore(),
  collectionsHotStore: () => new CollectionsHotStore(),
  customerPhotosStore: () => new CustomerPhotosStore(),
  currentCustomerStore: () => new CurrentCustomerStore(),
  filtersTermsStore: () => new FiltersTermsStore(),
  bannerHomeStore: () => new BannerHomeStore(),
  modalStore: () => new ModalStore(),
  panelStore: () => new PanelStore(),
  lookBookStore: () => new LookBookStore(),
  ordersStore: () => new OrdersStore(),
  paymentsStore: () => new PaymentsStore(),
  productsClothingStore: () => new ProductsClothingStore(),
  productsAccessoryStore: () => new ProductsAccessoryStore(),
  totesStore: () => new TotesStore(),
  // The exception: `UIScreen` is handed out as imported and not constructed here, though it passes
  // through `loadStore` like the rest.
  UIScreen: () => UIScreen,
  couponStore: () => new CouponStore(),
  subscriptionStore: () => new SubscriptionStore(),
  recommendStore: () => new RecommendStore(),
  occasionStore: () => new OccasionStore(),
  guideStore: () => new GuideStore(),
  popupsStore: () => new PopupsStore(),
  toteCartStore: () => new ToteCartStore(),
  faqStore: () => new FaqStore(),
  copyWritingStore: () => new CopyWritingStore(),
  daqStore: () => new DaqStore(),
  viewableStore: () => new ViewableStore(),
  productsOccasionStore: () => new ProductsOccasionStore(),
  searchStore: () => new SearchStore(),
  salesmanStore: () => new SalesmanStore(),
  recommendServiceStore: () => new RecommendServiceStore(),
  userPersonaStore: () => new UserPersonaStore(),
  mallStore: () => new MallStore(),
};

/**
 * Each name has the type that its function returns, so `rootStores.appStore` is an `AppStore`
 * without being declared again.
 */
export type RootStores = { [Name in keyof typeof create]: ReturnType<(typeof create)[Name]> };

/**
 * The one instance of every store. Stores and analytics import each other, so read this
 * map inside functions only, and import nothing but types from a store's own file.
 * Each store is made when it is first read: the first screen needs only some of them.
 */
export const rootStores = Object.defineProperties(
  {},
  mapValues(create, (make: () => object) => ({
    get: once(() => {
      // Runs once per store; `once` gives later reads the stored result. The load isn't awaited,
      // so the first reader may still see initial values, and code that must know whether a field
      // has been read asks `isAwaited`. A constructor must not read its own entry here: `once` has
      // no result yet and would give it undefined. As the getters are enumerable, listing the
      // map's values makes every store.
      const store = make();
      loadStore(store);
      return store;
    }),
    enumerable: true,
    configurable: true,
  })),
) as RootStores;
