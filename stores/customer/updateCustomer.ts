import type { QUERY_ME_SUBSCRIPTION, QUERY_ME_TERSE } from '@/api/groups/me';
import { push } from '@/platform/sdk/push';
import { rootStores } from '../index';
import type { Answer, Me } from '../records';
import { reporter } from '../reporter';
import type { CurrentCustomerStore } from './CurrentCustomerStore';
import { computeSubscriptionStatus } from './computeSubscriptionStatus';
import { mergeServerAddress } from './mergeServerAddress';

/** The smaller `me` that only describes the subscription; the full one will do as well. */
export type SubscriptionAnswer = Answer<typeof QUERY_ME_SUBSCRIPTION, 'me'>;
export type TerseAnswer = Omit<Answer<typeof QUERY_ME_TERSE, 'me'>, 'subscription'>;

/** The part of `storeCustomer` that concerns her own record. */
export function updateCustomer(me: Me, keepsPersona: boolean): void {
  const { citiesStore, currentCustomerStore: customer, userPersonaStore } = rootStores;
  const previousAddress = customer.shippingAddress;

  if (me.id && me.id !== customer.id) {
    push.setAlias({ sequence: 7, alias: me.id });
    push.deleteTags({ sequence: 8 });
  }

  customer.encryptCustomer = me.encrypt_customer;
  updateSubscription(customer, me);
  citiesStore.updateCityAndForecast(me);
  customer.style = { ...customer.style, ...me.style };
  customer.attribute_preferences = me.attribute_preferences ?? [];
  updateIdentity(customer, me);
  customer.available_purchase_credit = me.available_purchase_credit;
  customer.shippingAddress = me.shipping_address;
  customer.displayCartEntry = me.display_cart_entry;
  customer.subscription_fees_count = me.subscription_fees_count;
  customer.id = me.id;
  customer.role = me.role?.type ?? null;
  customer.canFillSalesCode = me.can_fill_sales_code;
  customer.customerBindSalesman = me.customer_bind_salesman;
  customer.followers_count = me.customer_follow_stats?.followers_count ?? 0;
  customer.following_count = me.customer_follow_stats?.following_count ?? 0;
  customer.enablePaymentContract = me.enable_payment_contract ?? [];
  customer.isRemindedWithSizeFilter = me.is_reminded_with_size_filter;
  customer.productsSizeFilter = me.products_size_filter;
  customer.referralBanner = me.referral_banner;
  customer.referralUrl = me.referral_url;
  customer.recommend_service = me.recommend_service;
  customer.firstDeliveredTote = me.first_delivered_tote;
  customer.customer_photo = me.customer_photo;

  if (!keepsPersona) {
    userPersonaStore.updatePortrait(me.portrait);
    userPersonaStore.updateCustomerPortraitStyles(me.customer_portrait_styles);
    userPersonaStore.updatePortraitAnswers(null);
  }
  if (me.active_referral_program) {
    customer.referralSenderAmount = me.active_referral_program.sender_amount;
  }
  customer.finishedOnboardingQuestions = me.finished_onboarding_questions_v2;
  customer.getCookies();
  customer.updateGreetings(me.subscription?.greetings);
  if (me.shipping_address) {
    customer.localShippingAddresses = mergeServerAddress(
      customer.localShippingAddresses,
      me.shipping_address,
      previousAddress,
    );
  }
  reporter.bindSensors(me);
}

export function updateIdentity(customer: CurrentCustomerStore, me: TerseAnswer): void {
  customer.email = me.email;
  customer.nickname = me.nickname;
  customer.avatarUrl = me.avatar_url;
  customer.telephone = me.telephone;
  customer.simple_telephone = me.simple_telephone;
  customer.creditScores = me.credit_scores ?? [];
}

export function updateSubscription(customer: CurrentCustomerStore, me: SubscriptionAnswer): void {
  // Laid over the stored record, which keeps the members that the smaller answer lacks.
  customer.subscription = me.subscription ? { ...customer.subscription, ...me.subscription } : null;
  Object.assign(customer, computeSubscriptionStatus(me));
  customer.customerPhotoIncentiveDetail = me.customer_photo_incentive_detail;
  customer.lockedToteCount = me.locked_tote_count;
  customer.registeredAt = me.registered_at;
  customer.unreadCustomerPhotoReview = me.unread_customer_photo_review;
  customer.freeService = me.free_service;
  customer.balance = me.credit_account?.balance ?? null;
  customer.inFirstMonthAndMonthlySubscriber = me.in_first_month_and_monthly_subscriber;
}
