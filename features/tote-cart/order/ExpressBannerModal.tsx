/*
 * Shows a picture from a url over a dimmed backdrop and closes on a tap on its button or when the
 * picture fails to load.
 */
import { StyleSheet } from 'react-native';
import { radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { AppImage } from '@/common/ui/pictures/AppImage';

/** The button's face is part of the picture: without that she would see no way out. */
export function ExpressBannerModal({ url }: { url: string }) {
  const closeModal = useCloseModal();
  // The wrapper keeps the press and error events from reaching `closeModal` as arguments.
  const close = () => closeModal();
  return (
    <Backdrop opacity={0.75}>
      <AppImage source={{ uri: url }} useRNImage style={styles.picture} onError={close}>
        <Touchable aria-label="知道了" style={styles.button} onPress={close} />
      </AppImage>
    </Backdrop>
  );
}

/**
 * The button's place is measured on the picture: it spans 230 to 280 of the 290 points, so a new
 * picture size must move it too.
 */
const styles = StyleSheet.create({
  picture: { width: 268, height: 290, alignItems: 'center', borderRadius: radius.large },
  button: { position: 'absolute', top: 230, width: 180, height: 50 },
});
