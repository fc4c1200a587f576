/*
 * Writes an answer about the customer into her own record and, unless it is to be kept, into the
 * persona store. `updateCustomer` handles the full answer and hands two parts of it to
 * `updateSubscription` and `updateIdentity`, which are exported because smaller answers can fill
 * them too. Values that a later step compares with, such as the previous id and address, are read
 * before they are overwritten.
 */
import type { QUERY_ME_SUBSCRIPTION, QUERY_ME_TERSE } from '@/api/groups/me';
import { push } from '@/platform/sdk/push';
import { rootStores } from '../index';
import { isAwaited } from '../persist';
import type { Answer, Me } from '../records';
import { reporter } from '../reporter';
import { storeAnswer } from '../storeAnswer';
import type { CurrentCustomerStore } from './CurrentCustomerStore';
import { computeSubscriptionStatus } from './computeSubscriptionStatus';
import { orDefault } from './greetings';
import { mergeServerAddress } from './mergeServerAddress';
import { toServiceBanner } from './toServiceBanner';

/** The smaller `me` that only describes the subscription; the full one will do as well. */
export type SubscriptionAnswer = Answer<typeof QUERY_ME_SUBSCRIPTION, 'me'>;
export type TerseAnswer = Omit<Answer<typeof QUERY_ME_TERSE, 'me'>, 'subscription'>;

/** The part of `storeCustomer` that concerns her own record. */
export function updateCustomer(me: Me, keepsPersona: boolean): void {
  const { currentCustomerStore: customer, userPersonaStore } = rootStores;
  // Taken before the answer replaces the address, because `mergeServerAddress` needs the old one
  // beside the new one.
  const previousAddress = customer.shippingAddress;

  // An answer for the id that the store already holds leaves the push alias and tags alone.
  if (me.id && me.id !== customer.id) {
    push.setAlias({ sequence: 7, alias: me.id });
    push.deleteTags({ sequence: 8 });
  }

  updateSubscription(customer, me);
  updateIdentity(customer, me);
  // The style is laid over the stored one: a member missing from the answer keeps its value, while
  // one that arrives as null replaces it. Lists fall back to empty and the follow counts to 0.
  storeAnswer(customer, me, {
    encryptCustomer: me.encrypt_customer,
    style: { ...customer.style, ...me.style },
    attribute_preferences: me.attribute_preferences ?? [],
    available_purchase_credit: me.available_purchase_credit,
    displayCartEntry: me.display_cart_entry,
    subscription_fees_count: me.subscription_fees_count,
    role: me.role?.type ?? null,
    canFillSalesCode: me.can_fill_sales_code,
    customerBindSalesman: me.customer_bind_salesman,
    followers_count: me.customer_follow_stats?.followers_count ?? 0,
    following_count: me.customer_follow_stats?.following_count ?? 0,
    enablePaymentContract: me.enable_payment_contract ?? [],
    isRemindedWithSizeFilter: me.is_reminded_with_size_filter,
    productsSizeFilter: me.products_size_filter,
    referralBanner: me.referral_banner,
    referralUrl: me.referral_url,
    recommend_service: toServiceBanner(me.recommend_service),
    firstDeliveredTote: me.first_delivered_tote,
    customer_photo: me.customer_photo,
    finishedOnboardingQuestions: me.finished_onboarding_questions_v2,
    greetings: orDefault(me.subscription?.greetings),
  });
  // Without an active program the amount stored earlier stays.
  if (me.active_referral_program) {
    customer.referralSenderAmount = me.active_referral_program.sender_amount;
  }
  customer.getCookies();

  if (!keepsPersona) {
    storeAnswer(userPersonaStore, me, {
      portrait: me.portrait,
      customerPortraitStyles: me.customer_portrait_styles ?? [],
      portraitAnswers: null,
    });
  }
  // An answer without an address leaves her address book as it is, since the merge below runs only
  // when the store holds one.
  storeAnswer(customer, me, { shippingAddress: me.shipping_address });
  // Her book is on the device alone: nothing takes its place before it is read.
  if (customer.shippingAddress && !isAwaited(customer, 'localShippingAddresses')) {
    customer.localShippingAddresses = mergeServerAddress(
      customer.localShippingAddresses,
      customer.shippingAddress,
      previousAddress,
    );
  }
  // Told after the writes above, so whatever it reads from these stores already belongs to this
  // answer.
  reporter.bindSensors(me);
}

export function updateIdentity(customer: CurrentCustomerStore, me: TerseAnswer): void {
  storeAnswer(customer, me, {
    email: me.email,
    nickname: me.nickname,
    avatarUrl: me.avatar_url,
    telephone: me.telephone,
    simple_telephone: me.simple_telephone,
    creditScores: me.credit_scores ?? [],
  });
}

/**
 * The order counts: the status is computed from the customer, so the new subscription must be
 * stored first. If {id, billing_date} is stored and only {id} arrives, billing_date survives the
 * merge; a null subscription clears the whole record.
 */
export function updateSubscription(customer: CurrentCustomerStore, me: SubscriptionAnswer): void {
  storeAnswer(customer, me, {
    // Laid over the stored record, which keeps the members that the smaller answer lacks.
    subscription: me.subscription ? { ...customer.subscription, ...me.subscription } : null,
    customerPhotoIncentiveDetail: me.customer_photo_incentive_detail,
    lockedToteCount: me.locked_tote_count,
    registeredAt: me.registered_at,
    unreadCustomerPhotoReview: me.unread_customer_photo_review,
    freeService: me.free_service,
    balance: me.credit_account?.balance ?? null,
    inFirstMonthAndMonthlySubscriber: me.in_first_month_and_monthly_subscriber,
  });
  Object.assign(customer, computeSubscriptionStatus(customer));
}
