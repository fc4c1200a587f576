import { useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';
import { ReleaseObserverProvider } from './ReleaseObserver';

type Props = PropsWithChildren<Pick<RootStores, 'modalStore'>>;

/**
 * A screen wraps itself in this to drop its pictures while two or more screens lie on it. Under a
 * single one it keeps them, as a swipe back shows it at once.
 */
export const ReleaseWhenBuried = withStores('modalStore')(({ modalStore, children }: Props) => {
  const { key } = useRoute();
  const routes = modalStore.currentRoutes;
  const isBuried = routes.slice(0, -2).some((route) => route.key === key);
  return <ReleaseObserverProvider value={isBuried}>{children}</ReleaseObserverProvider>;
});
