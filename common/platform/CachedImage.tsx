/*
 * Fills its parent with a picture through expo-image, which caches it in memory and on disk.
 */
import { Image } from 'expo-image';
import { Platform, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

export function CachedImage({ source, description, resizeMode = 'cover' }: CachedImageProps) {
  return (
    <Image
      source={source}
      accessibilityLabel={description}
      contentFit={resizeMode}
      cachePolicy="memory-disk"
      style={StyleSheet.absoluteFill}
    />
  );
}

/** iOS would keep every decoded picture until memory runs short. */
export function limitImageCache() {
  // The limit counts pictures, not bytes, and holds for the whole app.
  if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCount: 50 });
}
