import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { backKey } from '@/platform/device/backKey';
import { device } from '@/platform/device/device';
import { rootStores } from '@/stores';
import { UserAgreementDialog } from './UserAgreementDialog';

/**
 * Whether she has accepted the user agreement, asking her if need be. It never answers when she
 * leaves the dialog by a link or the back key: what waited for it must not go on later by itself.
 */
export function showUserAgreement(navigation: AppNavigation): Promise<boolean> {
  const { appStore, modalStore } = rootStores;
  if (appStore.userAgreementAccepted) return Promise.resolve(true);

  return new Promise((answer) => {
    const onAgree = () => {
      // The dialog leaves the screen before the SDKs start, which wait for this.
      setTimeout(() => {
        appStore.userAgreementAccepted = true;
        answer(true);
      });
    };
    const onDisAgree = () => {
      answer(false);
      if (device.os !== 'ios') backKey.exitApp();
    };
    modalStore.show(
      <UserAgreementDialog
        navigation={navigation}
        onAgree={onAgree}
        onDisAgree={onDisAgree}
        onHide={() => modalStore.hide()}
      />,
    );
  });
}
