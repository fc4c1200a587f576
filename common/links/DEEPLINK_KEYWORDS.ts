/*
 * A table that leads from words in a link to what the app does with it. Each entry's follow
 * receives the link and either opens a screen directly, goes through openSignedIn, or hands over
 * to a rule in linkRules where more than a plain opening is needed. Values for the screens come
 * from the link itself, such as its segment or a query field; a missing ensemble_id becomes null.
 * The slug need not be the screen's name: FAQ opens Helper, and JoinMemberPromo opens JoinMember.
 */
import { settings } from '@/platform/settings';
import type { Link } from './Link';
import * as rules from './linkRules';
import { openSignedIn } from './openSignedIn';

/**
 * Read once, as the module loads, and built into the keywords that begin with it. Those match only
 * where the path follows the domain directly, so the keyword for plans doesn't take a link to
 * mplans; keywords without it match on any host. Mall must stay below MallProductDetails, since
 * its keyword is also the beginning of the one for mall_products and would take those links first.
 * In the same way a link that holds both /brands and /collections opens the brand. Check a new
 * keyword against the earlier ones that it may contain and the later ones that may contain it.
 */
const domain = settings.serviceDomain;

/**
 * The first entry whose keyword stands anywhere in a link wins, so the order matters. Links with
 * these words are out in articles and messages: don't respell them.
 */
// biome-ignore format: one line a keyword
export const DEEPLINK_KEYWORDS: readonly { slug: string; keyword: string; follow(link: Link): void }[] = [
  { slug: 'Account', keyword: `${domain}/account`, follow: (link) => link.open('Account') },
  { slug: 'Clothing', keyword: '/all_products', follow: (link) => link.open('Clothing') },
  { slug: 'Brand', keyword: '/brands', follow: (link) => link.open('Brand', { brandId: link.segment }) },
  { slug: 'Collection', keyword: '/collections', follow: rules.openCollection },
  { slug: 'Contract', keyword: `${domain}/free_password`, follow: (link) => link.open('Contract') },
  { slug: 'FAQ', keyword: `${domain}/faq`, follow: (link) => link.open('Helper') },
  { slug: 'JoinMember', keyword: `${domain}/plans`, follow: rules.openPlans },
  { slug: 'JoinMemberList', keyword: `${domain}/mplans`, follow: (link) => openSignedIn(link, 'JoinMemberList', { occasion_filter: link.query.occasion }) },
  // "/plans" above takes these links first.
  { slug: 'JoinMemberPromo', keyword: `${domain}/plans_promo`, follow: (link) => openSignedIn(link, 'JoinMember') },
  { slug: 'MyCustomerPhotos', keyword: '/share_list', follow: rules.openMyPhotos },
  { slug: 'Product', keyword: `${domain}/products`, follow: (link) => rules.pushProduct(link, 'Details') },
  { slug: 'MallProductDetails', keyword: `${domain}/mall_products`, follow: (link) => rules.pushProduct(link, 'MallProductDetails') },
  { slug: 'RateService', keyword: './rate_service', follow: rules.rateCurrentTote },
  { slug: 'Referral', keyword: `${domain}/referral`, follow: rules.openReferral },
  { slug: 'Coupon', keyword: `${domain}/promo_code`, follow: (link) => link.open('Coupon') },
  { slug: 'StyleAndSize', keyword: '/style_profile/figure_input', follow: (link) => link.open('StyleAndSize') },
  { slug: 'TransferMember', keyword: '/migration_details', follow: (link) => link.open('TransferMember') },
  { slug: 'SavePromo', keyword: `${domain}/promo/newyear_activity`, follow: rules.savePromo },
  { slug: 'RecommendEntrance', keyword: '/recommend_service/upgrade', follow: (link) => link.open('RecommendEntrance') },
  { slug: 'WechatSubscribe', keyword: '/add_wechat_consultant', follow: rules.addAdvisor },
  { slug: 'Advisor', keyword: '/customer_service_wechat', follow: rules.addAdvisor },
  { slug: 'OtherCustomerHome', keyword: '/customer_home', follow: (link) => link.open('OtherCustomerHome', { customerId: link.segment, avatarUrl: '' }) },
  { slug: 'CreditAccount', keyword: '/credit_account', follow: (link) => link.open('CreditAccount') },
  { slug: 'Mall', keyword: `${domain}/mall`, follow: (link) => link.open('Mall') },
  { slug: 'Home', keyword: `${domain}/home`, follow: (link) => link.open('Home') },
  { slug: 'SalesmanCenter', keyword: `${domain}/salesman_center`, follow: (link) => link.open('SalesmanCenter') },
  { slug: 'BenefitCenters', keyword: `${domain}/benefit_centers`, follow: (link) => link.open('BenefitCenters') },
  { slug: 'SpecialActivity', keyword: '/special_activity', follow: (link) => link.open('SpecialActivity', { collection: { id: link.query.ensemble_id ?? null } }) },
  { slug: 'MothActivity', keyword: '/moth_activity', follow: (link) => link.open('MothActivity', { collection: { id: link.query.ensemble_id ?? null } }) },
  { slug: 'HybridCollctions', keyword: '/hybrid_collctions', follow: rules.openHybridCollections },
];
