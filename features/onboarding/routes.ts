/** `completeOnboarding` runs once she leaves the questionnaire by its end page. */
export type PersonaParams = { completed?: boolean; completeOnboarding?(): void } | undefined;

/** She has a first tote from the questions that she answered before she joined. */
interface WithOnboardingTote {
  onboardingTote?: boolean;
}

/** This area's routes, each with the parameters that it takes. */
export interface OnboardingRoutes {
  /** "customView" after a first purchase; no type after an exchange card was redeemed. */
  CreateMember: (WithOnboardingTote & { type?: 'customView' | 'renew' }) | undefined;
  EditSize: object | undefined;
  Scene: object | undefined;
  BasicSize: object | undefined;
  Preferences: object | undefined;
  MeStyleShape: object | undefined;
  CustomizeTote: undefined;
  Onboarding: undefined;
  CustomizedTote: undefined;
  OnboardingTote: undefined;
  ConfirmName: WithOnboardingTote | undefined;
  ToteFirst: undefined;
  StyleAndSize: object | undefined;
  OnlyStyle: object | undefined;
  UserPersona: PersonaParams;
  SigninedPersonaIntroduction: PersonaParams;
  FavoriteStyle: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends OnboardingRoutes {}
}
