import type { PageChoice } from './results/resultPages';

/** This area's routes, each with the parameters that it takes. */
interface StylingRoutes {
  WechatAdvisor: { channel?: string | null } | undefined;
  RecommendEntrance: undefined;
  RecommendGuideChat: undefined;
  RecommendQuestionnaire: undefined;
  RecommendedResult: { initConfig?: PageChoice } | undefined;
  RecommendStylingServiceViewed: undefined;
  RecommendStylingServiceFavorite: undefined;
  Recommend: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends StylingRoutes {}
}
