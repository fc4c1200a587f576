import { restartOnNewParams } from '@/common/navigation/restartOnNewParams';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { SatisfiedClosetProps } from '../closet/MySatisfiedClosetContainer';
import { SwapTabs } from './SwapTabs';

function SwapSatisfiedClosetController({ route }: SatisfiedClosetProps) {
  return (
    <TitledScreen title="满分单品">
      <SwapTabs.Satisfied route={route} />
    </TitledScreen>
  );
}

export default restartOnNewParams(SwapSatisfiedClosetController);
