import type { Column } from '@/common/viewability/Column';
import type { Maybe } from '@/stores/records';

/** A collection as the screen that opens it knows it. A link knows only the id. */
export interface KnownCollection {
  id: string | null;
  title?: Maybe<string>;
  sub_title?: Maybe<string>;
  full_description?: Maybe<string>;
  banner_photo_wide_banner_url?: Maybe<string>;
  activated_since?: Maybe<string>;
  like_enable?: Maybe<boolean>;
  /** Her opinion, once she has given it. */
  customer_ensemble?: Maybe<{ like_state?: Maybe<string>; like_text?: Maybe<string> }>;
}

export interface JoinOffer {
  title: string;
  /** Narrows the plans that she is offered. */
  occasion?: string;
}

export interface CollectionParams {
  collection: KnownCollection;
  displayButton?: JoinOffer;
  sort?: Maybe<string>;
  /** The persona group that the collection was recommended under. */
  collectionKey?: Maybe<string>;
  column?: Column;
  isPersonalClosetCollection?: boolean;
}
