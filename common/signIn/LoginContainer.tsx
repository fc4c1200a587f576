import { observer } from 'mobx-react';
import { useState } from 'react';
import { rootStores } from '@/stores';

const loadModal = () =>
  (require('./form/LoginModal') as typeof import('./form/LoginModal')).LoginModal;

/** Mounted at every start while nobody is signed in, so the form loads only when it first opens. */
function LoginContainer() {
  const { loginModalVisible } = rootStores.currentCustomerStore;
  const [wasOpened, setWasOpened] = useState(false);
  if (loginModalVisible && !wasOpened) setWasOpened(true);
  if (!wasOpened) return null;

  const LoginModal = loadModal();
  return <LoginModal />;
}

export default observer(LoginContainer);
