import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { navigationRef } from '@/common/navigation/navigationRef';
import { takeLastRoutes } from '../restart';
import { GuideStack } from './GuideStack';
import { MainStack } from './MainStack';
import { trackFirstRoute, trackNavigation } from './trackNavigation';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

// Else a browser's tab would be titled with route names.
const documentTitle = { enabled: false };

type Props = { isGuided: boolean; isFirstActivated: boolean };

export const NavigationRoot = memo(function NavigationRoot({ isGuided, isFirstActivated }: Props) {
  const initialState = useMemo(() => (isGuided ? takeLastRoutes() : undefined), [isGuided]);

  return (
    <NavigationContainer
      // A container of its own for each stack, else the new one inherits the routes they share.
      key={isGuided ? 'main' : 'guide'}
      ref={navigationRef}
      theme={theme}
      documentTitle={documentTitle}
      navigationInChildEnabled
      initialState={initialState}
      onReady={trackFirstRoute}
      onStateChange={trackNavigation}
    >
      {isGuided ? <MainStack isFirstActivated={isFirstActivated} /> : <GuideStack />}
    </NavigationContainer>
  );
});
