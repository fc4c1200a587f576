import { observer } from 'mobx-react';
import { rootStores } from '@/stores';
import { getScreen, WhenLoaded } from '../screenLoader';

const LoginSlot = observer(() => {
  if (!rootStores.currentCustomerStore.needsSignIn) return null;
  const LoginContainer = getScreen('SignIn');
  return <LoginContainer />;
});

/** Drawn for members too, so that a browser fetches the other screens before she asks for one. */
export function SignInHost() {
  return (
    <WhenLoaded screen="SignIn">
      <LoginSlot />
    </WhenLoaded>
  );
}
