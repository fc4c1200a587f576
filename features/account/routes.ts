/** This area's routes, each with the parameters that it takes. */
export interface AccountRoutes {
  Account: object | undefined;
  AboutUs: object | undefined;
  AntiCheat: object | undefined;
  BindPhone: object | undefined;
  Feedback: object | undefined;
  Helper: object | undefined;
  ModifyName: object | undefined;
  ModifyProfile: object | undefined;
  UserProfile: object | undefined;
  ServiceHold: object | undefined;
  Coupon: object | undefined;
  UseCoupon: object | undefined;
  RedeemInput: object | undefined;
  IdentityAuthentication: object | undefined;
  BenefitCenters: object | undefined;
  DeleteAccount: object | undefined;
  Privacy: object | undefined;
  AppAuthority: object | undefined;
  Video: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends AccountRoutes {}
}
