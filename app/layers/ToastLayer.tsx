import { observer } from 'mobx-react';
import { ToastHost } from '@/common/ui/layers/ToastHost';
import { rootStores } from '@/stores';

/** An observer of its own, so that a toast redraws nothing but itself. */
export const ToastLayer = observer(() => {
  const { appStore } = rootStores;
  const message = appStore.toastMessage;
  const _cleanToast = () => {
    // A newer message may have come that isn't drawn yet.
    if (appStore.toastMessage === message) appStore.toastMessage = null;
  };
  return <ToastHost message={message} cleanToast={_cleanToast} />;
});
