import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { useRenewal } from '../requests/useRenewal';
import { type LoaderSettings, PagedLoader, type Pages } from './PagedLoader';

/**
 * A loader that asks for page 1 when the screen appears and stops when it goes. Its state is
 * observable, and it always uses the settings of the latest drawing.
 */
export function usePagedLoader<Data, Held extends Pages<Data>>(
  pages: Held,
  settings: LoaderSettings<Data>,
) {
  const latest = useLatest(settings);
  const [loader] = useState(() => new PagedLoader(pages, () => latest.current));

  useEffect(() => {
    loader.start();
    return () => loader.stop();
  }, [loader]);
  useRenewal(loader.renew);
  return loader;
}
