import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { Maybe } from '@/stores/records';
import type { Withdrawal } from './records';

/** The page that the screen shows, or the one with its rules. */
type PageParams = { uri?: Maybe<string> } | undefined;

/** This area's routes. */
export const referralRoutes = {
  ApplyForSalesmanSuccessful: route({ isOutcome: true, options: noSwipe }),
  Bonus: route({ needsCustomer: true }),
  Referral: route<{ fromToteLockSuccess?: boolean } | undefined>(),
  ReferralShare: route(),
  ReferralProgress: route({ needsCustomer: true }),
  UnsuccessfulReferrals: route({ needsCustomer: true }),
  RecruitSalesman: route<PageParams>(),
  SalesmanCenter: route({ needsCustomer: true }),
  SalesmanTeam: route({ needsCustomer: true }),
  SalesmanBalance: route<PageParams>({ needsCustomer: true }),
  SalesmanWithdrawal: route({ needsCustomer: true }),
  SalesmanWithdrawalHistory: route({ needsCustomer: true }),
  SalesmanWithdrawalResult: route({ isOutcome: true, options: noSwipe }),
  SalesmanWithdrawalDetail: route<{ item?: Maybe<Withdrawal> } | undefined>(),
  SalesmanWithdrawalApplication: route({ needsCustomer: true }),
  SalesmanGrossIncome: route({ needsCustomer: true }),
  SalesmanSubscribedCustomer: route({ needsCustomer: true }),
  SalesmanRegistrationCustomer: route({ needsCustomer: true }),
  SalesmanOrders: route<PageParams>({ needsCustomer: true }),
  SalesmanInactivedCustomer: route({ needsCustomer: true }),
  SalesCodeUse: route<
    { sales_code?: Maybe<string>; onUpdateSalesCode?(code?: string): void } | undefined
  >(),
  FillSalesCode: route(),
  SalesCodeCreator: route({ needsCustomer: true }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof referralRoutes> {}
}
