import type { Screens } from '@/common/navigation/route';
import type { onboardingRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const onboardingScreens: Screens<typeof onboardingRoutes> = {
  CreateMember: () => require('./first-tote/CreateMemberContainer'),
  EditSize: () => require('./sizes/EditSizeContainer'),
  Scene: () => require('./preferences/SceneContainer'),
  BasicSize: () => require('./sizes/BasicSizeContainer'),
  Preferences: () => require('./preferences/PreferencesContainer'),
  MeStyleShape: () => require('./sizes/MeStyleShapeContainer'),
  CustomizeTote: () => require('./questions/OnboardingContainer'),
  Onboarding: () => require('./questions/OnboardingContainer'),
  CustomizedTote: () => require('./first-tote/CustomizedToteContainer'),
  OnboardingTote: () => require('./first-tote/OnboardingToteContainer'),
  ConfirmName: () => require('./first-tote/ConfirmNameContainer'),
  ToteFirst: () => require('./first-tote/ToteFirstContainer'),
  StyleAndSize: () => require('./sizes/StyleAndSizeContainer'),
  OnlyStyle: () => require('./sizes/OnlyStyleContainer'),
  UserPersona: () => require('./persona/UserPersonaContainer'),
  SigninedPersonaIntroduction: () => require('./persona/SigninedPersonaIntroductionContainer'),
  FavoriteStyle: () => require('./preferences/FavoriteStyleContainer'),
};
