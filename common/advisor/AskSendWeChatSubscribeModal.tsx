/*
 * Shows an invitation picture on a backdrop, with an empty tap area over the bottom of its box and
 * a close button. It keeps no state and hides nothing by itself: both taps go to the callbacks it
 * is given.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '@/platform/settings';
import { PopupCloseButton } from '../popups/PopupCloseButton';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { AppImage } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';

const INVITATION = { uri: `${settings.staticOrigin}/pages/advisor/popup.webp` };

interface Props {
  onClose: () => void;
  handleClickWechatSubscribe: () => void;
}

export function AskSendWeChatSubscribeModal({ onClose, handleClickWechatSubscribe }: Props) {
  return (
    <Backdrop>
      <View style={styles.box}>
        <AppImage source={INVITATION} unCompress useRNImage style={styles.picture} />
        <Touchable
          aria-label="添加时尚顾问"
          style={styles.tapArea}
          onPress={handleClickWechatSubscribe}
        />
        <PopupCloseButton onPress={onClose} />
      </View>
    </Backdrop>
  );
}

/**
 * The tap area is absolute, so it takes no room in the column and covers the bottom 80 of the
 * box's 330 units, across the full width.
 */
const styles = StyleSheet.create({
  box: {
    width: scaleSize(295),
    height: scaleSize(330),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  picture: { width: scaleSize(270), height: scaleSize(296) },
  tapArea: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSize(80) },
});
