import { AppStore } from './AppStore';
import { BannerHomeStore } from './BannerHomeStore';
import { BrandHomeStore } from './BrandHomeStore';
import { BrandsStore } from './BrandsStore';
import { CitiesStore } from './CitiesStore';
import { ClosetStore } from './ClosetStore';
import { CollectionsHotStore } from './CollectionsHotStore';
import { CollectionsNewArrivalStore } from './CollectionsNewArrivalStore';
import { CollectionsStore } from './CollectionsStore';
import { CopyWritingStore } from './CopyWritingStore';
import { CouponStore } from './CouponStore';
import { CurrentCustomerStore } from './CurrentCustomerStore';
import { CustomerFollowStore } from './CustomerFollowStore';
import { CustomerPhotosStore } from './CustomerPhotosStore';
import { DaqStore } from './DaqStore';
import { FaqStore } from './FaqStore';
import { FiltersTermsStore } from './FiltersTermsStore';
import { GuideStore } from './GuideStore';
import { LookBookStore } from './LookBookStore';
import { MallStore } from './MallStore';
import { ModalStore } from './ModalStore';
import { OccasionStore } from './OccasionStore';
import { OrdersStore } from './OrdersStore';
import { PanelStore } from './PanelStore';
import { PopupsStore } from './PopupsStore';
import { ProductsAccessoryStore } from './ProductsAccessoryStore';
import { ProductsClothingStore } from './ProductsClothingStore';
import { ProductsOccasionStore } from './ProductsOccasionStore';
import { RecommendServiceStore } from './RecommendServiceStore';
import { RecommendStore } from './RecommendStore';
import { SalesmanStore } from './SalesmanStore';
import { SearchStore } from './SearchStore';
import { SubscriptionStore } from './SubscriptionStore';
import { ToteCartStore } from './ToteCartStore';
import { TotesStore } from './TotesStore';
import { UIScreen } from './UIScreen';
import { UserPersonaStore } from './UserPersonaStore';
import { ViewableStore } from './ViewableStore';

/**
 * The one instance of every store. Stores and analytics import each other, so read this
 * map inside functions only, and import nothing but types from a store's own file.
 */
export const rootStores = {
  customerFollowStore: new CustomerFollowStore(),
  appStore: new AppStore(),
  brandHomeStore: new BrandHomeStore(),
  brandsStore: new BrandsStore(),
  citiesStore: new CitiesStore(),
  closetStore: new ClosetStore(),
  collectionsStore: new CollectionsStore(),
  collectionsNewArrivalStore: new CollectionsNewArrivalStore(),
  collectionsHotStore: new CollectionsHotStore(),
  customerPhotosStore: new CustomerPhotosStore(),
  currentCustomerStore: new CurrentCustomerStore(),
  filtersTermsStore: new FiltersTermsStore(),
  bannerHomeStore: new BannerHomeStore(),
  modalStore: new ModalStore(),
  panelStore: new PanelStore(),
  lookBookStore: new LookBookStore(),
  ordersStore: new OrdersStore(),
  productsClothingStore: new ProductsClothingStore(),
  productsAccessoryStore: new ProductsAccessoryStore(),
  totesStore: new TotesStore(),
  UIScreen,
  couponStore: new CouponStore(),
  subscriptionStore: new SubscriptionStore(),
  recommendStore: new RecommendStore(),
  occasionStore: new OccasionStore(),
  guideStore: new GuideStore(),
  popupsStore: new PopupsStore(),
  toteCartStore: new ToteCartStore(),
  faqStore: new FaqStore(),
  copyWritingStore: new CopyWritingStore(),
  daqStore: new DaqStore(),
  viewableStore: new ViewableStore(),
  productsOccasionStore: new ProductsOccasionStore(),
  searchStore: new SearchStore(),
  salesmanStore: new SalesmanStore(),
  recommendServiceStore: new RecommendServiceStore(),
  userPersonaStore: new UserPersonaStore(),
  mallStore: new MallStore(),
};

export type RootStores = typeof rootStores;
