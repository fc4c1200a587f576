/*
 * Decides at the moment of the call whether to show the update popup, and stores the time when it
 * does, which keeps later calls quiet for two days.
 */
import { phoneTime } from '@/platform/clocks';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { isWithinDays } from '../isWithinDays';
import { ActivityPopup } from '../popups/ActivityPopup';
import { compareVersion } from './compareVersion';

const DAYS_BETWEEN_ALERTS = 2;

/** Offers the update, unless it was offered lately or another modal is showing. */
export function getNewestVersionAlert(): void {
  const { appStore, modalStore } = rootStores;
  const { currentVersion, versionData, latestCheckVersionTime: lastShown } = appStore;

  const newest = device.os === 'ios' ? versionData?.ios : versionData?.android;
  if (!newest || !compareVersion(currentVersion, newest.version)) return;
  // A minimum narrows the offer to versions below it: 6.99.0 is told nothing when the minimum is
  // 6.50.0, but is when it is 7.0.0.
  if (newest.min_version && !compareVersion(currentVersion, newest.min_version)) return;
  if (isWithinDays(lastShown, DAYS_BETWEEN_ALERTS)) return;
  if (modalStore.modalVisible) return;

  modalStore.show(<ActivityPopup activityName="VersionAlert" extraData={newest} />);
  appStore.latestCheckVersionTime = phoneTime();
}
