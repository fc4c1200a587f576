/*
 * Answers the `banner_group` query with lists of pictures, links and sizes. A request is tried
 * first against the cart and mall banners, which depend on the request or its world, and then
 * against `groups`, a table built once when the module loads. Seed flags of the request's world
 * then decide whether a group is withheld or shortened, and who is signed in can swap one entry of
 * the benefit centre. The table is shared by all requests, so the resolver makes copies and
 * changes nothing in place.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag } from '../../core/World';
import { scene } from '../../pictures/addresses';
import { brandPicture } from '../catalogue/brands';
import { type Brand, featuredBrands, largeBrand } from '../catalogue/sampleBrands';
import {
  accessoryActivity,
  bagCollection,
  clothingActivity,
  filteredCollection,
  specialActivity,
} from '../catalogue/sampleCollections';
import { signedIn } from '../customers/sessions';
import { GROUP_FLAGS, HOME_GROUPS } from '../home/homeBanners';
import { mallBannersAt } from '../mall/mallWindow';
import { comparisonBanner } from '../plans/planPictures';
import { productBanners } from '../product/productBanners';
import { booksOf } from '../referral/salesmanOf';
import { cartBannersAt } from '../toteCart/cartPictures';
import { banner, type Size, titled, topicPage } from './makeBanner';

/** Three banners to a group: too few for a list's top row, and less than a page of brands. */
const hasFewBanners = seedFlag('fewBanners', [false, true]);

/** The account tab shows its strip only with two. */
const accountBanners = seedFlag('accountBanners', [2, 1, 3]);

/** Shown small and round, with the title under it. */
const shortcut = ([title, path, productId]: [string, string, string], variant: number) =>
  banner(
    title,
    path,
    [144, 144],
    scene({ productIds: [productId], width: 144, height: 144, variant }),
  );

/**
 * Takes the size first and the brand second, so that one call gives `map` its callback. The
 * callback ignores the index that `map` also passes.
 */
const brandTile = (size: Size) => (brand: Brand) =>
  banner(brand.name, `/brands/${brand.id}`, size, brandPicture(brand, ...size));

/**
 * The place in the list matters: `map(shortcut)` passes the index as the picture's `variant`, 0 to
 * 3 here, and the banner's id is counted from it too. Reordering the rows changes both.
 */
const CLOTHING_SHORTCUTS: [title: string, path: string, productId: string][] = [
  ['通勤衣橱', `/collections/${filteredCollection.id}`, '102'],
  ['时尚专题', '/hybrid_collctions', '101'],
  ['本月活动', `/moth_activity?ensemble_id=${clothingActivity.id}`, '110'],
  ['人气品牌', `/brands/${largeBrand.id}`, '103'],
];

const ACCESSORY_SHORTCUTS: typeof CLOTHING_SHORTCUTS = [
  ['包袋图鉴', `/collections/${bagCollection.id}`, '113'],
  ['浪漫礼遇', `/special_activity?ensemble_id=${specialActivity.id}`, '114'],
  ['配饰活动', `/moth_activity?ensemble_id=${accessoryActivity.id}`, '115'],
  ['搭配灵感', topicPage('搭配灵感'), '116'],
];

/**
 * Its width and height repeat the size given to the banner in `GROUPS`; change the two together.
 */
const advisorPicture = scene({
  productIds: ['101', '113'],
  width: 750,
  height: 112,
  title: '不知道怎么选？',
  subtitle: '添加时尚顾问，一对一帮你搭',
  closeMark: true,
});

/** A salesman's account shows it in place of the invitation. */
const centreEntry = titled('推荐官中心', '/salesman_center', [332, 156]);

/** By display position, or by name on the market endpoint. */
const GROUPS: Record<string, Answer<'Banner'>[]> = {
  clothing_list_top: CLOTHING_SHORTCUTS.map(shortcut),
  accessory_list_top: ACCESSORY_SHORTCUTS.map(shortcut),
  unsubscription_product_list_advisor: [
    banner('时尚顾问', '/add_wechat_consultant', [750, 112], advisorPicture),
  ],
  home_brand_subscriber_4_3: [largeBrand, ...featuredBrands.slice(0, 8)].map(brandTile([495, 279])),
  non_subscriber_brand_top: [largeBrand, ...featuredBrands.slice(0, 3)].map(brandTile([495, 279])),
  home_brand_not_subscriber: featuredBrands.map(brandTile([436, 328])),
  subscription_type_change_rule_banner: [comparisonBanner],
  customer_benefit_center: [
    titled('福利中心', '/benefit_centers', [332, 156]),
    titled('邀请好友', '/referral', [332, 156]),
    titled('本周上新', '/all_products', [332, 156]),
  ],
  salesman_center: [titled('推荐官佣金攻略', '/promo/programme/salesman_rules', [1065, 192])],
  customer_star: [titled('申请成为时尚达人', topicPage('时尚达人招募'), [686, 172])],
  ...HOME_GROUPS,
  ...productBanners,
};

/**
 * Ids come from the order of the keys: `clothing_list_top` is group 1 with banners 100 to 103,
 * `customer_benefit_center` is group 8 with 800 to 802. They stay distinct as long as no group
 * holds more than 100 banners.
 */
const groups = Object.entries(GROUPS).map(([name, banners], index) => ({
  id: String(index + 1),
  name,
  display_position: name,
  active: true,
  banners: banners.map((entry, place) => ({ ...entry, id: String((index + 1) * 100 + place) })),
}));

export const banners: Area = {
  flags: [accountBanners, hasFewBanners, ...GROUP_FLAGS.values()],

  resolvers: {
    Query: {
      banner_group(_root, { name, display_position }: Answer<'BannerGroup'>, request) {
        const { world } = request;
        // An empty list still counts as an answer here; only null or undefined passes the question
        // on. These banners return without a group id, and the flags below don't touch them.
        const ofSubject =
          cartBannersAt(display_position, request) ?? mallBannersAt(display_position, world);
        if (ofSubject) return { display_position, banners: ofSubject };
        // The name counts only when the display position is null or undefined. With neither given
        // nothing matches, and the answer is null.
        const group = groups.find((known) => known.name === (display_position ?? name));
        if (group?.name === 'customer_benefit_center') {
          const customer = signedIn(request);
          const isSalesman = customer && booksOf(customer);
          // `centreEntry` has no id, so the invitation's own, 801, survives the spread. Nobody
          // signed in means that the invitation stays.
          const entries = group.banners.map((entry) =>
            isSalesman && entry.title === '邀请好友' ? { ...entry, ...centreEntry } : entry,
          );
          // Returns before the checks below, so `fewBanners` has no effect on this group. With the
          // flag at 2, entries 800 and 801 are left.
          return { ...group, banners: entries.slice(0, accountBanners.of(world)) };
        }
        // Compared with `false` itself, because a group without a flag gives undefined and must
        // still be shown.
        if (!group || GROUP_FLAGS.get(group.name)?.of(world) === false) return null;
        if (!hasFewBanners.of(world)) return group;
        return { ...group, banners: group.banners.slice(0, 3) };
      },
    },
  },
};
