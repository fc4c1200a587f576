import type { Screens } from '@/common/navigation/route';
import type { stylingRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const stylingScreens: Screens<typeof stylingRoutes> = {
  WechatAdvisor: () => require('./advisor/WechatAdvisorCustomerServiceContainer'),
  RecommendEntrance: () => require('./entrance/RecommendEntrance'),
  RecommendGuideChat: () => require('./entrance/RecommendGuideChat'),
  RecommendQuestionnaire: () => require('./entrance/RecommendQuestionnaire'),
  RecommendedResult: () => require('./results/RecommendedResultContainer'),
  RecommendStylingServiceViewed: () => require('./results/RecommendStylingServiceViewedContainer'),
  RecommendStylingServiceFavorite: () =>
    require('./results/RecommendStylingServiceFavoriteContainer'),
  Recommend: () => require('./recommendations/RecommendContainer'),
};
