import { retryFailedPolls } from '@/common/requests/Poll';
import { appState } from '@/platform/device/appState';
import { connectivity } from '@/platform/device/connectivity';
import { retryPictures } from '@/platform/views/pictureRetries';

/** What failed while she was away or offline is asked again at once. */
export function retryOnReturn() {
  const retry = () => {
    retryFailedPolls();
    retryPictures();
  };
  appState.listen((status) => status === 'active' && retry());
  connectivity.watch((isConnected) => isConnected && retry());
}
