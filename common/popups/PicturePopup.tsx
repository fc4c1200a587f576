/*
 * Lays a picture on a backdrop, with a strip along its bottom that takes the tap and a close
 * button. A tap higher up the picture doesn't call `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { AppImage, type AppImageProps } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';
import { PopupCloseButton } from './PopupCloseButton';

interface Props extends Pick<AppImageProps, 'source' | 'useRNImage'> {
  /**
   * The strip draws nothing itself, so this is its name for a screen reader.
   */
  label: string;
  onPress: () => void;
  onClose: () => void;
}

/** The button is part of the picture, somewhere along its bottom. */
export function PicturePopup({ label, onPress, onClose, ...picture }: Props) {
  return (
    <Backdrop>
      <View style={styles.box}>
        <AppImage {...picture} style={styles.picture} />
        <Touchable aria-label={label} style={styles.tapArea} onPress={onPress} />
        <PopupCloseButton onPress={onClose} />
      </View>
    </Backdrop>
  );
}

/**
 * The strip covers 89 of 348, about the lowest quarter, and scales with the picture.
 */
const styles = StyleSheet.create({
  box: { width: scaleSize(295), height: scaleSize(348), alignItems: 'center' },
  picture: { width: scaleSize(296), height: scaleSize(348) },
  tapArea: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSize(89) },
});
