import { observer } from 'mobx-react';
import { session } from '@/stores/customer/session';
import { getScreen, WhenLoaded } from '../screenLoader';

const LoginSlot = observer(() => {
  if (!session.needsSignIn) return null;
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
