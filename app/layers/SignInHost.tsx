import type { ComponentType } from 'react';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';
import { getScreen, WhenLoaded } from '../screenLoader';

const LoginSlot = withStores('currentCustomerStore')(
  ({ currentCustomerStore }: Pick<RootStores, 'currentCustomerStore'>) => {
    if (currentCustomerStore.id) return null;
    const LoginContainer = getScreen('LoginContainer') as ComponentType;
    return <LoginContainer />;
  },
);

/** Drawn for members too: that has a browser fetch the other screens before she asks for one. */
export function SignInHost() {
  return (
    <WhenLoaded screen="LoginContainer">
      <LoginSlot />
    </WhenLoaded>
  );
}
