/*
 * Checks when the dialog about notifications shows and when the time of the last one moves. Each
 * row sets the stored time, the route and the SDK's answer, then lets two seconds pass, as the
 * dialog isn't shown by the call itself.
 */
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { showNotificationDialog } from './showNotificationDialog';

const { appStore, modalStore } = rootStores;
const HOUR = 3_600_000;

jest.useFakeTimers();

// With two days between dialogs, 47 hours are too few and 49 enough. Force skips that limit and
// leaves the mark alone, but an unknown state, null, counts as enabled even then.
test.each([
  { enabled: false, hoursAgo: null, force: false, shows: true, movesMark: true },
  { enabled: false, hoursAgo: 47, force: false, shows: false, movesMark: false },
  { enabled: false, hoursAgo: 49, force: false, shows: true, movesMark: true },
  { enabled: false, hoursAgo: 1, force: true, shows: true, movesMark: false },
  { enabled: true, hoursAgo: null, force: true, shows: false, movesMark: false },
  { enabled: null, hoursAgo: null, force: true, shows: false, movesMark: false },
])(
  'notifications enabled: $enabled, asked $hoursAgo hours ago, forced: $force',
  async ({ enabled, hoursAgo, force, shows, movesMark }) => {
    // As it comes back from the device's storage.
    const mark = hoursAgo === null ? null : new Date(Date.now() - hoursAgo * HOUR).toISOString();
    appStore.lastShowNotifycationDialogTime = mark;
    modalStore.hide();
    // Null first, so that 'Totes' is a change of route in each row, though the row before left it
    // there.
    modalStore.currentRoute = null;
    modalStore.currentRoute = 'Totes';
    standIns.answerNext('push', 'isNotificationEnabled', enabled);

    await showNotificationDialog({ title: '开启物流提醒', description: '掌握物流信息' }, force);

    await jest.advanceTimersByTimeAsync(2000);

    expect(modalStore.modalVisible).toBe(shows);
    expect(appStore.lastShowNotifycationDialogTime !== mark).toBe(movesMark);
  },
);
