import { ToastHost } from '../../common/ui/ToastHost';
import type { RootStores } from '../../stores';
import { withStores } from '../../stores/withStores';

/** An observer of its own, so that a toast redraws nothing but itself. */
export const ToastLayer = withStores('appStore')(({ appStore }: Pick<RootStores, 'appStore'>) => {
  const _cleanToast = () => {
    appStore.toastMessage = null;
  };
  return <ToastHost message={appStore.toastMessage} cleanToast={_cleanToast} />;
});
