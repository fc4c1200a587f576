/** This area's routes, each with the parameters that it takes. */
export interface OnboardingRoutes {
  CreateMember: object | undefined;
  EditSize: object | undefined;
  Scene: object | undefined;
  BasicSize: object | undefined;
  Preferences: object | undefined;
  MeStyleShape: object | undefined;
  CustomizeTote: object | undefined;
  Onboarding: object | undefined;
  CustomizedTote: object | undefined;
  OnboardingTote: object | undefined;
  ConfirmName: object | undefined;
  ToteFirst: object | undefined;
  StyleAndSize: object | undefined;
  OnlyStyle: object | undefined;
  UserPersona: object | undefined;
  SigninedPersonaIntroduction: object | undefined;
  FavoriteStyle: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends OnboardingRoutes {}
}
