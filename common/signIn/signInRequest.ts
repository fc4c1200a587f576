import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { DOWNLOAD_CHANNEL } from '../analytics/downloadChannel';

/** She waits in front of a spinner. The abort also keeps a late answer from setting its cookie. */
export const SIGN_IN_REQUEST = { timeLimitMs: 20_000 };

/** What every way of signing in tells the service about this installation and its visitor. */
export const describeVisitor = () => ({
  platform: device.serviceOS,
  device_id: rootStores.appStore.anonymousId,
  utm_source: DOWNLOAD_CHANNEL,
  portrait_result: rootStores.userPersonaStore.reportAnswers,
});

/** For the gateway's `GET`, which appends values as they are. */
export const encodeValues = (parameters: Record<string, string | boolean>) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [name, encodeURIComponent(value)]),
  );
