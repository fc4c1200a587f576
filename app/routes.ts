import { type Route, route } from '@/common/navigation/route';
import type { RouteName } from '@/common/navigation/ScreenProps';
import type { WebPageParams } from '@/common/navigation/WebPageParams';
import { accountRoutes } from '@/features/account/routes';
import { catalogueRoutes } from '@/features/catalogue/routes';
import { communityRoutes } from '@/features/community/routes';
import { homeRoutes } from '@/features/home/routes';
import { mallRoutes } from '@/features/mall/routes';
import { onboardingRoutes } from '@/features/onboarding/routes';
import { paymentsRoutes } from '@/features/payments/routes';
import { plansRoutes } from '@/features/plans/routes';
import { productRoutes } from '@/features/product/routes';
import { ratingsRoutes } from '@/features/ratings/routes';
import { referralRoutes } from '@/features/referral/routes';
import { stylingRoutes } from '@/features/styling/routes';
import { toteCartRoutes } from '@/features/tote-cart/routes';
import { totesRoutes } from '@/features/totes/routes';

/** Every route but `root`, which holds the tabs. Pushes and links name them: don't respell them. */
export const routes: Record<Exclude<RouteName, 'root'>, Route> = {
  WebPage: route<WebPageParams>({ shows: ({ uri }) => uri }),
  ...accountRoutes,
  ...catalogueRoutes,
  ...communityRoutes,
  ...homeRoutes,
  ...mallRoutes,
  ...onboardingRoutes,
  ...paymentsRoutes,
  ...plansRoutes,
  ...productRoutes,
  ...ratingsRoutes,
  ...referralRoutes,
  ...stylingRoutes,
  ...toteCartRoutes,
  ...totesRoutes,
};
