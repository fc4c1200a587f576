import { useState } from 'react';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';

const loadModal = () =>
  (require('./form/LoginModal') as typeof import('./form/LoginModal')).LoginModal;

/** Mounted at every start while nobody is signed in, so the form loads only when it first opens. */
function LoginContainer({ currentCustomerStore }: Pick<RootStores, 'currentCustomerStore'>) {
  const { loginModalVisible } = currentCustomerStore;
  const [wasOpened, setWasOpened] = useState(false);
  if (loginModalVisible && !wasOpened) setWasOpened(true);
  if (!wasOpened) return null;

  const LoginModal = loadModal();
  return <LoginModal />;
}

export default withStores('currentCustomerStore')(LoginContainer);
