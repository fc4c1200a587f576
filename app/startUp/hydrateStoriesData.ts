import { rootStores } from '@/stores';
import { reset } from '@/stores/forget';
import { bindStore } from '@/stores/persist';

/** Storage key → store, in the order of loading. */
const DOCUMENTS = {
  banners: 'bannerHomeStore',
  brands: 'brandHomeStore',
  occasion: 'occasionStore',
  collections: 'collectionsStore',
  lookbook: 'lookBookStore',
  newArrival: 'collectionsNewArrivalStore',
  recommend: 'recommendStore',
  hot: 'collectionsHotStore',
  guide: 'guideStore',
  toteCart: 'toteCartStore',
  copyWritingStore: 'copyWritingStore',
  searchStore: 'searchStore',
  userPersonaStore: 'userPersonaStore',
  citiesStore: 'citiesStore',
  salesmanStore: 'salesmanStore',
  recommendServiceStore: 'recommendServiceStore',
  productsClothingStore: 'productsClothingStore',
  daqStore: 'daqStore',
} as const;

/** For when the app can't be drawn, which a damaged document would bring about at every start. */
export function dropStoriesData() {
  for (const store of Object.values(DOCUMENTS)) reset(rootStores[store]);
}

/** Binds and starts loading the saved documents that nothing waits for. */
export function hydrateStoriesData() {
  for (const [key, store] of Object.entries(DOCUMENTS)) {
    // A document that can't be read counts as none: the store keeps its initial values.
    bindStore(key, rootStores[store]).catch(() => {});
  }
}
