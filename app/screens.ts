import { accountScreens } from '@/features/account/screens';
import { catalogueScreens } from '@/features/catalogue/screens';
import { communityScreens } from '@/features/community/screens';
import { homeScreens } from '@/features/home/screens';
import { mallScreens } from '@/features/mall/screens';
import { onboardingScreens } from '@/features/onboarding/screens';
import { paymentsScreens } from '@/features/payments/screens';
import { plansScreens } from '@/features/plans/screens';
import { productScreens } from '@/features/product/screens';
import { ratingsScreens } from '@/features/ratings/screens';
import { referralScreens } from '@/features/referral/screens';
import { stylingScreens } from '@/features/styling/screens';
import { toteCartScreens } from '@/features/tote-cart/screens';
import { totesScreens } from '@/features/totes/screens';

/** Each loads its screen's file, whose code runs when the screen first opens, not at start. */
export const screens = {
  WebPage: () =>
    require('@/common/webPage/CommonWebPage') as typeof import('@/common/webPage/CommonWebPage'),
  /** No route: it lies over all of them. */
  SignIn: () =>
    require('@/common/signIn/LoginContainer') as typeof import('@/common/signIn/LoginContainer'),
  ...accountScreens,
  ...catalogueScreens,
  ...communityScreens,
  ...homeScreens,
  ...mallScreens,
  ...onboardingScreens,
  ...paymentsScreens,
  ...plansScreens,
  ...productScreens,
  ...ratingsScreens,
  ...referralScreens,
  ...stylingScreens,
  ...toteCartScreens,
  ...totesScreens,
};

export type ScreenName = keyof typeof screens;

// What a browser needs as late as the screens travels in one script with them. Two scripts would make
// it fetch what they share at start.

/** What lies below the home's first screen. */
export const getLaterHome = () =>
  (require('@/features/home/tab/laterHome') as typeof import('@/features/home/tab/laterHome'))
    .laterHome;

export const getPaymentFlows = () =>
  require('./startUp/paymentFlows') as typeof import('./startUp/paymentFlows');
