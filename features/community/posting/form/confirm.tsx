/*
 * Opens the cancel-or-confirm alert straight from code, through the modal store; onClick runs on
 * the confirming button alone.
 */
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

export function confirm(message: string, onClick: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView
      message={message}
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title: '确认', type: 'highLight', onClick }]}
    />,
  );
}
