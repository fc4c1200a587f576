import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

/** Call it before estimated sizes are saved as they are. */
export function askWhetherSizesAreRight(onYes: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView
      message="常穿尺码都正确吗？"
      cancel={{ title: '我再看看', type: 'highLight' }}
      other={[{ title: '是的', type: 'highLight', onClick: onYes }]}
    />,
  );
}
