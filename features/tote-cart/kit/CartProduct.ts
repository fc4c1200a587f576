import type { RentalProduct } from '@/stores/product/CardProduct';
import type { Asked, Maybe, Some } from '@/stores/records';

export type Size = Asked<{ id: string; name: string; abbreviation: string }>;

export type ProductSize = Asked<{
  id: string;
  size: Size;
  size_abbreviation: string;
  swappable: boolean;
}> &
  // A giveaway has a stock of its own.
  Some<{ giveaway_swappable_count: number }>;

export type SizeFit = Asked<{ size: Asked<{ id: string }>; realtime_fit_message: string }>;

/** One on its way into the tote cart. The rule caps how many of its group may be there. */
export type CartProduct = RentalProduct &
  Asked<{
    category_rule: Asked<{ slug: string; swap_ban_threshold: number; error_msg: string }>;
    product_sizes: readonly ProductSize[];
  }>;

export type CartItem = Asked<{
  id: string;
  product: RentalProduct & Asked<{ category_rule: Asked<{ slug: string }> }>;
  product_size: ProductSize;
  slot: number;
}>;

/** What the slot rules read of a tote cart. */
export type CartSlots = Asked<{
  clothing_items: readonly CartItem[];
  accessory_items: readonly CartItem[];
  max_clothing_count: number;
  max_accessory_count: number;
}> &
  Some<{
    premium_clothing_slot_count: number;
    premium_accessory_slot_count: number;
    premium_service: Asked<{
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
