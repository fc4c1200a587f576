/*
 * Draws the main stack: the tabs as `root`, then the screens of `mainRoutes` that open above them.
 * Mounting it also records the accepted agreement and starts the regular posting of records.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { StackPlace } from '@/common/ui/pictures/StackPlace';
import { postRecordsRegularly } from '@/common/viewability/postRecordsRegularly';
import { rootStores } from '@/stores';
import { getInitialProducts } from '@/stores/catalogue/getInitialProducts';
import { RootContainer } from '../tabs/RootContainer';
import { mainRoutes } from './mainRoutes';
import { useStackDefaults } from './stackDefaults';
import { toScreens } from './toScreens';

const Stack = createNativeStackNavigator();

export function MainStack({ isFirstActivated }: { isFirstActivated: boolean }) {
  // Layout effects run before the passive effect below, so the agreement is already recorded when
  // posting starts.
  useLayoutEffect(() => {
    // Nobody gets past the guide without accepting.
    rootStores.appStore.userAgreementAccepted = true;
    // Fetched only on a first activation with no customer id in the store.
    if (isFirstActivated && !rootStores.currentCustomerStore.id) getInitialProducts();
  }, [isFirstActivated]);

  // What `postRecordsRegularly` returns serves as the cleanup at unmounting.
  useEffect(postRecordsRegularly, []);

  return (
    <Stack.Navigator {...useStackDefaults()}>
      <Stack.Screen
        name="root"
        component={RootContainer}
        layout={({ children }) => <StackPlace>{children}</StackPlace>}
      />
      {toScreens<NativeStackNavigationOptions | undefined>(Stack.Screen, mainRoutes)}
    </Stack.Navigator>
  );
}
