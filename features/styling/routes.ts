/** This area's routes, each with the parameters that it takes. */
export interface StylingRoutes {
  WechatAdvisor: object | undefined;
  RecommendEntrance: object | undefined;
  RecommendGuideChat: object | undefined;
  RecommendQuestionnaire: object | undefined;
  RecommendedResult: object | undefined;
  RecommendStylingServiceViewed: object | undefined;
  RecommendStylingServiceFavorite: object | undefined;
  Recommend: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends StylingRoutes {}
}
