import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';
import { usePictureRetries } from './pictureRetries';

/**
 * A remote picture in a view that `captureView` is to capture. Android draws captures without the
 * graphics chip, where the image package keeps its pictures: a single one would make them fail.
 */
export function CapturableImage({
  source,
  description,
  resizeMode = 'cover',
  onLoad,
  onError,
  onLoadEnd,
}: CachedImageProps & { source: string }) {
  const [attempt, setAttempt] = useState(0);
  const retries = usePictureRetries(source, () => setAttempt(attempt + 1));
  return (
    <Image
      key={attempt}
      source={{ uri: source }}
      accessibilityLabel={description}
      resizeMode={resizeMode}
      fadeDuration={0}
      onLoad={({ nativeEvent }) => {
        retries.end();
        onLoad?.(nativeEvent.source);
      }}
      onError={() => {
        retries.hasFailed();
        onError?.();
      }}
      onLoadEnd={onLoadEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}
