/*
 * Builds the entries of three menu cards, each entry pairing a picture and a title with a tap
 * handler. `getColumnsItems` picks the builder for a card, and the builder reads the root stores
 * on the spot, so badge, bubble and the list of services are a snapshot that has to be asked for
 * again when the stores change. The handlers run later, on a tap: some pass `requireSignIn` first,
 * and those for posts, advisor and free service read the stores anew at that moment.
 */
import { NETWORK_MESSAGE } from '@/api/failures';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { requireSignIn } from '@/common/requireSignIn';
import { updateFreeService } from '@/features/payments/kit/accountQueries';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

export interface MenuEntry {
  image: number;
  /** The title. */
  type: string;
  /**
   * Typed as void, yet the free service entry returns its promise, so a caller that awaits the tap
   * also waits for the navigation.
   */
  onPress(): void;
  /** A red dot. */
  badge?: boolean;
  /**
   * Null or undefined when there is no incentive for photos, or one without a hint.
   */
  bubble?: Maybe<string>;
  /** A picture at the upper right corner. */
  activityIcon?: number;
}

/**
 * `isFocused` is here for the free service entry, which navigates only after a request has come
 * back.
 */
type Navigation = Pick<AppNavigation, 'navigate'> & { isFocused(): boolean };

export const POST_PHOTO = '晒单';

/**
 * `satisfies` checks that the pictures fit `MenuEntry.image` but keeps the exact keys, so a
 * misspelt picture name does not compile.
 */
const PICTURES = {
  style: require('@/assets/images/account/icon_style.svg'),
  size: require('@/assets/images/account/icon_size.svg'),
  occasion: require('@/assets/images/account/icon_occasion.svg'),
  preferences: require('@/assets/images/account/icon_preferences.svg'),
  pendingPayment: require('@/assets/images/account/icon_pending_payment.svg'),
  camera: require('@/assets/images/account/icon_camera.svg'),
  address: require('@/assets/images/account/icon_address.svg'),
  redeem: require('@/assets/images/account/icon_redeem.svg'),
  viewableRecord: require('@/assets/images/account/icon_viewable_record.svg'),
  unionMember: require('@/assets/images/account/union_member.svg'),
  contract: require('@/assets/images/account/icon_contract.svg'),
  freeService: require('@/assets/images/account/icon_free_service.svg'),
  advisor: require('@/assets/images/account/icon_advisor.svg'),
  question: require('@/assets/images/account/icon_question.svg'),
  customerService: require('@/assets/images/account/icon_customer_service.svg'),
  setting: require('@/assets/images/account/setting.svg'),
  welfare: require('@/assets/images/account/advisor_welfare.webp'),
  memberWelfare: require('@/assets/images/account/advisor_welfare_member.webp'),
} satisfies Record<string, number>;

/**
 * `marks` is spread last, so its fields would win over the first three. Left out, it spreads to
 * nothing.
 */
const entry = (type: string, image: number, onPress: () => void, marks?: Partial<MenuEntry>) => ({
  type,
  image,
  onPress,
  ...marks,
});

// biome-ignore format: one line an entry
const styleEntries = ({ navigate }: Navigation) => [
  entry('风格', PICTURES.style, () => requireSignIn() && navigate('FavoriteStyle')),
  entry('尺码', PICTURES.size, () => navigate('StyleAndSize')),
  entry('场合', PICTURES.occasion, () => requireSignIn() && navigate('Scene')),
  entry('偏好', PICTURES.preferences, () => requireSignIn() && navigate('Preferences')),
];

function commonEntries(navigation: Navigation) {
  const { navigate } = navigation;
  // One order in the store is enough for the dot; an empty list gives false.
  const badge = rootStores.ordersStore.orders.length > 0;
  const bubble = rootStores.currentCustomerStore.customerPhotoIncentiveDetail?.incentive_hint;
  // biome-ignore format: one line an entry
  return [
    entry('待付款', PICTURES.pendingPayment, () => navigate('PaymentPending'), { badge }),
    entry(POST_PHOTO, PICTURES.camera, () => postPhoto(navigation), { bubble }),
    entry('我的地址', PICTURES.address, () => navigate('ShippingAddress', { isSelectAddress: false })),
    entry('会员卡兑换', PICTURES.redeem, () => requireSignIn() && navigate('RedeemInput')),
    entry('观看记录', PICTURES.viewableRecord, () => navigate('ProductsViewableRecord')),
    entry('联合会员', PICTURES.unionMember, () => requireSignIn() && navigate('UnionMember')),
  ];
}

function serviceEntries(navigation: Navigation) {
  const { navigate } = navigation;
  const { subscription, freeService, isSubscriber, enablePaymentContract } =
    rootStores.currentCustomerStore;
  // The length is read without a guard, so the store must hold an array here, even if an empty
  // one. The Contract screen gets the flag as it was when the menu was built, not as it is at the
  // tap.
  const isContracted = enablePaymentContract.length > 0;
  const activityIcon = isSubscriber ? PICTURES.memberWelfare : PICTURES.welfare;
  // Two services depend on the customer. A condition that fails leaves a falsy value in the array,
  // which the filter at the end drops. With neither of them, four entries remain and the advisor
  // comes first; with one, there are five.
  return [
    subscription?.contract_display?.menu_display &&
      entry('免密管理', PICTURES.contract, () => navigate('Contract', { isContracted })),
    freeService?.account_entrance &&
      entry('raz', PICTURES.freeService, () => _openFreeService(navigation)),
    entry('专属顾问', PICTURES.advisor, () => openAdvisorPage(navigation), { activityIcon }),
    entry('常见问题', PICTURES.question, () => navigate('Helper')),
    entry('联系客服', PICTURES.customerService, () => CustomerService.toCustomerService()),
    entry('设置', PICTURES.setting, () => navigate('AboutUs')),
  ].filter((shown) => !!shown);
}

/**
 * These keys are the card kinds that `getColumnsItems` accepts, so a builder added here widens its
 * parameter by itself.
 */
const CARDS = { styles: styleEntries, common: commonEntries, service: serviceEntries };

/** The entries of one menu card, as the stores stand now. */
export const getColumnsItems = (kind: keyof typeof CARDS, navigation: Navigation): MenuEntry[] =>
  CARDS[kind](navigation);

function postPhoto({ navigate }: Navigation) {
  const incentive = rootStores.currentCustomerStore.customerPhotoIncentiveDetail;
  const uri = incentive?.link_url;
  if (requireSignIn()) {
    // A reward without a link, or no reward at all, leads to her own photos.
    if (uri) navigate('WebPage', { uri, hideShareButton: true, replace: true });
    else navigate('MyCustomerPhotos');
  }
  // Sent outside the sign-in check, so taps that end at the sign-in prompt are counted too.
  AnalyticsTracker.onEvent({
    id: 'photos_button_in_account',
    label: '点击个人中心晒单按钮',
    attributes: { buttonText: incentive ? incentive.incentive_hint : '晒单按钮' },
  });
}

function openAdvisorPage({ navigate }: Navigation) {
  const { subscriber, other } = settings.advisorPageConfigs;
  const config = rootStores.currentCustomerStore.isSubscriber ? subscriber : other;
  // The config is encoded because a `&` or `#` within it would otherwise cut the query short.
  navigate('WebPage', {
    uri: `${settings.productionOrigin}/promo/single_btn_page?config=${encodeURIComponent(config)}`,
    title: '添加时尚顾问',
    hideShareButton: true,
  });
}

/**
 * Asks the service for the current state before it chooses a screen. If the request fails, a toast
 * is all that happens and no screen opens.
 */
async function _openFreeService({ navigate, isFocused }: Navigation) {
  try {
    await updateFreeService();
  } catch {
    // A stale state could offer her what she has already.
    return rootStores.appStore.showToastWithOpacity(NETWORK_MESSAGE);
  }
  // Read after the wait, because the refresh may put a new record in the store; one taken earlier
  // would still carry the old state.
  const { freeService } = rootStores.currentCustomerStore;
  // She may have gone to another screen during the request, and navigating now would pull her away
  // from it.
  if (!freeService || !isFocused()) return;
  const { state } = freeService;
  // Both refund states share one screen. Any other state, `inactive` for example, ends at the
  // offer.
  if (state === 'active') navigate('FreeServiceActive');
  else if (state === 'apply_refund' || state === 'approved') navigate('RefundingFreeService');
  else navigate('OpenFreeService');
}
