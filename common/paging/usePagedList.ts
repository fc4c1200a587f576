import { useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { HeldPages, type PageRules } from './HeldPages';
import type { LoaderSettings } from './PagedLoader';
import { usePagedLoader } from './usePagedLoader';

type Settings<Data, Item> = Omit<LoaderSettings<Data>, 'request'> &
  PageRules<Data, Item> & { request(page: number, cursor: string): Promise<Data | null> };

/**
 * The paged loader for a screen that keeps its items itself:
 *
 *     const list = usePagedList({
 *       request: (page) => ask(QUERY, { page, per_page: 20 }),
 *       itemsOf: (data) => data.products,
 *       hasMore: whileFull(20),
 *       dropRepeats: onlyOnce,
 *     });
 */
export function usePagedList<Data, Item>(settings: Settings<Data, Item>) {
  const latest = useLatest(settings);
  const [pages] = useState(() => new HeldPages<Data, Item>(() => latest.current));
  return usePagedLoader<Data, typeof pages>(pages, {
    ...settings,
    async request(page) {
      const data = await settings.request(page, page === 1 ? '' : pages.cursor);
      // An answer without its list says as little as none at all.
      return data && (page > 1 || settings.itemsOf(data, page)) ? data : null;
    },
  });
}
