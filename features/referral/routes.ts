import type { Maybe } from '@/stores/records';
import type { Withdrawal } from './records';

/** The page that the screen shows, or the one with its rules. */
type PageParams = { uri?: Maybe<string> } | undefined;

/** This area's routes, each with the parameters that it takes. */
interface ReferralRoutes {
  ApplyForSalesmanSuccessful: undefined;
  Bonus: undefined;
  Referral: { fromToteLockSuccess?: boolean } | undefined;
  ReferralShare: undefined;
  ReferralProgress: undefined;
  UnsuccessfulReferrals: undefined;
  RecruitSalesman: PageParams;
  SalesmanCenter: undefined;
  SalesmanTeam: undefined;
  SalesmanBalance: PageParams;
  SalesmanWithdrawal: undefined;
  SalesmanWithdrawalHistory: undefined;
  SalesmanWithdrawalResult: undefined;
  SalesmanWithdrawalDetail: { item?: Maybe<Withdrawal> } | undefined;
  SalesmanWithdrawalApplication: undefined;
  SalesmanGrossIncome: undefined;
  SalesmanSubscribedCustomer: undefined;
  SalesmanRegistrationCustomer: undefined;
  SalesmanOrders: PageParams;
  SalesmanInactivedCustomer: undefined;
  SalesCodeUse: { sales_code?: Maybe<string>; onUpdateSalesCode?(code?: string): void } | undefined;
  FillSalesCode: undefined;
  SalesCodeCreator: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ReferralRoutes {}
}
