/*
 * Hands the update popup to `whenWelcome`, which asks `findNewest` again when an observable it
 * read changes, so a version document that arrives late still leads to an offer. Opening stores
 * the time, and from then on `findNewest` names nothing for two days.
 */
import { phoneTime } from '@/platform/clocks';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { isWithinDays } from '../isWithinDays';
import { ActivityPopup } from '../popups/ActivityPopup';
import { whenWelcome } from '../unasked/whenWelcome';
import { compareVersion } from './compareVersion';

const DAYS_BETWEEN_ALERTS = 2;

function findNewest() {
  const { appStore } = rootStores;
  const { currentVersion, versionData, latestCheckVersionTime: lastShown } = appStore;

  const newest = device.os === 'ios' ? versionData?.ios : versionData?.android;
  if (!newest || !compareVersion(currentVersion, newest.version)) return;
  if (newest.min_version && !compareVersion(currentVersion, newest.min_version)) return;
  if (isWithinDays(lastShown, DAYS_BETWEEN_ALERTS)) return;
  return newest;
}

/** Offers the update, unless it was offered lately. Returns what calls it off. */
export const offerNewestVersion = () =>
  whenWelcome({
    kind: 'popup',
    place: 'Home',
    choose: findNewest,
    // The time is stored here and not when the offer is queued, so one called off unseen doesn't
    // count. Returning nothing still takes up the visit: only false would free it.
    open(newest) {
      rootStores.modalStore.show(<ActivityPopup activityName="VersionAlert" extraData={newest} />);
      rootStores.appStore.latestCheckVersionTime = phoneTime();
    },
  });
