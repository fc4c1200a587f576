import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { ChooserParams, WalletEntry } from './coupons/WalletEntry';
import type { ModifyType } from './profile/MODIFY_TYPE';

interface BindPhoneParams {
  /** The last step of a sign-in, which leaving without a number undoes. */
  isLogin?: boolean;
  bindTelephoneSuccess?(outcome: { fillSalesCode: boolean }): void;
  /** Runs after the binding too: into an open form the home tab puts its own `bindTelephoneSuccess`. */
  onBound?(): void;
  /** Opens after the binding, with `variables` as its parameters. */
  routeName?: string;
  variables?: object;
  /** No sales code is asked for. */
  isFromJionMemberList?: boolean;
}

/** This area's routes. */
export const accountRoutes = {
  Account: route({ heldBy: 'root' }),
  AboutUs: route(),
  AntiCheat: route({ isOutcome: true, options: noSwipe }),
  BindPhone: route<BindPhoneParams | undefined>({ options: noSwipe }),
  Feedback: route(),
  Helper: route(),
  ModifyName: route({ needsCustomer: true }),
  ModifyProfile: route<{ type: ModifyType } | undefined>({ needsCustomer: true }),
  UserProfile: route<{ signOutCustomer?(): void } | undefined>({ needsCustomer: true }),
  ServiceHold: route({ needsCustomer: true }),
  Coupon: route<{ onSelect?(entry: WalletEntry): void } | undefined>({ needsCustomer: true }),
  UseCoupon: route<ChooserParams | undefined>({ needsCustomer: true }),
  RedeemInput: route(),
  IdentityAuthentication: route(),
  BenefitCenters: route({ needsCustomer: true }),
  DeleteAccount: route({ needsCustomer: true }),
  Privacy: route<object | undefined>(),
  AppAuthority: route(),
  Video: route<{ url: string } | undefined>(),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof accountRoutes> {}
}
