import { when } from 'mobx';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

/** An alert with the one button "确定". `onClosed` runs in whichever way she closes it. */
export function showNotice(message: string, onClosed?: () => void) {
  const { modalStore } = rootStores;
  const notice = <CustomAlertView message={message} cancel={{ title: '确定' }} />;
  modalStore.show(notice);
  if (onClosed) when(() => modalStore.children !== notice, onClosed);
}
