import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';
import { CapturableImage } from './CapturableImage';
import { usePictureRetries } from './pictureRetries';

export function CachedImage(props: CachedImageProps) {
  const { source, placeholder, description, resizeMode = 'cover', isEnlarged } = props;
  const [loaded, setLoaded] = useState<typeof source>();
  const view = useRef<Image>(null);
  const retries = usePictureRetries(source, () => view.current?.reloadAsync().catch(() => {}));

  // The app's own pictures in such a view are drawings, which can be captured as they are.
  if (props.isCaptured && typeof source === 'string') {
    return <CapturableImage {...props} source={source} />;
  }

  const fit = resizeMode === 'stretch' ? 'fill' : resizeMode;
  const picture = {
    source,
    contentFit: fit,
    cachePolicy: props.skipsMemory ? 'disk' : 'memory-disk',
    style: StyleSheet.absoluteFill,
  } as const;
  return (
    <>
      <Image
        {...picture}
        ref={view}
        placeholder={placeholder && { uri: placeholder }}
        accessibilityLabel={description}
        placeholderContentFit={fit}
        onLoad={({ source: { width, height } }) => {
          // The many others needn't be drawn again.
          if (isEnlarged !== undefined) setLoaded(source);
          retries.end();
          props.onLoad?.({ width, height });
        }}
        onError={() => {
          retries.hasFailed();
          props.onError?.();
        }}
        onLoadEnd={props.onLoadEnd}
      />
      {/* The package shrinks a picture to its view, and Android's keeps to that once it has loaded. */}
      {isEnlarged && loaded === source && <Image {...picture} allowDownscaling={false} />}
    </>
  );
}

/** iOS would keep every decoded picture until memory runs short. */
export function limitImageCache() {
  if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCount: 50 });
}
