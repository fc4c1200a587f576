import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

/** An alert with the one button "确定". */
export function showNotice(message: string, onClick?: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView message={message} cancel={{ title: '确定', onClick }} />,
  );
}
