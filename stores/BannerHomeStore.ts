import type { QUERY_ACTIVITY_IMAGES, QUERY_BANNER_GROUP } from '../api/groups/banner';
import { defineStore } from './defineStore';
import type { Answer, Banner, Member } from './records';

/** A banner of a group that the market endpoint serves by name. */
export type MarketBanner = Member<Answer<typeof QUERY_BANNER_GROUP, 'banner_group'>, 'banners'>;
export type ActivityBanner = Member<
  Answer<typeof QUERY_ACTIVITY_IMAGES, 'banner_group'>,
  'banners'
>;

const LISTS = [
  'topBannersData',
  'bottomBannersData',
  'introduceBannersData',
  'secondaryBannersData',
  'nonMemberListBanner',
  'floatHoverBanner',
  'occasionBannersData',
  'nonSubscriberHomeTop',
  'nonSubscriberHomeRentalProcess',
  'topActivity',
  'specialActivity',
] as const;

/** The banner lists of the home tab, saved so that it draws at once at the next start. */
export class BannerHomeStore {
  topBannersData: readonly MarketBanner[] = [];
  bottomBannersData: readonly MarketBanner[] = [];
  introduceBannersData: readonly MarketBanner[] = [];
  /** For a cancelled subscription without an occasion. */
  secondaryBannersData: readonly MarketBanner[] = [];
  /** The showcase of the non-subscriber home. */
  nonMemberListBanner: readonly Banner[] = [];
  floatHoverBanner: readonly Banner[] = [];
  /** For a plan with an occasion. */
  occasionBannersData: readonly MarketBanner[] = [];
  nonSubscriberHomeTop: readonly Banner[] = [];
  nonSubscriberHomeRentalProcess: readonly Banner[] = [];
  topActivity: readonly ActivityBanner[] = [];
  specialActivity: readonly Banner[] = [];

  constructor() {
    defineStore<BannerHomeStore>(this, {
      byReference: [...LISTS],
      saved: Object.fromEntries(LISTS.map((list) => [list, 'list'])),
    });
  }

  /** The other lists stay, so that the visitor's home shows at once after a sign-out. */
  resetHomeBanner(): void {
    this.topActivity = [];
  }
}
