import { Image } from 'expo-image';
import { Platform, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

export function CachedImage({
  source,
  placeholder,
  description,
  resizeMode = 'cover',
  skipsMemory,
  onLoad,
  onError,
  onLoadEnd,
}: CachedImageProps) {
  const fit = resizeMode === 'stretch' ? 'fill' : resizeMode;
  return (
    <Image
      source={source}
      placeholder={placeholder && { uri: placeholder }}
      accessibilityLabel={description}
      contentFit={fit}
      placeholderContentFit={fit}
      cachePolicy={skipsMemory ? 'disk' : 'memory-disk'}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={() => onError?.()}
      onLoadEnd={onLoadEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** iOS would keep every decoded picture until memory runs short. */
export function limitImageCache() {
  if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCount: 50 });
}
