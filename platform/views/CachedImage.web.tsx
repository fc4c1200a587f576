import { useState } from 'react';
import { afterNextFrame } from '../afterNextFrame';
import type { CachedImageProps } from './CachedImage.types';

let firstScreen: 'unseen' | 'awaited' | 'drawn' = 'unseen';

/** Pictures that arrive before the first screen is drawn would hold it up, so they wait for it. */
function howToLoad(): 'eager' | 'lazy' {
  if (firstScreen === 'unseen') {
    firstScreen = 'awaited';
    afterNextFrame(() => {
      firstScreen = 'drawn';
      for (const image of document.images) image.loading = 'eager';
    });
  }
  return firstScreen === 'drawn' ? 'eager' : 'lazy';
}

/** The browser's own element: the phones' image package would cost a twentieth of the start. */
export function CachedImage({
  source,
  placeholder,
  description,
  resizeMode = 'cover',
  onLoad,
  onError,
  onLoadEnd,
}: CachedImageProps) {
  const [loading] = useState(howToLoad);
  const [loaded, setLoaded] = useState<typeof source>();
  const [failed, setFailed] = useState<typeof source>();
  const style = { ...fill, objectFit: resizeMode === 'stretch' ? 'fill' : resizeMode } as const;

  return (
    <>
      {!!placeholder && loaded !== source && (
        <img
          key={placeholder}
          src={placeholder}
          alt=""
          draggable={false}
          style={style}
          onError={({ currentTarget }) => {
            currentTarget.hidden = true;
          }}
        />
      )}
      <img
        // Ahead of the address, which starts the loading.
        loading={loading}
        src={String(source)}
        alt={description}
        draggable={false}
        // A browser would draw its sign for a broken picture.
        style={failed === source ? { ...style, opacity: 0 } : style}
        onLoad={({ currentTarget }) => {
          if (placeholder) setLoaded(source);
          if (failed) setFailed(undefined);
          onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
          onLoadEnd?.();
        }}
        onError={() => {
          setFailed(source);
          onError?.();
          onLoadEnd?.();
        }}
      />
    </>
  );
}

/** A browser looks after its own cache. */
export function limitImageCache() {}

// Transparent, so that a picture on its way doesn't show its description.
const fill = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  color: 'transparent',
} as const;
