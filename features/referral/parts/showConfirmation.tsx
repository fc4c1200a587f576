import type { CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

export function showConfirmation(
  question: CustomAlertViewProps,
  title: string,
  onClick: () => void,
) {
  rootStores.modalStore.show(
    <CustomAlertView
      {...question}
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title, type: 'highLight', onClick }]}
    />,
  );
}
