/*
 * Puts the satisfied tab's content on a titled screen of its own, handing the route through to it.
 */
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { SatisfiedClosetProps } from '../closet/MySatisfiedClosetContainer';
import { SwapTabs } from './SwapTabs';

export default function SwapSatisfiedClosetController({ route }: SatisfiedClosetProps) {
  return (
    <TitledScreen title="满分单品">
      <SwapTabs.Satisfied route={route} />
    </TitledScreen>
  );
}
