import type { Asked, Maybe } from '@/stores/records';
import type { Column } from '../../viewability/Column';

export type LookProduct = Asked<{
  id: string;
  title: string;
  brand: Asked<{ id: string; name: string }>;
  look_photo: Asked<{ url: string }>;
}> & {
  /** A larger photo, for the primary product. */
  look_main_photo_v2?: Maybe<string>;
};

/** An outfit. Its "first binding" products are garments, its "second binding" ones accessories. */
export interface Look {
  id: string | null;
  description?: Maybe<string>;
  primary_product?: Maybe<LookProduct>;
  first_binding_products?: Maybe<readonly LookProduct[]>;
  second_binding_products?: Maybe<readonly LookProduct[]>;
  first_binding_product?: Maybe<LookProduct>;
  second_binding_product?: Maybe<LookProduct>;
  default_first_binding_product?: Maybe<LookProduct>;
  default_second_binding_product?: Maybe<LookProduct>;
}

/** What all tiles of a look have in common. */
export interface TileOptions {
  /** For the closet button's report. */
  column?: Column;
  showCloset?: boolean;
  hiddenDescription?: boolean;
  /** Without it the tiles leave taps to whatever holds them. */
  onPress?(product: LookProduct): void;
}
