import type { Screens } from '@/common/navigation/route';
import type { accountRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const accountScreens: Screens<typeof accountRoutes> = {
  Account: () => require('./tab/AccountContainer') as typeof import('./tab/AccountContainer'),
  AboutUs: () =>
    require('./settings/AboutUsContainer') as typeof import('./settings/AboutUsContainer'),
  AntiCheat: () =>
    require('./identity/AntiCheatContainer') as typeof import('./identity/AntiCheatContainer'),
  BindPhone: () =>
    require('./identity/BindPhoneContainer') as typeof import('./identity/BindPhoneContainer'),
  Feedback: () =>
    require('./settings/FeedbackContainer') as typeof import('./settings/FeedbackContainer'),
  Helper: () => require('./help/HelperContainner') as typeof import('./help/HelperContainner'),
  ModifyName: () =>
    require('./profile/ModifyNameContainer') as typeof import('./profile/ModifyNameContainer'),
  ModifyProfile: () =>
    require('./profile/ModifyProfileContainer') as typeof import('./profile/ModifyProfileContainer'),
  UserProfile: () =>
    require('./profile/UserProfileContainer') as typeof import('./profile/UserProfileContainer'),
  ServiceHold: () =>
    require('./membership/ServiceHoldContainer') as typeof import('./membership/ServiceHoldContainer'),
  Coupon: () => require('./coupons/CouponContainer') as typeof import('./coupons/CouponContainer'),
  UseCoupon: () =>
    require('./coupons/UseCouponContainer') as typeof import('./coupons/UseCouponContainer'),
  RedeemInput: () =>
    require('./coupons/RedeemInputContainer') as typeof import('./coupons/RedeemInputContainer'),
  IdentityAuthentication: () =>
    require('./identity/IdentityAuthenticationContainer') as typeof import('./identity/IdentityAuthenticationContainer'),
  BenefitCenters: () =>
    require('./membership/BenefitCentersContainer') as typeof import('./membership/BenefitCentersContainer'),
  DeleteAccount: () =>
    require('./settings/DeleteAccountContainer') as typeof import('./settings/DeleteAccountContainer'),
  Privacy: () =>
    require('./settings/PrivacyContainer') as typeof import('./settings/PrivacyContainer'),
  AppAuthority: () =>
    require('./settings/AppAuthorityContainer') as typeof import('./settings/AppAuthorityContainer'),
  Video: () => require('./settings/VideoContainer') as typeof import('./settings/VideoContainer'),
};
