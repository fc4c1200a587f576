import { defineStore } from '../defineStore';
import type { Banner, Maybe } from '../records';

const ROW_LENGTH = 4;

const rowAt = (position: string) =>
  position === 'clothing_list_top' ? 'clothingListTopBanner' : 'accessoryListTopBanner';

/** The rows of banners above the clothing and the accessory list: full, empty, or null while awaited. */
export class ProductsOccasionStore {
  clothingListTopBanner: readonly Banner[] | null = null;
  accessoryListTopBanner: readonly Banner[] | null = null;

  constructor() {
    defineStore<ProductsOccasionStore>(this, {
      keeps: 'all',
    });
  }

  /** Too few banners for a row leave the previous row in place. */
  updateData(banners: Maybe<readonly Banner[]>, position: string): void {
    const row = rowAt(position);
    const isFull = banners && banners.length >= ROW_LENGTH;
    this[row] = isFull ? banners.slice(0, ROW_LENGTH) : (this[row] ?? []);
  }

  clearData(position: string): void {
    this[rowAt(position)] = [];
  }
}
