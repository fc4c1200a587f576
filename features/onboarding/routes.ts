import type { Maybe } from '@/stores/records';
import type { MeasureKey } from '@/stores/style/BODY_SIZE';

/** `completeOnboarding` runs once she leaves the questionnaire by its end page. */
type PersonaParams = { completed?: boolean; completeOnboarding?(): void } | undefined;

/** She has a first tote from the questions that she answered before she joined. */
interface WithOnboardingTote {
  onboardingTote?: boolean;
}

/** In centimetres and kilograms. */
export interface HeightAndWeight {
  height_inches?: Maybe<number>;
  weight?: Maybe<number>;
}

/** Height and weight are shown until her stored ones arrive. */
export interface OnlyStyleParams extends HeightAndWeight {
  /** She is asked to check measures that are complete. */
  confirm?: boolean;
  /** It lies on `BasicSize`, and a save closes both. */
  singlePage?: boolean;
  styleIncomplete?: boolean;
  /** She came to switch fit-first on, which `openFitFirstSuccess` does after the save. */
  openProductsSizeFilter?: boolean;
  openFitFirstSuccess?(): void;
  /** Runs whenever the screen closes. */
  onRefreshSizeChart?(): void;
}

/** This area's routes, each with the parameters that it takes. */
interface OnboardingRoutes {
  /** "customView" after a first purchase; no type after an exchange card was redeemed. */
  CreateMember: (WithOnboardingTote & { type?: 'customView' | 'renew' }) | undefined;
  /** The hint rests on this height and weight, else on her stored ones. */
  EditSize: HeightAndWeight & { type: MeasureKey };
  Scene: undefined;
  BasicSize: { isRecommend?: boolean; onRefreshSizeChart?(): void } | undefined;
  Preferences: undefined;
  MeStyleShape: { isModifyShape?: boolean } | undefined;
  CustomizeTote: undefined;
  Onboarding: undefined;
  CustomizedTote: undefined;
  OnboardingTote: undefined;
  ConfirmName: WithOnboardingTote | undefined;
  ToteFirst: undefined;
  StyleAndSize: undefined;
  OnlyStyle: OnlyStyleParams | undefined;
  UserPersona: PersonaParams;
  SigninedPersonaIntroduction: PersonaParams;
  FavoriteStyle: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends OnboardingRoutes {}
}
