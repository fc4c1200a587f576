import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ParamList } from './ScreenProps';

/** The navigation handle of any screen, as the services that open other screens need it. */
export type AppNavigation = Pick<
  NativeStackNavigationProp<ParamList>,
  'navigate' | 'push' | 'replace' | 'goBack' | 'dispatch' | 'isFocused'
>;
