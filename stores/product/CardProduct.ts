import type { Asked, Some } from '../records';

export type CardPhoto = Asked<{ medium_url: string; giant_url: string }>;

/** A product as every list asks for it. */
export type CardProduct = Asked<{
  id: string;
  type: string;
  title: string;
  brand: Asked<{ id: string; name: string }> & Some<{ image_url: string }>;
  category: Some<{ name: string; accessory: boolean }>;
  catalogue_photos: readonly CardPhoto[];
  swappable: boolean;
}> & {
  __typename?: string;
} & Some<{
    // What only some lists know, and their cards show.
    disabled: boolean;
    state: string;
    tote_slot: number;
    catalogue_color_photos: readonly Pick<CardPhoto, 'giant_url'>[];
    season_sample: string;
    activated_at: string;
    member_price: number;
    full_price: number;
    forecast_price: number;
    rebate_text: string;
    feed: Asked<{ items: readonly Asked<{ icon_url: string; title: string; type: string }>[] }>;
  }>;

/** One that she can put into her tote from its card. */
export type RentalProduct = CardProduct &
  Asked<{ tote_slot: number; category: Asked<{ accessory: boolean }> }>;

/** As much of a product as the screen before has at hand, at least its id. */
export type KnownProduct = Pick<CardProduct, 'id'> & Partial<CardProduct>;
