import { when } from 'mobx';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { whenDownloadChannelIsRead } from '@/common/analytics/downloadChannel';
import { navigationRef } from '@/common/navigation/navigationRef';
import { startAfterAgreement } from '@/common/signIn/startAfterAgreement';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { loadStore } from '@/stores/persist';

/** On these makers' phones the lists' animated pictures go off at every start. */
const STILL_PICTURE_BRANDS = ['vivo', 'oppo'];

/** Loads the installation's own state and acts on it. Answers whether this is the first start. */
export async function activate(): Promise<boolean> {
  const { appStore } = rootStores;
  // Asked now, so that sign-ins and payments find the answer waiting.
  whenDownloadChannelIsRead();
  await loadStore(appStore);

  const isFirstActivated = !appStore.isInstall;
  // What she does before she agrees, nobody learns.
  when(
    () => appStore.userAgreementAccepted,
    () => {
      startAfterAgreement();
      if (!appStore.isInstall) AnalyticsTracker.onEvent({ id: 'app_install' });
      appStore.isInstall = true;
      // On the guide, whose view couldn't be told before.
      const route = navigationRef.isReady() && navigationRef.getCurrentRoute();
      if (route) AnalyticsTracker.onPageStart(route.name);
    },
  );
  if (device.os === 'android' && STILL_PICTURE_BRANDS.includes(device.brand)) {
    appStore.dynamicSwitch = false;
  }
  return isFirstActivated;
}
