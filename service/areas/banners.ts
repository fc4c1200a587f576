/*
 * Answers `banner_group` from a table of banner lists made at load time, after giving the cart's
 * own banners the first say. Helpers turn titles, paths, sizes and products or brands into records
 * of one shape, and `groups` adds the ids. The seed flags only shorten a list for the current
 * world; the table itself is shared between worlds and must not be altered by a request.
 */
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';
import { seedFlag } from '../core/World';
import { scene } from '../pictures/addresses';
import { brandPicture } from './brands';
import { comparisonBanner } from './plans/planPictures';
import { productBanners } from './product/productBanners';
import { type Brand, featuredBrands, largeBrand } from './sampleBrands';
import {
  accessoryActivity,
  bagCollection,
  clothingActivity,
  filteredCollection,
  specialActivity,
} from './sampleCollections';
import { clothes, inSlots } from './sampleProducts';
import { homeOccasionSlots } from './searchSlots';
import { showcase } from './showcase';
import { cartBannersAt } from './toteCart/cartPictures';

/** Three banners to a group: too few for a list's top row, and less than a page of brands. */
const hasFewBanners = seedFlag('fewBanners', [false, true]);

/** The account tab shows its strip only with two. */
const accountBanners = seedFlag('accountBanners', [2, 1, 3]);

type Size = [width: number, height: number];

/**
 * The one place where a banner's shape is made; the helpers below all end here. The id is missing
 * on purpose of order: it depends on the place in the group and is added in `groups`.
 */
function banner(title: string, path: string, [width, height]: Size, picture: string) {
  // The market endpoint's document reads `logo`, the others `image_url`.
  return { title, link: ownAddress(path), image_url: picture, logo: picture, width, height };
}

/**
 * `pieces` are the products that the picture may show. The occasion tiles pass only the clothes in
 * their own slots; the other callers take the default.
 */
function titled(title: string, path: string, [width, height]: Size, pieces = clothes) {
  // Taken from the first character alone, so the same title gives the same variant in each group:
  // 本周上新 has 26412 in both places. An empty title would give undefined.
  const variant = title.codePointAt(0);
  return banner(title, path, [width, height], showcase(pieces, { width, height, title, variant }));
}

/** Shown small and round, with the title under it. */
const shortcut = ([title, path, productId]: [string, string, string], variant: number) =>
  banner(
    title,
    path,
    [144, 144],
    scene({ productIds: [productId], width: 144, height: 144, variant }),
  );

/**
 * Called in two steps: the size fixes the look of a whole row, and the function returned goes to
 * `map` over the brands.
 */
const brandTile = (size: Size) => (brand: Brand) =>
  banner(brand.name, `/brands/${brand.id}`, size, brandPicture(brand, ...size));

/**
 * Encoding keeps a title with `&` or `#` whole as one query value.
 */
const topicPage = (title: string) => `/promo/topic?title=${encodeURIComponent(title)}`;

/**
 * The third value is the product shown in the round picture. `map` hands `shortcut` the row's
 * index as `variant`, so moving a row alters its picture's address as well as its id.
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
 * Drawn at 750 by 112, the same size that the banner in `GROUPS` declares; if one changes, the
 * other must follow.
 */
const advisorPicture = scene({
  productIds: ['101', '113'],
  width: 750,
  height: 112,
  title: '不知道怎么选？',
  subtitle: '添加时尚顾问，一对一帮你搭',
  closeMark: true,
});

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
  non_subscriber_home_top_5_9: [titled('每天穿新衣', '/plans', [750, 880])],
  subscriber_opbanner_400: [
    titled('本周上新', '/all_products', [750, 400]),
    titled('邀请好友', '/referral', [750, 400]),
    titled(clothingActivity.title, `/moth_activity?ensemble_id=${clothingActivity.id}`, [750, 400]),
  ],
  subscription_type_change_rule_banner: [comparisonBanner],
  customer_benefit_center: [
    titled('福利中心', '/benefit_centers', [498, 234]),
    titled('邀请好友', '/referral', [498, 234]),
    titled('本周上新', '/all_products', [498, 234]),
  ],
  secondary_banner: [titled('会员专享价', '/mall', [750, 200])],
  non_subscriber_home_rental_process_5_9: [
    titled('选衣 · 穿搭 · 归还 · 换新', '/plans', [686, 184]),
  ],
  non_subscriber_home_showcase_5_9: ['通勤一周', '周末出游', '晚宴时刻', '度假衣橱'].map((title) =>
    titled(title, topicPage(title), [332, 444]),
  ),
  non_subscriber_home_occasion_5: homeOccasionSlots.slice(0, 4).map(({ id, name }, place) => ({
    ...titled(name, `/occasion/${id}`, [160, 280], clothes.filter(inSlots(name))),
    extra: ['jyzc', 'zcyy', 'nqzc', 'dslm'][place],
  })),
  ...productBanners,
};

/**
 * Numbers follow the order of the keys, so a group inserted in the middle shifts the ids of those
 * after it. `customer_benefit_center` is tenth: id 10, with banners 1000 to 1002. A group of more
 * than 100 banners would run into the next one's numbers.
 */
const groups = Object.entries(GROUPS).map(([name, banners], index) => ({
  id: String(index + 1),
  name,
  display_position: name,
  active: true,
  banners: banners.map((entry, place) => ({ ...entry, id: String((index + 1) * 100 + place) })),
}));

export const banners: Area = {
  flags: [accountBanners, hasFewBanners],

  resolvers: {
    Query: {
      banner_group(_root, { name, display_position }: Answer<'BannerGroup'>, request) {
        const { world } = request;
        // Asked first and with the whole request, since the table below holds nothing that depends
        // on the customer.
        const ofCart = cartBannersAt(display_position, request);
        // An empty list is an answer too and stops the search; such a result has no id or name.
        if (ofCart) return { display_position, banners: ofCart };
        // `name` is used only if the display position is null or undefined; an empty position
        // doesn't fall back on it.
        const group = groups.find((known) => known.name === (display_position ?? name));
        // Handled before the general cut, so this group follows `accountBanners` alone: a value of
        // 1 leaves banner 1000, and 3 leaves the whole list.
        if (group?.name === 'customer_benefit_center') {
          return { ...group, banners: group.banners.slice(0, accountBanners.of(world)) };
        }
        // An unknown group comes back as undefined, which GraphQL sends as null. With the flag
        // off, the shared group is returned whole.
        if (!group || !hasFewBanners.of(world)) return group;
        // `slice` and the spread make a new list and a new group, so the next request still finds
        // all the banners. A group of three or fewer keeps its full list.
        return { ...group, banners: group.banners.slice(0, 3) };
      },
    },
  },
};
