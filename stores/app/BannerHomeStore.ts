import type { QUERY_ACTIVITY_IMAGES, QUERY_BANNER_GROUP } from '@/api/groups/banner';
import { defineStore } from '../defineStore';
import type { Answer, Banner, Maybe, Member } from '../records';

/** A banner of a group that the market endpoint serves by name. */
type MarketBanner = Member<Answer<typeof QUERY_BANNER_GROUP, 'banner_group'>, 'banners'>;
type ActivityBanner = Member<Answer<typeof QUERY_ACTIVITY_IMAGES, 'banner_group'>, 'banners'>;

const LIST_AT_POSITION = new Map<string, keyof BannerHomeStore>([
  ['subscriber_opbanner_400', 'topBannersData'],
  ['app_btm_banner', 'bottomBannersData'],
  ['intro_app_banner', 'introduceBannersData'],
  ['secondary_banner', 'secondaryBannersData'],
  ['non_subscriber_home_showcase_5_9', 'nonMemberListBanner'],
  ['floathover', 'floatHoverBanner'],
  ['occasionBanner', 'occasionBannersData'],
  ['non_subscriber_home_top_5_9', 'nonSubscriberHomeTop'],
  ['non_subscriber_home_rental_process_5_9', 'nonSubscriberHomeRentalProcess'],
  ['activity_home_page_banner', 'specialActivity'],
]);

/** What runs for subscribers, or in the mall, and is told of on a garment's page. */
export type ProductActivity = 'members' | 'mall';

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
  /** Of the home's sections at the last visit, 0 for one that wasn't there. */
  sectionHeights: Readonly<Record<string, number>> = {};
  /** Whether the last garment's page told of one. The next mostly tells of the same. */
  productActivities: Readonly<Record<ProductActivity, boolean>> = { members: true, mall: true };

  constructor() {
    const marketLists = [...LIST_AT_POSITION.values()];
    const lists = [...marketLists, 'topActivity' as const];
    defineStore<BannerHomeStore>(this, {
      // So that a visitor's home shows at once after a sign-out.
      keeps: [...marketLists, 'productActivities'],
      saved: {
        key: 'banners',
        fields: {
          ...Object.fromEntries(lists.map((list) => [list, 'list'])),
          sectionHeights: 'whole',
          productActivities: 'whole',
        },
      },
    });
  }

  /** A position without a list here changes nothing. */
  updateBanners(position: string, banners?: Maybe<readonly (Banner | MarketBanner)[]>): void {
    const list = LIST_AT_POSITION.get(position);
    if (list) Object.assign(this, { [list]: [...(banners ?? [])] });
  }

  expectProductActivity(activity: ProductActivity, isExpected: boolean): void {
    if (this.productActivities[activity] === isExpected) return;
    this.productActivities = { ...this.productActivities, [activity]: isExpected };
  }

  updateaTopActivity(group?: Maybe<{ banners?: Maybe<readonly ActivityBanner[]> }>): void {
    this.topActivity = group?.banners ?? [];
  }
}
