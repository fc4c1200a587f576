import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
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

export interface BasicSizes extends HeightAndWeight {
  bra_size?: Maybe<number>;
  cup_size?: Maybe<string>;
}

export interface OnlyStyleParams {
  /** She is asked to check measures that are complete. */
  confirm?: boolean;
  /** It lies on `BasicSize`, and a save closes both. */
  singlePage?: boolean;
  /** What she has picked there, which hears by `onPick` what she corrects here. */
  picks?: BasicSizes;
  onPick?(picked: BasicSizes): void;
  styleIncomplete?: boolean;
  /** She came to switch fit-first on, which `openFitFirstSuccess` does after the save. */
  openProductsSizeFilter?: boolean;
  openFitFirstSuccess?(): void;
  /** Runs whenever the screen closes. */
  onRefreshSizeChart?(): void;
}

/** This area's routes. */
export const onboardingRoutes = {
  /** "customView" after a first purchase; no type after an exchange card was redeemed. */
  CreateMember: route<(WithOnboardingTote & { type?: 'customView' | 'renew' }) | undefined>({
    isOutcome: true,
    options: noSwipe,
  }),
  /** The hint rests on this height and weight, else on her stored ones. */
  EditSize: route<HeightAndWeight & { type: MeasureKey }>({ shows: ({ type }) => type }),
  Scene: route(),
  BasicSize: route<{ isRecommend?: boolean; onRefreshSizeChart?(): void } | undefined>(),
  Preferences: route(),
  MeStyleShape: route<{ isModifyShape?: boolean } | undefined>(),
  CustomizeTote: route({ needsCustomer: true, options: noSwipe }),
  Onboarding: route({ options: noSwipe }),
  CustomizedTote: route({ needsCustomer: true }),
  OnboardingTote: route({ needsCustomer: true, options: noSwipe }),
  ConfirmName: route<WithOnboardingTote | undefined>({ needsCustomer: true, options: noSwipe }),
  ToteFirst: route({ needsCustomer: true, options: noSwipe }),
  StyleAndSize: route(),
  OnlyStyle: route<OnlyStyleParams | undefined>(),
  UserPersona: route<PersonaParams>({ options: noSwipe }),
  SigninedPersonaIntroduction: route<PersonaParams>({ options: noSwipe }),
  FavoriteStyle: route(),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof onboardingRoutes> {}
}
