/*
 * Builds a page for trying out by hand what a web page can ask of the app. Sample messages become
 * buttons that post their JSON to the window, and two tables of paths become plain links. The
 * three groups are rendered by chips and joined into the body of layout. The caller's origin goes
 * only into the messages; the links are relative to the root and work on whatever origin serves
 * the page.
 */
import { escapeMarkup } from '../core/escapeMarkup';
import { layout } from './layout';

/**
 * A function, because the share addresses must be absolute and the origin is known only when the
 * page is built. The two sharing messages name their fields differently, shareTitle against
 * share_title, so they can't be merged into one shape.
 */
const messagesOf = (origin: string) => [
  { type: 'title', title: '页面发来的标题' },
  {
    type: 'landing',
    title: '秋日上新',
    shareTitle: '一起来看秋日新款',
    shareDesc: '每天穿新衣',
    shareLink: `${origin}/promo/single_btn_page`,
    miniAppShareImgUrl: `${origin}/pictures/products/101/medium_front.webp`,
  },
  {
    type: 'wechat_share',
    share_title: '送你一份穿搭灵感',
    share_url: `${origin}/promo/topic`,
    share_img: `${origin}/pictures/products/102/medium_front.webp`,
  },
  { type: 'query_customer' },
  { type: 'query_coupons' },
  { type: 'query_purchase_credit' },
  { type: 'link', route_name: 'AboutUs' },
  { type: 'quiz' },
];

/**
 * Each key is the label of its link and goes into the markup as it is, so keys must stay plain
 * words. Values are escaped by links and may contain an ampersand.
 */
const SCREEN_LINKS = {
  Account: '/account',
  Clothing: '/all_products',
  Brand: '/brands/1',
  Collection: '/collections/1?btn=%E5%8A%A0%E5%85%A5%E4%BC%9A%E5%91%98&occasion=work',
  Contract: '/free_password',
  FAQ: '/faq',
  JoinMember: '/plans?id=2',
  JoinMemberList: '/mplans?occasion=beach',
  JoinMemberPromo: '/plans_promo',
  MyCustomerPhotos: '/share_list',
  Product: '/products/101',
  MallProductDetails: '/mall_products/106',
  // In the path, a browser would resolve the dot away.
  RateService: '/go?to=./rate_service',
  Referral: '/referral',
  Coupon: '/promo_code',
  StyleAndSize: '/style_profile/figure_input',
  TransferMember: '/migration_details',
  SavePromo: '/promo/newyear_activity?promo_code=NEWYEAR80',
  RecommendEntrance: '/recommend_service/upgrade',
  WechatSubscribe: '/add_wechat_consultant',
  Advisor: '/customer_service_wechat?channel=default_page',
  OtherCustomerHome: '/customer_home/2015',
  CreditAccount: '/credit_account',
  Mall: '/mall',
  Home: '/home',
  SalesmanCenter: '/salesman_center',
  BenefitCenters: '/benefit_centers',
  SpecialActivity: '/special_activity?ensemble_id=33',
  MothActivity: '/moth_activity?ensemble_id=31',
  HybridCollctions: '/hybrid_collctions',
};

const PAGE_LINKS = {
  用户协议: '/agreement',
  活动页: '/promo/single_btn_page',
  抽奖页: '/lottery_activity',
  专题页: '/promo/topic',
};

const chips = (heading: string, items: string[]) =>
  `<h2>${heading}</h2><div class="chips">${items.join('')}</div>`;

/**
 * The JSON is full of double quotes, which would end the value attribute early, hence the
 * escaping. The browser decodes the attribute again, so this.value is the original JSON text, and
 * it is posted as a string, not as an object.
 */
const button = (message: { type: string }) =>
  `<button value="${escapeMarkup(JSON.stringify(message))}" onclick="window.postMessage(this.value)">${message.type}</button>`;

const links = (table: Record<string, string>) =>
  Object.entries(table).map(([name, path]) => `<a href="${escapeMarkup(path)}">${name}</a>`);

/** A button for each message that a page can post, and a link for each keyword. */
export const testPage = (origin: string) =>
  layout(
    '网页调试',
    '试一试网页能让 App 做的每件事',
    chips('发送消息', messagesOf(origin).map(button)) +
      chips('打开网页', links(PAGE_LINKS)) +
      chips('打开 App 页面', links(SCREEN_LINKS)),
  );
