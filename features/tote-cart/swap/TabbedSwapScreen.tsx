import { useEffect, useState } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { TopTabs } from '@/platform/views/TopTabs';
import type { TopTabsProps } from '@/platform/views/TopTabs.types';
import { SwapTabBar } from './SwapTabBar';

interface Props extends Pick<TopTabsProps, 'screens'> {
  title: string;
  /** One for each screen. The first ones given stay. */
  tabTitles: string[];
}

/** A swap screen with tabs. It reports how long she stayed. */
export function TabbedSwapScreen({ title, tabTitles, screens }: Props) {
  const [titles] = useState(tabTitles);

  useEffect(() => {
    const openedAt = Date.now();
    return () => {
      const durationTime = Math.max(0, Date.now() - openedAt);
      AnalyticsTracker.onEventDuration({ id: 'swap_in', durationTime });
    };
  }, []);

  return (
    <TitledScreen title={title} hasBottomLine={false}>
      <TopTabs screens={screens} tabBar={(props) => <SwapTabBar {...props} titles={titles} />} />
    </TitledScreen>
  );
}
