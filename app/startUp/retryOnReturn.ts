import { retryFailedPolls } from '@/common/requests/Poll';
import { appState } from '@/platform/device/appState';
import { connectivity } from '@/platform/device/connectivity';

/** What failed while she was away or offline is asked again at once. */
export function retryOnReturn() {
  appState.listen((status) => status === 'active' && retryFailedPolls());
  connectivity.watch((isConnected) => isConnected && retryFailedPolls());
}
