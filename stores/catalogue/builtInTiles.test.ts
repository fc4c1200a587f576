/*
 * Checks what BrandHomeStore keeps between starts, by reading the storage directly and by loading
 * new stores from it.
 */
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { loadStore } from '../persist';
import type { Banner } from '../records';
import { BrandHomeStore } from './BrandHomeStore';
import { type BrandTile, builtInBrandTiles } from './builtInBrandTiles';

/**
 * Each call loads a new store from the same storage, as a restart would.
 */
async function start() {
  const store = new BrandHomeStore();
  await loadStore(store);
  return store;
}

test("the server's tiles are saved, the built-in ones with their packaged pictures never", async () => {
  const store = await start();
  store.updateProductsListBanners(true, [{ id: 'header' } as Banner]);
  expect(JSON.parse((await keyValueStorage.getItem('brands')) ?? '')).toEqual({
    subscriberBanners: [{ id: 'header' }],
    productsListBanners: [],
  });
  // toBe asks for the very same array, so an equal copy read from storage would fail.
  expect((await start()).banners).toBe(builtInBrandTiles);

  store.updateBanners([{ id: 'tile' } as BrandTile]);
  expect((await start()).banners).toEqual([{ id: 'tile' }]);
});
