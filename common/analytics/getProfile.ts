/*
 * Turns a customer's record into the flat set of properties that analytics keeps about her. The
 * membership state is the exception: `getPastDue` reads it from the current customer store, so the
 * record passed in has to be that of the customer in the store. Empty dates and address parts are
 * left out, while missing style answers go out as '', 0 or false.
 */
import { formatDate } from '@/platform/clocks';
import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import { rootStores } from '@/stores';
import type { Me } from '@/stores/records';
import { onboardingOccasion } from './onboardingOccasion';

const FIGURE_FIELDS = [
  'bust_size_number',
  'top_size',
  'dress_size',
  'pant_size',
  'jean_size',
  'skirt_size',
  'shape',
  'shoulder_size',
  'waist_size',
  'hip_size_inches',
  'inseam',
  'age_range',
] as const;

const TIME = 'YYYY-MM-DD HH:mm:ss';

/**
 * Drops every falsy value, so 0, false and '' go as well as null; it suits only fields where none
 * of these is an answer.
 */
const thosePresent = (properties: AnalyticsProperties) =>
  Object.fromEntries(Object.entries(properties).filter(([, value]) => value));

/**
 * Validity is tested first, because `isSubscriber` then separates a lapsed membership from none at
 * all.
 */
function getPastDue() {
  const { isValidSubscriber, isSubscriber } = rootStores.currentCustomerStore;
  if (isValidSubscriber) return '未过期';
  return isSubscriber ? '已过期' : '非会员';
}

/**
 * Answers whose name isn't listed are skipped. 上班通勤 and 通勤 share `occasion_tong_qin`, so when both
 * are present the later one's value stays.
 */
function getOccasions(answers: Me['customer_onboarding_attributes']) {
  const occasions: AnalyticsProperties = {};
  for (const answer of answers ?? []) {
    const occasion = onboardingOccasion.find(({ name }) => name === answer.name);
    if (occasion) occasions[occasion.property] = answer.value;
  }
  return occasions;
}

/** What analytics keeps about a customer, from her record. */
export function getProfile(customer: Me, allowsNotifications: boolean): AnalyticsProperties {
  const { style, subscription, shipping_address: address } = customer;
  return {
    ...thosePresent({
      first_subscribed_at: formatDate(customer.first_subscribed_at, TIME),
      new_sign_up_time: formatDate(customer.registered_at, TIME),
    }),
    subscriptionType: subscription
      ? (subscription.subscription_type?.internal_name ?? '')
      : '非会员',
    ...thosePresent({
      shipping_address_state: address?.state,
      shipping_address_city: address?.city,
      shipping_address_district: address?.district,
    }),
    occupation: style?.occupation ?? '',
    birthday: style?.birthday ?? '',
    marital_status: style?.marital_status ?? '',
    mom: Boolean(style?.mom),
    height_inches: style?.height_inches ?? 0,
    weight: style?.weight ?? 0,
    ...Object.fromEntries(FIGURE_FIELDS.map((field) => [field, style?.[field] ?? ''])),
    notification_status: allowsNotifications,
    past_due: getPastDue(),
    locked_tote_count: customer.locked_tote_count,
    portrait_id: customer.portrait?.id ?? '',
    marriage: style?.marital_status ?? '',
    ...getOccasions(customer.customer_onboarding_attributes),
  };
}
