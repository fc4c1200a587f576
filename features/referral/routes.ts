/** This area's routes, each with the parameters that it takes. */
export interface ReferralRoutes {
  ApplyForSalesmanSuccessful: object | undefined;
  Bonus: object | undefined;
  Referral: object | undefined;
  ReferralShare: object | undefined;
  ReferralProgress: object | undefined;
  UnsuccessfulReferrals: object | undefined;
  RecruitSalesman: object | undefined;
  SalesmanCenter: object | undefined;
  SalesmanTeam: object | undefined;
  SalesmanBalance: object | undefined;
  SalesmanWithdrawal: object | undefined;
  SalesmanWithdrawalHistory: object | undefined;
  SalesmanWithdrawalResult: object | undefined;
  SalesmanWithdrawalDetail: object | undefined;
  SalesmanWithdrawalApplication: object | undefined;
  SalesmanGrossIncome: object | undefined;
  SalesmanSubscribedCustomer: object | undefined;
  SalesmanRegistrationCustomer: object | undefined;
  SalesmanOrders: object | undefined;
  SalesmanInactivedCustomer: object | undefined;
  SalesCodeUse: object | undefined;
  FillSalesCode: object | undefined;
  SalesCodeCreator: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ReferralRoutes {}
}
