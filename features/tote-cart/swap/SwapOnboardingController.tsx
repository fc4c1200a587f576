/*
 * Offers collections and closet as two tabs, with titles listed in the order of the screens.
 */
import { SwapTabs } from './SwapTabs';
import { TabbedSwapScreen } from './TabbedSwapScreen';

const screens = { SwapCollection: SwapTabs.Collections, SwapCloset: SwapTabs.Closet };

export default function SwapOnboardingController() {
  return <TabbedSwapScreen title="换装" tabTitles={['精选', '愿望衣橱']} screens={screens} />;
}
