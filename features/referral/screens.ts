/*
 * Maps each referral route to a function that requires its screen. A screen's module is evaluated
 * when its function is first called, not when this map is imported, which keeps the start light.
 * The `typeof import` casts exist only for the types and load nothing.
 */
import type { Screens } from '@/common/navigation/route';
import type { referralRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const referralScreens: Screens<typeof referralRoutes> = {
  // The path stands twice in each entry, and the cast isn't checked against the require. When a
  // screen moves, both must change, or the types describe another module.
  ApplyForSalesmanSuccessful: () =>
    require('./salesman/ApplyForSalesmanSuccessful') as typeof import('./salesman/ApplyForSalesmanSuccessful'),
  Bonus: () => require('./invite/BonusContainer') as typeof import('./invite/BonusContainer'),
  Referral: () =>
    require('./invite/ReferralContainer') as typeof import('./invite/ReferralContainer'),
  ReferralShare: () =>
    require('./invite/ReferralShareContainer') as typeof import('./invite/ReferralShareContainer'),
  ReferralProgress: () =>
    require('./invite/ReferralProgressContainer') as typeof import('./invite/ReferralProgressContainer'),
  UnsuccessfulReferrals: () =>
    require('./invite/UnsuccessfulReferralsContainer') as typeof import('./invite/UnsuccessfulReferralsContainer'),
  RecruitSalesman: () =>
    require('./salesman/RecruitSalesmanContainer') as typeof import('./salesman/RecruitSalesmanContainer'),
  SalesmanCenter: () =>
    require('./salesman/SalesmanCenterContainer') as typeof import('./salesman/SalesmanCenterContainer'),
  SalesmanTeam: () =>
    require('./salesman/SalesmanTeamContainer') as typeof import('./salesman/SalesmanTeamContainer'),
  // Opened from the level card's available balance, which passes the address of the withdrawal
  // rules as `uri`.
  SalesmanBalance: () =>
    require('./earnings/SalesmanBalanceContainer') as typeof import('./earnings/SalesmanBalanceContainer'),
  SalesmanWithdrawal: () =>
    require('./earnings/SalesmanWithdrawalContainer') as typeof import('./earnings/SalesmanWithdrawalContainer'),
  SalesmanWithdrawalHistory: () =>
    require('./earnings/SalesmanWithdrawalHistoryContainer') as typeof import('./earnings/SalesmanWithdrawalHistoryContainer'),
  SalesmanWithdrawalResult: () =>
    require('./earnings/SalesmanWithdrawalResult') as typeof import('./earnings/SalesmanWithdrawalResult'),
  SalesmanWithdrawalDetail: () =>
    require('./earnings/SalesmanWithdrawalDetailContainer') as typeof import('./earnings/SalesmanWithdrawalDetailContainer'),
  SalesmanWithdrawalApplication: () =>
    require('./earnings/SalesmanWithdrawalApplication') as typeof import('./earnings/SalesmanWithdrawalApplication'),
  SalesmanGrossIncome: () =>
    require('./earnings/SalesmanGrossIncomeContainer') as typeof import('./earnings/SalesmanGrossIncomeContainer'),
  // This and the next route are the targets of the two counts in CustomerManagementBlock.
  SalesmanSubscribedCustomer: () =>
    require('./salesman/SalesmanSubscribedCustomer') as typeof import('./salesman/SalesmanSubscribedCustomer'),
  SalesmanRegistrationCustomer: () =>
    require('./salesman/SalesmanRegistrationCustomer') as typeof import('./salesman/SalesmanRegistrationCustomer'),
  // Opened from the pending amount on the level card, with the address of the settlement rules as
  // `uri`.
  SalesmanOrders: () =>
    require('./earnings/SalesmanOrdersContainer') as typeof import('./earnings/SalesmanOrdersContainer'),
  // Uses the same member list as SalesmanSubscribedCustomer, but fixed to the state 'inactive'.
  SalesmanInactivedCustomer: () =>
    require('./salesman/SalesmanInactivedCustomerContainer') as typeof import('./salesman/SalesmanInactivedCustomerContainer'),
  SalesCodeUse: () =>
    require('./sales-codes/SalesCodeUseContainer') as typeof import('./sales-codes/SalesCodeUseContainer'),
  FillSalesCode: () =>
    require('./sales-codes/FillSalesCodeContainer') as typeof import('./sales-codes/FillSalesCodeContainer'),
  // Where SalesCodeBlock leads a salesman who has no code yet.
  SalesCodeCreator: () =>
    require('./sales-codes/SalesCodeCreatorContainer') as typeof import('./sales-codes/SalesCodeCreatorContainer'),
};
