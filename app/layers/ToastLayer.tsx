import { ToastHost } from '@/common/ui/ToastHost';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';

/** An observer of its own, so that a toast redraws nothing but itself. */
export const ToastLayer = withStores('appStore')(({ appStore }: Pick<RootStores, 'appStore'>) => {
  const message = appStore.toastMessage;
  const _cleanToast = () => {
    // A newer message may have come that isn't drawn yet.
    if (appStore.toastMessage === message) appStore.toastMessage = null;
  };
  return <ToastHost message={message} cleanToast={_cleanToast} />;
});
