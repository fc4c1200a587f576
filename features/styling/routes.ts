/*
 * Declares the styling routes with their parameters and options, and adds the parameters to the
 * app's shared route types. The table in screens.ts is typed from this one, so the two change
 * together.
 */
import { fromBottom, noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { PageChoice } from './results/resultPages';

/** This area's routes. */
export const stylingRoutes = {
  WechatAdvisor: route<{ channel?: string | null } | undefined>(),
  RecommendEntrance: route({ needsCustomer: true }),
  RecommendGuideChat: route({ needsCustomer: true }),
  RecommendQuestionnaire: route({ needsCustomer: true, options: noSwipe }),
  RecommendedResult: route<{ initConfig?: PageChoice } | undefined>({
    // Type and id together name a page, as in `getInitialIndex`.
    shows: ({ initConfig }) => [initConfig?.type, initConfig?.id],
    needsCustomer: true,
    options: { ...fromBottom, ...noSwipe },
  }),
  RecommendStylingServiceViewed: route({ needsCustomer: true }),
  RecommendStylingServiceFavorite: route({ needsCustomer: true }),
  Recommend: route({ needsCustomer: true }),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof stylingRoutes> {}
}
