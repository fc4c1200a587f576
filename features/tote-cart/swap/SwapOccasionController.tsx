/*
 * Shows the occasion and collection tabs on one screen, with the first title taken from her plan.
 */
import { observer } from 'mobx-react';
import { rootStores } from '@/stores';
import { SwapTabs } from './SwapTabs';
import { TabbedSwapScreen } from './TabbedSwapScreen';

/**
 * Outside the component, so the object stays the same between renders.
 */
const screens = { SwapOccasion: SwapTabs.Occasion, SwapCollection: SwapTabs.Collections };

export default observer(function SwapOccasionController() {
  const plan = rootStores.currentCustomerStore.subscription?.subscription_type;
  // An empty name falls back too.
  const tabTitles = [plan?.occasion_display || '场合', '精选'];
  return <TabbedSwapScreen title="帮我推荐" tabTitles={tabTitles} screens={screens} />;
});
