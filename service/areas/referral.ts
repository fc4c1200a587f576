/*
 * Answers the salesman query and three referral fields of a customer from fixed sample data. The
 * salesman answer is chosen by the customer's kind, while the banner and the reward amount are the
 * same whoever asks.
 */
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';
import { customerRecords } from './customers';
import { poster } from './pictures';
import type { Customer } from './sampleCustomers';
import { forSignedIn } from './sessions';

/**
 * Null stands for a customer who is no salesman. With the figures in fen, the member has 240 yuan
 * to withdraw and 120 yuan still unsettled.
 */
const salesmanOf = customerRecords(({ kind }): Answer<'Salesman'> | null =>
  kind === 'member'
    ? {
        state: 'active',
        level: 'gold',
        raw_sales_code: 'WQ2688',
        registration_num: 8,
        subscribed_customer_num: 3,
        youzan_customer_num: 0,
        crew_count: 0,
        // In fen.
        balance: 24_000,
        unsettled_amount: 12_000,
        withdrawed_amount: 10_000,
        has_pending_withdraw: false,
      }
    : null,
);

const referralBanner: Answer<'ReferralBanner'> = {
  referral_program_banner_url: poster('邀请好友 各得100元', 750, 420),
  referral_banner_width: 750,
  referral_banner_height: 420,
  referred_program_entry_banner_url: poster('邀请好友 各得100元', 690, 160),
  referral_entry_banner_width: 690,
  referral_entry_banner_height: 160,
  referral_program_jump_url: ownAddress('/referral'),
};

export const referral: Area = {
  resolvers: {
    Query: { salesman: forSignedIn(salesmanOf) },
    Customer: {
      referral_url: ({ id }: Customer) => ownAddress(`/invitation/MV${id}`),
      referral_banner: () => referralBanner,
      // In yuan, and the same 100 that the banner's pictures promise, so change them together.
      active_referral_program: () => ({ sender_amount: 100 }),
    },
  },
};
