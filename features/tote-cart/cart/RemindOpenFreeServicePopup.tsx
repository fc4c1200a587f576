/*
 * Offers raz in a popup drawn on a picture from the service, with one button to accept and two
 * ways to decline. Each choice closes the popup first and hands its follow-up to `closeModal`, so
 * the next screen does not open under the popup.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { ActionButton } from '@/common/ui/buttons/ActionBar';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

interface Props {
  picture: string;
  /** Both run after the popup has closed. */
  goToteLock(): void;
  goFreeService(): void;
}

export function RemindOpenFreeServicePopup({ picture, goToteLock, goFreeService }: Props) {
  const closeModal = useCloseModal();
  // Shared by the later button and the corner, so closing the popup there still goes on to
  // `goToteLock` and does not merely stop.
  const decline = () => closeModal(goToteLock);
  return (
    <Backdrop>
      <AppImage source={{ uri: picture }} useRNImage style={styles.picture}>
        <ActionButton
          title="免费开通"
          style={styles.open}
          onPress={() => closeModal(goFreeService)}
        />
        <Touchable style={styles.later} onPress={decline}>
          <Text style={styles.laterTitle}>以后再说</Text>
        </Touchable>
        <Touchable aria-label="关闭" style={styles.corner} onPress={decline} />
      </AppImage>
    </Backdrop>
  );
}

/**
 * The controls are placed against the edges of the picture, which has a fixed size. `later` sits 8
 * lower to make up for its padding of 8, which leaves its text `scaleSize(16)` above the edge
 * while the touch area grows.
 */
const styles = StyleSheet.create({
  picture: { width: 267, height: 338, alignItems: 'center' },
  open: {
    position: 'absolute',
    bottom: scaleSize(16) + 30,
    width: scaleSize(178),
    height: scaleSize(40),
    borderRadius: scaleSize(20),
  },
  later: { position: 'absolute', bottom: scaleSize(16) - 8, padding: 8 },
  laterTitle: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  corner: { position: 'absolute', top: 0, right: 0, width: scaleSize(24), height: scaleSize(24) },
});
