import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { showFullscreenImage } from '../photoViewer/showFullscreenImage';
import { colors } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Spinner } from '../ui/motion/Spinner';
import { AppImage } from '../ui/pictures/AppImage';
import type { Photo } from './Photo';

interface Props<Item extends Photo> {
  image?: Item | null;
  /** The row that the photo belongs to, and its place there. */
  images?: readonly Item[];
  index?: number;
  /** Runs instead of the full-screen viewer. */
  onPress?: (image: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** One photo's tile, with a spinner until the photo is uploaded. */
export function ImageView<Item extends Photo>({
  image,
  images,
  index = 0,
  onPress,
  style,
}: Props<Item>) {
  function open() {
    if (!image) return;
    if (onPress) return onPress(image, index);
    const pages = (images ?? [image]).map(({ uri }) => ({ url: uri }));
    showFullscreenImage(index, pages);
  }

  return (
    <Touchable aria-label={`第${index + 1}张照片`} onPress={open}>
      <AppImage source={image && { uri: image.uri }} isPhoto style={style}>
        {!!image && !image.upload_url && (
          <View style={[StyleSheet.absoluteFill, styles.uploading]}>
            <Spinner type="circle" size={16} color={colors.white} />
          </View>
        )}
      </AppImage>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Tinted, or the white spinner would be lost on a light photo.
  uploading: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
});
