import { phoneTime } from '@/platform/clocks';
import { push } from '@/platform/sdk/push';
import { rootStores } from '@/stores';
import { isWithinDays } from '../isWithinDays';
import { askWhenWelcome } from '../unasked/askWhenWelcome';
import { NotificationDialog, type NotificationDialogProps } from './NotificationDialog';

const DAYS_BETWEEN_DIALOGS = 2;

/** Asks her to switch notifications on if they are off: every two days at most, unless forced. */
export async function showNotificationDialog(content: NotificationDialogProps, force = false) {
  // When the SDK can't tell, she isn't bothered.
  const isEnabled = await push.isNotificationEnabled().catch(() => null);
  if (isEnabled ?? true) return;

  const { appStore, modalStore } = rootStores;
  if (!force) {
    const lastShown = appStore.lastShowNotifycationDialogTime;
    if (isWithinDays(lastShown, DAYS_BETWEEN_DIALOGS)) return;
  }
  askWhenWelcome(() => {
    if (!force) appStore.lastShowNotifycationDialogTime = phoneTime();
    modalStore.show(<NotificationDialog {...content} />);
  });
}
