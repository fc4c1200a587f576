import { when } from 'mobx';
import { rootStores } from '@/stores';

/** A customer has no use for the launch guide. From the home she is led on as after any sign-in. */
export function endGuide() {
  const { appStore } = rootStores;
  if (appStore.isGuided) return;
  // An iPhone set up from a backup knows her session, but she has still to accept the agreement there.
  when(
    () => appStore.userAgreementAccepted,
    () => {
      appStore.finishedLoginStatus.beginning = true;
      appStore.isGuided = true;
    },
  );
}
