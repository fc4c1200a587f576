import type { ChooserParams, WalletEntry } from './coupons/WalletEntry';
import type { ModifyType } from './profile/MODIFY_TYPE';

interface BindPhoneParams {
  /** The last step of a sign-in, which leaving without a number undoes. */
  isLogin?: boolean;
  bindTelephoneSuccess?(outcome: { fillSalesCode: boolean }): void;
  /** Opens after the binding, with `variables` as its parameters. */
  routeName?: string;
  variables?: object;
  /** No sales code is asked for. */
  isFromJionMemberList?: boolean;
}

/** This area's routes, each with the parameters that it takes. */
export interface AccountRoutes {
  Account: undefined;
  AboutUs: undefined;
  AntiCheat: undefined;
  BindPhone: BindPhoneParams | undefined;
  Feedback: undefined;
  Helper: undefined;
  ModifyName: undefined;
  ModifyProfile: { type: ModifyType } | undefined;
  UserProfile: { signOutCustomer?(): void } | undefined;
  ServiceHold: undefined;
  Coupon: { onSelect?(entry: WalletEntry): void } | undefined;
  UseCoupon: ChooserParams | undefined;
  RedeemInput: undefined;
  IdentityAuthentication: undefined;
  BenefitCenters: undefined;
  DeleteAccount: undefined;
  Privacy: object | undefined;
  AppAuthority: undefined;
  Video: { url: string } | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends AccountRoutes {}
}
