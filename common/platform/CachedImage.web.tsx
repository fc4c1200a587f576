import type { CachedImageProps } from './CachedImage.types';

/** The browser's own element: the phones' image package would cost a twentieth of the start. */
export function CachedImage({ source, description, resizeMode = 'cover' }: CachedImageProps) {
  return (
    <img
      src={String(source)}
      alt={description}
      draggable={false}
      style={{ ...fill, objectFit: resizeMode }}
    />
  );
}

/** A browser looks after its own cache. */
export function limitImageCache() {}

// Transparent, so that a picture that fails doesn't show its description.
const fill = { position: 'absolute', width: '100%', height: '100%', color: 'transparent' } as const;
