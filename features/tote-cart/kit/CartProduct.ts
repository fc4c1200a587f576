import type { Maybe, Some } from '@/stores/records';

type Photos = readonly Maybe<Some<{ medium_url: string; giant_url: string }>>[];

export type Size = Some<{ id: string; name: string; abbreviation: string }>;

export type ProductSize = Some<{
  id: string;
  size: Size;
  size_abbreviation: string;
  swappable: boolean;
  giveaway_swappable_count: number;
}>;

export type SizeFit = Some<{ size: Size; realtime_fit_message: string }>;

/** A product that is in the tote cart or on its way there. */
export type CartProduct = Some<{
  id: string;
  type: string;
  title: string;
  brand: Some<{ name: string }>;
  category: Some<{ accessory: boolean; clothing: boolean }>;
  category_rule: Some<{ slug: string; swap_ban_threshold: number; error_msg: string }>;
  tote_slot: number;
  product_sizes: readonly ProductSize[];
  swappable: boolean;
  disabled: boolean;
  state: string;
  catalogue_photos: Photos;
  hanging_photos: Photos;
  tags: readonly Some<{ title: string; font_color: string; bg_color: string }>[];
}>;

export type CartItem = Some<{
  id: string | number;
  product: CartProduct;
  product_size: ProductSize;
  slot: number;
}>;

/** What the slot rules read of a tote cart. */
export type CartSlots = Some<{
  clothing_items: readonly CartItem[];
  accessory_items: readonly CartItem[];
  max_clothing_count: number;
  max_accessory_count: number;
  premium_clothing_slot_count: number;
  premium_accessory_slot_count: number;
  premium_service: Some<{
    max_purchase_clothing_slot: number;
    max_purchase_accessory_slot: number;
  }>;
}>;

/** `toteCartStore` is one. The counts are slots, not items. */
export interface CartState {
  toteCart: Maybe<CartSlots>;
  nowClothingCount: number;
  nowAccessoryCount: number;
}
