/*
 * Frames the ruler editor, which is drawn only when `isMeasureKey` accepts the route's `type`;
 * with another or none, the titled screen stays empty.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { MeasureEditor } from './editor/MeasureEditor';
import { isMeasureKey } from './measureChain';

/** One body measure, taken on a ruler. */
export default function EditSizeContainer(screen: ScreenProps<'EditSize'>) {
  return (
    <TitledScreen hasBottomLine={false}>
      {isMeasureKey(screen.route.params?.type) && <MeasureEditor {...screen} />}
    </TitledScreen>
  );
}
