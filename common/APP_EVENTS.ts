/** Names of the events that screens broadcast to each other through `DeviceEventEmitter`. */
export const APP_EVENTS = {
  IDVERIFICATION_SUCCESS: 'IDVerificationSuccess',
  IDVERIFICATION_FAILURE: 'IDVERIFICATION_FAILURE',
  REACTIVATE_SUBSCRIPTION_SUCCESS: 'REACTIVATE_SUBSCRIPTION_SUCCESS',
  CURRENT_CITY_UPDATED: 'CurrentCityUpdated',
  onUpdateFreeService: 'onUpdateFreeService',
  onMarkToteDeliveredSuccess: 'refreshHomeFloatHover',
  onRefreshTotes: 'onRefreshTotes',
  onFinishOnBoardingFlow: 'onFinishOnBoardingFlow',
  onSubscriberToteCartReady: 'onSubscriberToteCartReady',
  refreshHomeData: 'refreshHomeData',
  refreshHybridCollections: 'refreshHybridCollections',
  onRefreshQuiz: 'onRefreshQuiz',
  onRefreshJoinMember: 'onRefreshJoinMember',
  SubscriptionSuccess: 'SubscriptionSuccess',
} as const;
