/*
 * Shows the collections tab's content alone, under its own title.
 */
import { TitledScreen } from '@/common/ui/TitledScreen';
import { SwapTabs } from './SwapTabs';

export default function SwapController() {
  return (
    <TitledScreen title="下周穿什么">
      <SwapTabs.Collections />
    </TitledScreen>
  );
}
