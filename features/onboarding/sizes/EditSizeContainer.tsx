import { restartOnNewParams } from '@/common/navigation/restartOnNewParams';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { MeasureEditor } from './editor/MeasureEditor';
import { isMeasureKey } from './measureChain';

/** One body measure, taken on a ruler. */
function EditSizeContainer(screen: ScreenProps<'EditSize'>) {
  return (
    <TitledScreen hasBottomLine={false}>
      {isMeasureKey(screen.route.params?.type) && <MeasureEditor {...screen} />}
    </TitledScreen>
  );
}

export default restartOnNewParams(EditSizeContainer);
