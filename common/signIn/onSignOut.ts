import { rootStores } from '@/stores';
import { queryClothingOccasionBanner } from '../loaders/queryClothingOccasionBanner';

/** Clears the customer out of the stores. Callers tell the service and reset the cache first. */
export function onSignOut(keepPersona = false) {
  rootStores.currentCustomerStore.signOut(keepPersona);
  rootStores.ordersStore.orders = [];
  rootStores.couponStore.resetCoupon();
  rootStores.closetStore.refreshProducts();
  rootStores.closetStore.resetCloset();
  rootStores.popupsStore.resetPopup();
  rootStores.toteCartStore.resetToteCart();
  rootStores.customerPhotosStore.resetCustomerPhotos();
  queryClothingOccasionBanner('clothing_list_top');
  queryClothingOccasionBanner('accessory_list_top');
}
