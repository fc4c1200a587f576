import type { Screens } from '@/common/navigation/route';
import type { referralRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const referralScreens: Screens<typeof referralRoutes> = {
  ApplyForSalesmanSuccessful: () => require('./salesman/ApplyForSalesmanSuccessful'),
  Bonus: () => require('./invite/BonusContainer'),
  Referral: () => require('./invite/ReferralContainer'),
  ReferralShare: () => require('./invite/ReferralShareContainer'),
  ReferralProgress: () => require('./invite/ReferralProgressContainer'),
  UnsuccessfulReferrals: () => require('./invite/UnsuccessfulReferralsContainer'),
  RecruitSalesman: () => require('./salesman/RecruitSalesmanContainer'),
  SalesmanCenter: () => require('./salesman/SalesmanCenterContainer'),
  SalesmanTeam: () => require('./salesman/SalesmanTeamContainer'),
  SalesmanBalance: () => require('./earnings/SalesmanBalanceContainer'),
  SalesmanWithdrawal: () => require('./earnings/SalesmanWithdrawalContainer'),
  SalesmanWithdrawalHistory: () => require('./earnings/SalesmanWithdrawalHistoryContainer'),
  SalesmanWithdrawalResult: () => require('./earnings/SalesmanWithdrawalResult'),
  SalesmanWithdrawalDetail: () => require('./earnings/SalesmanWithdrawalDetailContainer'),
  SalesmanWithdrawalApplication: () => require('./earnings/SalesmanWithdrawalApplication'),
  SalesmanGrossIncome: () => require('./earnings/SalesmanGrossIncomeContainer'),
  SalesmanSubscribedCustomer: () => require('./salesman/SalesmanSubscribedCustomer'),
  SalesmanRegistrationCustomer: () => require('./salesman/SalesmanRegistrationCustomer'),
  SalesmanOrders: () => require('./earnings/SalesmanOrdersContainer'),
  SalesmanInactivedCustomer: () => require('./salesman/SalesmanInactivedCustomerContainer'),
  SalesCodeUse: () => require('./sales-codes/SalesCodeUseContainer'),
  FillSalesCode: () => require('./sales-codes/FillSalesCodeContainer'),
  SalesCodeCreator: () => require('./sales-codes/SalesCodeCreatorContainer'),
};
