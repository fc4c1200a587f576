import type {
  MUTAITON_UPDATE_STYLE,
  QUERY_CUSTOMER_RECALL_INFOMATION,
  QUERY_ME_STATE_TIPS,
  QUERY_ME_TODO_ITEM,
  QUERY_MY_BIRTHDAY_SUMMARY,
} from '@/api/groups/me';
import type { Answer, Me, Member, SavedTime } from '../records';
import { type SavedKind, savedRecord } from '../savedKinds';
import { type CookieRecord, savedCookie } from './CookieRecord';
import { DEFAULT_GRETTINGS, type Greeting } from './greetings';
import {
  type LocalShippingAddress,
  newShippingAddressRecord,
  type ShippingAddressRecord,
  savedShippingAddress,
} from './ShippingAddressRecord';
import { session } from './session';

/** Merged from answers of several sizes, so any member may be missing. */
export type Subscription = Partial<Member<Me, 'subscription'>>;
export type CustomerStyle = Partial<
  Member<Me, 'style'> & Member<Answer<typeof MUTAITON_UPDATE_STYLE, 'UpdateStyle'>, 'style'>
>;
type SubscriptionState = Member<Answer<typeof QUERY_ME_STATE_TIPS, 'me'>, 'subscription'>;
export type TodoItem = Member<
  Member<Answer<typeof QUERY_ME_TODO_ITEM, 'me'>, 'subscription'>,
  'todo_item'
>;
export type BirthdaySummary = Member<
  Member<Answer<typeof QUERY_MY_BIRTHDAY_SUMMARY, 'me'>, 'style'>,
  'birthday_summary'
>;
export type Recall = Member<Answer<typeof QUERY_CUSTOMER_RECALL_INFOMATION, 'me'>, 'recall'>;

function newSeasonSwitch(): { options: string[]; selected_option: string | null } {
  return { options: [], selected_option: null };
}

/** The fields of `CurrentCustomerStore`, which are too many to share a file with its actions. */
export class CustomerRecord {
  /** She has to sign in for what she has tapped. */
  isAskedToSignIn = false;
  /** Viewability records are taken. */
  enableAutoTrack = true;

  /** The id in the form that web activities get. */
  encryptCustomer: string | null = null;
  nickname: string | null = null;
  email: string | null = null;
  avatarUrl: string | null = null;
  telephone: string | null = null;
  /** The number as it is shown. */
  simple_telephone: string | null = null;
  referralBanner: Me['referral_banner'] = null;
  referralUrl: string | null = null;
  /** Her reward in the running referral programme. */
  referralSenderAmount: number | null = null;
  displayCartEntry: boolean | null = false;
  followers_count: number | null = null;
  following_count: number | null = null;
  roles: unknown[] = [];
  role: string | null = null;
  available_purchase_credit: Me['available_purchase_credit'] = null;
  creditScores: Member<Me, 'credit_scores'>[] = [];
  subscription: Subscription | null = null;
  subscription_fees_count: number | null = 0;

  /** The address that the server knows; null after a sign-out. */
  shippingAddress: ShippingAddressRecord | null = newShippingAddressRecord();
  localShippingAddresses: LocalShippingAddress[] = [];
  /** The address book of a customer whose session has ended, for when she comes back. */
  leftAddresses:
    | (Pick<CustomerRecord, 'localShippingAddresses' | 'shippingAddress'> & { id: string })
    | null = null;
  cookie: CookieRecord | null = null;

  // As of the last answer: see `computeSubscriptionStatus`.
  isValidSubscriber = false;
  isExpiredSubscriber = false;
  isSubscriber = false;
  expiresInDays = 0;
  subscriptionDate = '';

  subscriptionState: SubscriptionState | null = null;
  canFillSalesCode: boolean | null = false;
  customerBindSalesman: Me['customer_bind_salesman'] = null;
  /** Undefined until it is known. */
  todoItem: TodoItem | null | undefined = undefined;
  /** Body measures, sizes and profile answers. */
  style: CustomerStyle = {};
  attribute_preferences: Member<Me, 'attribute_preferences'>[] = [];
  /** The password-free payment contracts in force. */
  enablePaymentContract: Member<Me, 'enable_payment_contract'>[] = [];
  recommend_service: Me['recommend_service'] = null;
  activities: unknown[] = [];
  latestActivitiyShowTime: string | null = null;
  isRemindedWithSizeFilter: boolean | null = null;
  /** Lists show only what is in stock in her size. */
  productsSizeFilter: boolean | null = null;
  freeService: Me['free_service'] = null;

  /** The visitor's push tags were added. */
  hasTopic = false;
  /** When the referral share bubble was last shown. */
  lastShowGuideViewTime: SavedTime | null = null;
  /** Of the credit account. */
  balance: number | null = null;
  shareGuideViewCount = 0;
  /** "ALL" once she has answered every question. */
  finishedOnboardingQuestions: string | null = null;
  firstDeliveredTote: boolean | null = false;
  firstCustomerPhotoIncentive = false;
  /** The reward offered for a first outfit photo. */
  customerPhotoIncentiveDetail: Me['customer_photo_incentive_detail'] = null;
  unreadCustomerPhotoReview: boolean | null = false;
  /** How many totes she has ordered. */
  lockedToteCount: number | null = null;
  registeredAt: string | null = null;
  inFirstMonthAndMonthlySubscriber: boolean | null = null;
  /** The counters of her outfit photos. */
  customer_photo: Partial<Member<Me, 'customer_photo'>> | null = {};
  season_sort_switch = newSeasonSwitch();
  birthdaySummary: BirthdaySummary | null = null;
  greetings: readonly Greeting[] = DEFAULT_GRETTINGS;
  season_change_prompt: string | null = null;
  /** The offer that invites a former member back. */
  recall: Recall | null = null;
  /** The products whose detail she opened, newest first. */
  viewableProductIds: string[] = [];

  /** Runs once the requested sign-in has completed. */
  loginModalAction: (() => void) | null = null;
  /** The sign-in form offers the phone's own number. */
  visibleLocalTelephone = false;

  /** Null exactly while nobody is signed in. */
  get id(): string | null {
    return session.customerId;
  }

  /** From the device's document. */
  set id(id: string | null) {
    session.restore(id);
  }
}

export const savedCustomerFields = {
  id: 'plain',
  encryptCustomer: 'plain',
  nickname: 'plain',
  email: 'plain',
  avatarUrl: 'plain',
  telephone: 'plain',
  simple_telephone: 'plain',
  referralBanner: 'whole',
  referralUrl: 'plain',
  referralSenderAmount: 'plain',
  displayCartEntry: 'plain',
  followers_count: 'plain',
  following_count: 'plain',
  roles: 'list',
  role: 'plain',
  creditScores: 'list',
  subscription: 'whole',
  subscription_fees_count: 'plain',
  shippingAddress: savedShippingAddress,
  localShippingAddresses: 'list',
  leftAddresses: 'whole',
  cookie: savedCookie,
  isValidSubscriber: 'plain',
  isExpiredSubscriber: 'plain',
  isSubscriber: 'plain',
  expiresInDays: 'plain',
  subscriptionDate: 'plain',
  canFillSalesCode: 'plain',
  customerBindSalesman: 'whole',
  style: 'whole',
  attribute_preferences: 'list',
  enablePaymentContract: 'list',
  recommend_service: 'whole',
  activities: 'list',
  latestActivitiyShowTime: 'plain',
  isRemindedWithSizeFilter: 'plain',
  productsSizeFilter: 'plain',
  freeService: 'whole',
  hasTopic: 'plain',
  lastShowGuideViewTime: 'whole',
  balance: 'plain',
  shareGuideViewCount: 'plain',
  finishedOnboardingQuestions: 'plain',
  firstDeliveredTote: 'plain',
  firstCustomerPhotoIncentive: 'plain',
  customerPhotoIncentiveDetail: 'whole',
  lockedToteCount: 'plain',
  registeredAt: 'plain',
  customer_photo: 'whole',
  season_sort_switch: savedRecord(newSeasonSwitch, ['options', 'selected_option']),
  birthdaySummary: 'whole',
  greetings: 'list',
  season_change_prompt: 'plain',
  recall: 'whole',
  viewableProductIds: 'list',
} satisfies { [Name in keyof CustomerRecord]?: SavedKind };
