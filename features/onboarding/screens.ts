/*
 * Gives each onboarding route a function that loads the module of its screen. Each `require`
 * stands inside its function, so a module is first evaluated when its route asks for it, and later
 * calls get the same module from the cache. The routes are imported as a type only, which means
 * that loading this table doesn't load them.
 */
import type { Screens } from '@/common/navigation/route';
import type { onboardingRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const onboardingScreens: Screens<typeof onboardingRoutes> = {
  // The `typeof import` is a type and vanishes at run time, while `require` does the loading.
  // Change both paths together, or the type describes another module than the one loaded.
  CreateMember: () =>
    require('./first-tote/CreateMemberContainer') as typeof import('./first-tote/CreateMemberContainer'),
  EditSize: () =>
    require('./sizes/EditSizeContainer') as typeof import('./sizes/EditSizeContainer'),
  Scene: () =>
    require('./preferences/SceneContainer') as typeof import('./preferences/SceneContainer'),
  BasicSize: () =>
    require('./sizes/BasicSizeContainer') as typeof import('./sizes/BasicSizeContainer'),
  Preferences: () =>
    require('./preferences/PreferencesContainer') as typeof import('./preferences/PreferencesContainer'),
  MeStyleShape: () =>
    require('./sizes/MeStyleShapeContainer') as typeof import('./sizes/MeStyleShapeContainer'),
  // Shares its container with `Onboarding`. The two routes differ in their options: this one also
  // has `needsCustomer`.
  CustomizeTote: () =>
    require('./questions/OnboardingContainer') as typeof import('./questions/OnboardingContainer'),
  Onboarding: () =>
    require('./questions/OnboardingContainer') as typeof import('./questions/OnboardingContainer'),
  // One letter apart from `CustomizeTote`, but another screen: that one loads the questionnaire's
  // container, this one a container for the first tote.
  CustomizedTote: () =>
    require('./first-tote/CustomizedToteContainer') as typeof import('./first-tote/CustomizedToteContainer'),
  OnboardingTote: () =>
    require('./first-tote/OnboardingToteContainer') as typeof import('./first-tote/OnboardingToteContainer'),
  ConfirmName: () =>
    require('./first-tote/ConfirmNameContainer') as typeof import('./first-tote/ConfirmNameContainer'),
  ToteFirst: () =>
    require('./first-tote/ToteFirstContainer') as typeof import('./first-tote/ToteFirstContainer'),
  StyleAndSize: () =>
    require('./sizes/StyleAndSizeContainer') as typeof import('./sizes/StyleAndSizeContainer'),
  OnlyStyle: () =>
    require('./sizes/OnlyStyleContainer') as typeof import('./sizes/OnlyStyleContainer'),
  UserPersona: () =>
    require('./persona/UserPersonaContainer') as typeof import('./persona/UserPersonaContainer'),
  SigninedPersonaIntroduction: () =>
    require('./persona/SigninedPersonaIntroductionContainer') as typeof import('./persona/SigninedPersonaIntroductionContainer'),
  FavoriteStyle: () =>
    require('./preferences/FavoriteStyleContainer') as typeof import('./preferences/FavoriteStyleContainer'),
};
