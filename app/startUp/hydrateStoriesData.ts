import { afterInteractions } from '@/common/platform/device/afterInteractions';
import { type RootStores, rootStores } from '@/stores';
import { bindStore } from '@/stores/persist';

type Documents = Record<string, keyof RootStores>;

/** Storage key → store, in the order of loading. */
const OF_THE_FIRST_SCREEN: Documents = {
  banners: 'bannerHomeStore',
  occasion: 'occasionStore',
  collections: 'collectionsStore',
  recommend: 'recommendStore',
  guide: 'guideStore',
  toteCart: 'toteCartStore',
  copyWritingStore: 'copyWritingStore',
  userPersonaStore: 'userPersonaStore',
  citiesStore: 'citiesStore',
  daqStore: 'daqStore',
};

const OF_LATER_SCREENS: Documents = {
  brands: 'brandHomeStore',
  lookbook: 'lookBookStore',
  newArrival: 'collectionsNewArrivalStore',
  hot: 'collectionsHotStore',
  searchStore: 'searchStore',
  salesmanStore: 'salesmanStore',
  recommendServiceStore: 'recommendServiceStore',
  productsClothingStore: 'productsClothingStore',
};

/** Binds and starts loading the saved documents that nothing waits for. */
export function hydrateStoriesData() {
  load(OF_THE_FIRST_SCREEN);
  // Asked for before the start-up's requests, so that no answer is overwritten by what was saved.
  afterInteractions(() => load(OF_LATER_SCREENS));
}

function load(documents: Documents) {
  for (const [key, store] of Object.entries(documents)) {
    // A document that can't be read counts as none: the store keeps its initial values.
    bindStore(key, rootStores[store]).catch(() => {});
  }
}
