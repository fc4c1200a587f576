import type { Screens } from '@/common/navigation/route';
import type { accountRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const accountScreens: Screens<typeof accountRoutes> = {
  Account: () => require('./tab/AccountContainer'),
  AboutUs: () => require('./settings/AboutUsContainer'),
  AntiCheat: () => require('./identity/AntiCheatContainer'),
  BindPhone: () => require('./identity/BindPhoneContainer'),
  Feedback: () => require('./settings/FeedbackContainer'),
  Helper: () => require('./help/HelperContainner'),
  ModifyName: () => require('./profile/ModifyNameContainer'),
  ModifyProfile: () => require('./profile/ModifyProfileContainer'),
  UserProfile: () => require('./profile/UserProfileContainer'),
  ServiceHold: () => require('./membership/ServiceHoldContainer'),
  Coupon: () => require('./coupons/CouponContainer'),
  UseCoupon: () => require('./coupons/UseCouponContainer'),
  RedeemInput: () => require('./coupons/RedeemInputContainer'),
  IdentityAuthentication: () => require('./identity/IdentityAuthenticationContainer'),
  BenefitCenters: () => require('./membership/BenefitCentersContainer'),
  DeleteAccount: () => require('./settings/DeleteAccountContainer'),
  Privacy: () => require('./settings/PrivacyContainer'),
  AppAuthority: () => require('./settings/AppAuthorityContainer'),
  Video: () => require('./settings/VideoContainer'),
};
