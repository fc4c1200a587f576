import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { Maybe } from '@/stores/records';
import type { PictureSize } from '../platform/views/CachedImage.types';

/** A remote picture's own size in pixels. Null until it is known, and when it can't be read. */
export function usePictureSize(uri: Maybe<string>): PictureSize | null {
  const [known, setKnown] = useState<{ uri: string; size: PictureSize }>();

  useEffect(() => {
    if (!uri) return;
    let isWanted = true;
    Image.getSize(
      uri,
      (width, height) => isWanted && setKnown({ uri, size: { width, height } }),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return known && known.uri === uri ? known.size : null;
}
