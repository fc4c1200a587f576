import { useEffect, useState } from 'react';
import type { PictureSize } from '@/platform/views/CachedImage.types';
import type { Maybe } from '@/stores/records';
import { getImageSizes } from './getImageSizes';

/** A remote picture's own size in pixels. Null until it is known; one that can't be read is 0 × 0. */
export function usePictureSize(uri: Maybe<string>): PictureSize | null {
  const [known, setKnown] = useState<{ uri: string; size: PictureSize }>();

  useEffect(() => {
    if (!uri) return;
    let isWanted = true;
    getImageSizes(uri).then((size) => isWanted && setKnown({ uri, size }));
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return known && known.uri === uri ? known.size : null;
}
