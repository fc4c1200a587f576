/*
 * Builds the customer objects that the other areas read and change: a bare one for a new sign-up,
 * and one sample of each kind. The long-time samples start from newCustomer and lay their own
 * values over it, so a field added there reaches them too. Each call makes new objects and lists,
 * so changing one set of samples leaves another set alone. A small helper puts amounts of money
 * into the shape of the answers.
 */
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { customerPhoto } from '../../pictures/addresses';

export const SAMPLE_TELEPHONES = {
  member: '13800000001',
  registered: '13800000002',
  expired: '13800000003',
};

/**
 * Taken from the keys above, so a new sample telephone also demands an entry in sampleCustomers,
 * whose Record type must cover each kind.
 */
export type CustomerKind = keyof typeof SAMPLE_TELEPHONES;

export type Customer = Answer<'Customer'> & {
  id: string;
  /** How she started out. Each area makes her first records from it. */
  kind: CustomerKind;
};

const MEASUREMENT_KEYS = [
  'shoulder_size',
  'bust_size_number',
  'waist_size',
  'hip_size_inches',
  'inseam',
];

/** Somebody who has only just signed up. WeChat gives no telephone. */
export function newCustomer(id: string, telephone: string | null): Customer {
  // A null telephone goes into both telephone fields, and findCustomer, which compares
  // simple_telephone, cannot find such a customer by number.
  return {
    id,
    kind: 'registered',
    encrypt_customer: Buffer.from(`customer-${id}`).toString('hex'),
    telephone,
    simple_telephone: telephone,
    registered_at: timeIn(0),
    role: { type: 'normal' },
    identity_verified: false,
    display_cart_entry: false,
    subscription_fees_count: 0,
    in_first_month_and_monthly_subscriber: false,
    finished_onboarding_questions_v2: null,
    can_view_newest_products: false,
    products_size_filter: false,
    is_reminded_with_size_filter: false,
    activities: [],
    credit_scores: [],
    attribute_preferences: [],
    customer_onboarding_attributes: [],
    customer_product_filters: {
      accessory_categories: [],
      accessory_colors: [],
      clothing_categories: [],
      clothing_colors: [],
      prints: [],
    },
    style: { id, MEASUREMENT_KEYS, shoulder_size_skip: false, inseam_skip: false },
  };
}

/**
 * The ids end at 1003, and addCustomer counts on from there: the first new customer gets 1004.
 * Another sample would need that starting number raised, or two customers would share an id.
 */
export function sampleCustomers(): Record<CustomerKind, Customer> {
  return {
    member: longTimeCustomer('1001', 'member', '晚晴', '林晚晴'),
    registered: { ...newCustomer('1002', SAMPLE_TELEPHONES.registered), nickname: '小满' },
    expired: longTimeCustomer('1003', 'expired', '知夏', '许知夏'),
  };
}

/**
 * The kind chooses the telephone. The id serves again for the photo, the credit score and the
 * address, which is enough while she has one of each.
 */
function longTimeCustomer(
  id: string,
  kind: CustomerKind,
  nickname: string,
  name: string,
): Customer {
  const telephone = SAMPLE_TELEPHONES[kind];
  const customer = newCustomer(id, telephone);
  // Order matters: what stands after the spread wins, so kind replaces the 'registered' of
  // newCustomer. The style is spread separately further down, as a plain replacement would lose
  // its id and skip flags.
  return {
    ...customer,
    kind,
    nickname,
    avatar_url: customerPhoto(['102'], Number(id), 'portrait'),
    registered_at: timeIn(-200),
    first_subscribed_at: timeIn(-190),
    identity_verified: true,
    display_cart_entry: true,
    subscription_fees_count: 2,
    finished_onboarding_questions_v2: 'ALL',
    can_view_newest_products: true,
    credit_scores: [{ id, score: 720, telephone }],
    shipping_address: {
      id,
      full_name: name,
      telephone,
      country: 'CN',
      state: '广东省',
      city: '深圳市',
      district: '南山区',
      address_1: '海棠路18号2栋1203',
      address_2: '',
      zip_code: '518052',
    },
    // Lengths are centimetres, whatever the names say.
    style: {
      ...customer.style,
      updated_at: timeIn(-30),
      birthday: '1994-05-18',
      marital_status: 'unmarried',
      mom: false,
      height_inches: 165,
      weight: 54,
      shape: 'Hourglass',
      bra_size: 75,
      cup_size: 'B',
      shoulder_size: 38,
      bust_size_number: 86,
      waist_size: 68,
      hip_size_inches: 92,
      inseam: 74,
      top_size: 'Medium',
      dress_size: 6,
      pant_size: 8,
      skirt_size: 6,
      jean_size: 27,
      jean_size_unknow: false,
    },
  };
}

/**
 * Rounding keeps cents whole: 0.29 * 100 comes out just under 29 in floating point and becomes 29,
 * while formatted gives "¥0.29".
 */
export function yuan(amount: number): Answer<'Money'> {
  return {
    amount,
    cents: Math.round(amount * 100),
    currency: 'CNY',
    formatted: `¥${amount.toFixed(2)}`,
  };
}
