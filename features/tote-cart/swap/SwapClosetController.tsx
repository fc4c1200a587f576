/*
 * Puts the closet tab's content on a titled screen of its own, handing the route through to it.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { SwapTabs } from './SwapTabs';

export default function SwapClosetController({ route }: ScreenProps<'SwapClosetController'>) {
  return (
    <TitledScreen title="愿望衣橱">
      <SwapTabs.Closet route={route} />
    </TitledScreen>
  );
}
