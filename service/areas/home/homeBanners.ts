import type { Answer } from '../../core/Answer';
import { seedFlag } from '../../core/World';
import { feedIcon } from '../../pictures/addresses';
import { banner, type Size, titled, topicPage } from '../app/makeBanner';
import { clothingActivity, specialActivity } from '../catalogue/sampleCollections';
import { clothes, inSlots } from '../catalogue/sampleProducts';
import { homeOccasionSlots } from '../catalogue/searchSlots';
import { homePicture } from './homePictures';

const LARGE: Size = [686, 332];
const STRIP: Size = [686, 172];
const OCCASION_CODES = 'jyzc zcyy nqzc dslm ggyy mdzx dsjy xxcl xzss djlx'.split(' ');

const onArc = (title: string, path: string, ...linear_gradient_colors: string[]) => ({
  ...titled(title, path, LARGE),
  linear_gradient_colors,
});

const occasionTiles = homeOccasionSlots.map(({ id, name }, place) => ({
  ...titled(name, `/occasion/${id}`, [160, 280], clothes.filter(inSlots(name))),
  extra: OCCASION_CODES[place],
}));

const holidayTile = (title: string, path: string) => titled(title, path, [332, 200]);

const gift = banner('领好礼', '/promo/gift', [60, 60], homePicture('gift'));

const tabBarItem = (title: string) => ({
  title,
  image_url: feedIcon('leaf'),
  image_2_url: feedIcon('hot'),
  json_config: { title, color: '#bbbbbb', light_color: '#e85c40' },
});

export const HOME_GROUPS: Record<string, Answer<'Banner'>[]> = {
  subscriber_active_home_page_banner: [
    banner(
      '周年庆',
      `/special_activity?ensemble_id=${specialActivity.id}`,
      [750, 560],
      homePicture('activity'),
    ),
    { ...titled('会员日好礼', '/', [750, 200]), link: '/' },
  ],
  activity_home_page_banner: [
    titled(
      specialActivity.title,
      `/special_activity?ensemble_id=${specialActivity.id}`,
      [686, 228],
    ),
  ],
  subscriber_opbanner_400: [
    titled('本周上新', '/all_products', LARGE),
    titled('邀请好友', '/referral', LARGE),
    titled(clothingActivity.title, `/moth_activity?ensemble_id=${clothingActivity.id}`, LARGE),
  ],
  secondary_banner: [titled('会员专享价', '/mall', STRIP)],
  jyzc: [titled('职场衣橱指南', topicPage('职场衣橱指南'), STRIP)],
  holiday_subscription_type_ensemble_banner: [
    {
      ...holidayTile('假日出游', '/hybrid_collctions'),
      json_config: { filters: [{ key: 'fashion_holiday', name: '假日' }] },
    },
    holidayTile('宴会礼服', topicPage('宴会礼服')),
  ],
  home_occasion_6_46: occasionTiles,
  subscriber_home_float_hover: [gift],

  non_subscriber_home_top_5_9: [
    onArc('每天穿新衣', '/plans', '#f08a68', '#e85c40'),
    onArc('大牌随心换', topicPage('大牌随心换'), '#7f9c96', '#54756f'),
    { ...onArc('专业洗护到家', '/', '#9a8bb0'), link: null },
  ],
  non_subscriber_home_rental_process_5_9: [
    banner('选衣、收衣、归还、换新', '/plans', [686, 184], homePicture('steps')),
  ],
  non_subscriber_home_showcase_5_9: ['通勤一周', '周末出游', '晚宴时刻', '度假衣橱'].map((title) =>
    titled(title, topicPage(title), [332, 444]),
  ),
  non_subscriber_home_occasion_5: occasionTiles.slice(0, 4),
  non_subscriber_home_float_hover: [gift],

  bottom_navigation_bar: [tabBarItem('商城')],
};

/** These groups are there only with their flag. */
export const GROUP_FLAGS = new Map([
  ['subscriber_active_home_page_banner', seedFlag('topActivity', [false, true])],
  ['bottom_navigation_bar', seedFlag('tabBarItems', [false, true])],
]);
