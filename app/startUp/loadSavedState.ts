import { rootStores } from '@/stores';
import { reset } from '@/stores/forget';
import { loadStore } from '@/stores/persist';

/** In the order of loading. Any other store loads its document when it is first read. */
const DRAWN_FIRST = [
  'bannerHomeStore',
  'brandHomeStore',
  'occasionStore',
  'collectionsStore',
  'lookBookStore',
  'collectionsNewArrivalStore',
  'recommendStore',
  'collectionsHotStore',
  'guideStore',
  'toteCartStore',
  'copyWritingStore',
  'searchStore',
  'userPersonaStore',
  'citiesStore',
  'salesmanStore',
  'recommendServiceStore',
  'productsClothingStore',
  'daqStore',
] as const;

/** Starts loading what the first screens are drawn from, and last the two that start-up waits for. */
export function loadSavedState() {
  for (const store of [...DRAWN_FIRST, 'currentCustomerStore', 'appStore'] as const) {
    loadStore(rootStores[store]).catch(() => {});
  }
}

/** For when the app can't be drawn, which a damaged document would bring about at every start. */
export function dropSavedState() {
  for (const store of DRAWN_FIRST) reset(rootStores[store]);
}
