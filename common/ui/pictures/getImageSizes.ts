import { Image } from 'react-native';
import type { PictureSize } from '@/platform/views/CachedImage.types';

/** A remote picture's own size in pixels. It never fails: one that can't be read is 0 × 0. */
export const getImageSizes = (uri: string) =>
  new Promise<PictureSize>((resolve) =>
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => resolve({ width: 0, height: 0 }),
    ),
  );
