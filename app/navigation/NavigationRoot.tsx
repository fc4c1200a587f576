import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { memo, useState } from 'react';
import { navigationRef } from '@/common/navigation/navigationRef';
import { createNavigationTracker } from './createNavigationTracker';
import { GuideStack } from './GuideStack';
import { MainStack } from './MainStack';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

// Else a browser's tab would be titled with route names.
const documentTitle = { enabled: false };

type Props = { isGuided: boolean; isFirstActivated: boolean };

export const NavigationRoot = memo(function NavigationRoot({ isGuided, isFirstActivated }: Props) {
  const [track] = useState(createNavigationTracker);

  return (
    <NavigationContainer
      // A container of its own for each stack, else the new one inherits the routes they share.
      key={isGuided ? 'main' : 'guide'}
      ref={navigationRef}
      theme={theme}
      documentTitle={documentTitle}
      navigationInChildEnabled
      onStateChange={track}
    >
      {isGuided ? <MainStack isFirstActivated={isFirstActivated} /> : <GuideStack />}
    </NavigationContainer>
  );
});
