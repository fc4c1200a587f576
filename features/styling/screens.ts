/*
 * Maps each styling route to a function that requires its screen's module, so the module is loaded
 * when that function is called and not when this table is built. The keys are typed from
 * `stylingRoutes`, so a renamed route has to be renamed here too.
 */
import type { Screens } from '@/common/navigation/route';
import type { stylingRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const stylingScreens: Screens<typeof stylingRoutes> = {
  // Each path stands twice: `require` loads the module, and the `typeof import` gives the result
  // its type and is erased. Change both together, or the type will describe another module.
  WechatAdvisor: () =>
    require('./advisor/WechatAdvisorCustomerServiceContainer') as typeof import('./advisor/WechatAdvisorCustomerServiceContainer'),
  RecommendEntrance: () =>
    require('./entrance/RecommendEntrance') as typeof import('./entrance/RecommendEntrance'),
  RecommendGuideChat: () =>
    require('./entrance/RecommendGuideChat') as typeof import('./entrance/RecommendGuideChat'),
  RecommendQuestionnaire: () =>
    require('./entrance/RecommendQuestionnaire') as typeof import('./entrance/RecommendQuestionnaire'),
  RecommendedResult: () =>
    require('./results/RecommendedResultContainer') as typeof import('./results/RecommendedResultContainer'),
  RecommendStylingServiceViewed: () =>
    require('./results/RecommendStylingServiceViewedContainer') as typeof import('./results/RecommendStylingServiceViewedContainer'),
  RecommendStylingServiceFavorite: () =>
    require('./results/RecommendStylingServiceFavoriteContainer') as typeof import('./results/RecommendStylingServiceFavoriteContainer'),
  Recommend: () =>
    require('./recommendations/RecommendContainer') as typeof import('./recommendations/RecommendContainer'),
};
