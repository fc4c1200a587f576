import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { showFullscreenImage } from './showFullscreenImage';

interface PhotoRecord {
  url?: string | null;
  mobile_url?: string | null;
}

interface Props {
  image?: PhotoRecord | null;
  /** The list that `image` belongs to, at `index`. */
  images?: readonly PhotoRecord[];
  index?: number;
  style?: StyleProp<ViewStyle>;
}

/** A photo that opens its list full screen when tapped. */
export function ZoomableImage({ image, images = [], index = 0, style }: Props) {
  function open() {
    if (!image) return;
    const photos = (images.length ? images : [image]).map(({ url }) => ({
      url,
      unCompress: true,
      resizeMode: 'contain' as const,
    }));
    showFullscreenImage(index, photos);
  }

  return (
    <Touchable
      activeOpacity={1}
      aria-label="查看大图"
      disabled={!image}
      style={style}
      onPress={open}
    >
      {image && (
        <AppImage
          source={{ uri: image.url }}
          defaultSource={{ uri: image.mobile_url }}
          unCompress
          isPhoto
          style={[style, styles.inPlace]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The picture shares the style for its size and corners, but the area around it has the margins.
  inPlace: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    marginTop: 0,
    marginRight: 0,
    marginBottom: 0,
    marginLeft: 0,
  },
});
