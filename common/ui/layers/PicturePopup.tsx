import { StyleSheet, View } from 'react-native';
import { PopupCloseButton } from '../buttons/PopupCloseButton';
import { Touchable } from '../buttons/Touchable';
import { AppImage, type AppImageProps } from '../pictures/AppImage';
import { scaleSize } from '../scaleSize';
import { Backdrop } from './Backdrop';

/** In the design's points. In a box taller than the picture the cross lies above it. */
const USUAL_SIZES = { box: 348, width: 296, height: 348, tapArea: 89 };

interface Props extends Pick<AppImageProps, 'source' | 'useRNImage' | 'unCompress'> {
  label: string;
  sizes?: typeof USUAL_SIZES;
  onPress: () => void;
  onClose: () => void;
}

/** The button is part of the picture, somewhere along its bottom. */
export function PicturePopup({ label, sizes = USUAL_SIZES, onPress, onClose, ...picture }: Props) {
  const [width, height] = [scaleSize(sizes.width), scaleSize(sizes.height)];
  return (
    <Backdrop>
      <View style={[styles.box, { height: scaleSize(sizes.box) }]}>
        <AppImage {...picture} style={{ width, height }} />
        <Touchable
          aria-label={label}
          style={[styles.tapArea, { height: scaleSize(sizes.tapArea) }]}
          onPress={onPress}
        />
        <PopupCloseButton onPress={onClose} />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  box: { width: scaleSize(295), alignItems: 'center', justifyContent: 'flex-end' },
  tapArea: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
