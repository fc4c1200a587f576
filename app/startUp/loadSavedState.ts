import { afterInteractions } from '@/platform/device/afterInteractions';
import { rootStores } from '@/stores';
import { reset } from '@/stores/forget';
import { loadStore } from '@/stores/persist';

/** In the order of loading. Any other store loads its document when it is first read. */
const DRAWN_FIRST = [
  'bannerHomeStore',
  'collectionsStore',
  'recommendStore',
  'copyWritingStore',
  'userPersonaStore',
  'citiesStore',
  'daqStore',
] as const;

/** For what she sees next: the rest of the home, and the other tabs. */
const DRAWN_NEXT = [
  'brandHomeStore',
  'occasionStore',
  'collectionsNewArrivalStore',
  'guideStore',
  'toteCartStore',
  'searchStore',
  'salesmanStore',
  'recommendServiceStore',
  'productsClothingStore',
] as const;

/** Starts loading what the first screens are drawn from, and last the three that start-up waits for. */
export function loadSavedState() {
  for (const store of [
    ...DRAWN_FIRST,
    'paymentsStore',
    'currentCustomerStore',
    'appStore',
  ] as const) {
    loadStore(rootStores[store]);
  }
  afterInteractions(() => {
    for (const store of DRAWN_NEXT) loadStore(rootStores[store]);
  });
}

/** For when the app can't be drawn, which a damaged document would bring about at every start. */
export function dropSavedState() {
  for (const store of [...DRAWN_FIRST, ...DRAWN_NEXT]) reset(rootStores[store]);
}
