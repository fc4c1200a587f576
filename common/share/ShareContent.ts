import type { Maybe } from '@/stores/records';

export type ShareChannel = 'Friends' | 'Groups' | 'Timeline';

/** Where in WeChat a share lands: in a chat, or in Moments. */
export type ShareScene = 'Session' | 'Timeline';

interface SharedProduct {
  id?: Maybe<string>;
  type?: Maybe<string>;
  title?: Maybe<string>;
  category?: Maybe<{ name?: Maybe<string> }>;
  brand?: Maybe<{ id?: Maybe<string> }>;
}

/** What is shared, and on whose account. */
export interface ShareContent {
  url?: Maybe<string>;
  title?: Maybe<string>;
  description?: Maybe<string>;
  thumbImage?: Maybe<string>;
  /** "imageFile" shares a captured picture. Any other goes to WeChat as the message's kind. */
  type?: string;
  imageUrl?: Maybe<string>;
  /** Shares the page of the product `id` instead of `url`. */
  product?: Maybe<SharedProduct>;
  id?: Maybe<string>;
  /** The shared photo is her own. */
  self?: boolean;
  /** The name of the route from which she shares. */
  route?: string;
  /** One of the campaigns of `REFERRAL`. */
  utm?: string;
  /** The link gets no referral code, whoever shares it. */
  notNeedReferral?: boolean;
}
