import { defineStore } from '../defineStore';
import type { Banner, Maybe } from '../records';

const ROW_LENGTH = 4;

const rowAt = (position: string) =>
  position === 'clothing_list_top' ? 'clothingListTopBanner' : 'accessoryListTopBanner';

/** The rows of banners above the clothing and the accessory list: full, or empty. */
export class ProductsOccasionStore {
  clothingListTopBanner: readonly Banner[] = [];
  accessoryListTopBanner: readonly Banner[] = [];

  constructor() {
    defineStore<ProductsOccasionStore>(this, {
      keeps: ['clothingListTopBanner', 'accessoryListTopBanner'],
      byReference: ['clothingListTopBanner', 'accessoryListTopBanner'],
    });
  }

  /** Too few banners for a row leave the previous row in place. */
  updateData(banners: Maybe<readonly Banner[]>, position: string): void {
    if (!banners || banners.length < ROW_LENGTH) return;
    this[rowAt(position)] = banners.slice(0, ROW_LENGTH);
  }

  clearData(position: string): void {
    this[rowAt(position)] = [];
  }
}
