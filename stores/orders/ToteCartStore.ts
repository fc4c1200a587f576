import type { QUERY_ME_TOTECART } from '@/api/groups/toteCart';
import {
  getStatisticsStruct,
  type ReportData,
  type StatisticsStruct,
} from '../catalogue/getStatisticsStruct';
import { defineStore } from '../defineStore';
import type { Answer, Banner, Maybe, Me, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

/** The cart's own documents ask for a few members more than the customer's does. */
export type ToteCart = Omit<Member<Me, 'tote_cart'>, 'subscription_type_express_type'> &
  Partial<Member<Me, 'tote_cart'>> &
  Partial<Member<Answer<typeof QUERY_ME_TOTECART, 'me'>, 'tote_cart'>>;
export type ToteCartItem = Member<ToteCart, 'clothing_items'>;

function countSlots(items: Maybe<readonly Pick<ToteCartItem, 'slot'>[]>): number {
  return (items ?? []).reduce((slots, item) => slots + (item.slot ?? 0), 0);
}

/** The member's next tote, as the server last described it. */
export class ToteCartStore {
  toteCart: ToteCart | null = null;
  // Filled slots, not items. They are fields because they belong to the saved document.
  nowAccessoryCount = 0;
  nowClothingCount = 0;
  /** Goes with the next add or replace. */
  reportData: StatisticsStruct | null = null;
  /** Invites her to the free-selection service. */
  banner: Banner | null = null;

  constructor() {
    defineStore<ToteCartStore>(this, {
      saved: {
        key: 'toteCart',
        fields: { toteCart: 'whole', nowAccessoryCount: 'plain', nowClothingCount: 'plain' },
      },
    });
  }

  /** An answer without a cart leaves the previous one in place. */
  updateToteCart(toteCart?: Maybe<ToteCart>): void {
    if (!toteCart) return;
    storeAnswer<ToteCartStore>(this, toteCart, {
      toteCart,
      nowAccessoryCount: countSlots(toteCart.accessory_items),
      nowClothingCount: countSlots(toteCart.clothing_items),
    });
  }

  updateReportData(report?: Maybe<ReportData>): void {
    this.reportData = report ? getStatisticsStruct(report) : null;
  }

  updateToteCartBanner(banner: Banner): void {
    this.banner = banner;
  }
}
