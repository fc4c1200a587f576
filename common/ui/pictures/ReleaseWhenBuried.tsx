import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import type { PropsWithChildren } from 'react';
import { rootStores } from '@/stores';
import { ReleaseContext } from './useIsReleased';

/**
 * A screen wraps itself in this to drop its pictures while two or more screens lie on it. Under a
 * single one it keeps them, as a swipe back shows it at once.
 */
export const ReleaseWhenBuried = observer(({ children }: PropsWithChildren) => {
  const { key } = useRoute();
  const routes = rootStores.modalStore.currentRoutes;
  const isBuried = routes.slice(0, -2).some((route) => route.key === key);
  return <ReleaseContext value={isBuried}>{children}</ReleaseContext>;
});
