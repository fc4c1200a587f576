/*
 * Turns the store's styling run into result pages once, as the screen mounts, and hands them with
 * a first index to the pager, or shows the error page if there is no run.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { ServiceErrorPage } from '../InformationPage';
import { StylingResults } from './pager/StylingResults';
import { getInitialIndex, getResultPages } from './resultPages';

export default function RecommendedResultContainer({ route }: ScreenProps<'RecommendedResult'>) {
  // The pages stay as they are, whatever happens to the store's record.
  const [opening] = useState(() => {
    const run = rootStores.recommendServiceStore.recommendStylingService;
    // This null is kept too: a run that reaches the store later does not replace the error page.
    if (!run) return null;
    const pages = getResultPages(run.recommend_styling_products ?? []);
    return { pages, initialIndex: getInitialIndex(pages, route.params?.initConfig) };
  });
  return opening ? <StylingResults {...opening} /> : <ServiceErrorPage />;
}
