/*
 * Offers two rows, one to change the avatar and one to leave. The first closes the panel, waits
 * for a square picture from the device and hands it to the upload, which goes on without the
 * panel.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { imagePicker } from '@/platform/device/imagePicker';
import { rootStores } from '@/stores';
import { colors, fontSize } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Line } from '../ui/Line';
import { Text } from '../ui/text/Text';
import { uploadCustomerPhoto } from './uploadCustomerPhoto';

const AVATAR_PIXELS = 300;

/** For `panelStore.show`. `cancel` hides the panel, also before the picker opens. */
export function ChangeAvatarPanel({ cancel }: { cancel: () => void }) {
  // The panel still takes taps while it slides out.
  const isPicking = useRef(false);

  // The ref changes at once, without a render, so a second tap in the same moment already finds it
  // set.
  async function toShowImagePicker() {
    if (isPicking.current) return;
    isPicking.current = true;
    cancel();
    // The catch turns a failure into undefined after its toast, so the lines below run either way
    // and the flag is released.
    const picture = await imagePicker.pickSquare(AVATAR_PIXELS).catch(() => {
      rootStores.appStore.showToastWithOpacity('照片无法读取，请换一张');
    });
    isPicking.current = false;
    if (picture) uploadCustomerPhoto(picture);
  }

  return (
    <View>
      <Row title="更换头像" onPress={toShowImagePicker} />
      <Row title="取消" onPress={cancel} />
    </View>
  );
}

function Row({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable activeOpacity={0.5} style={styles.row} onPress={onPress}>
      <Line at="top" />
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: StyleSheet.hairlineWidth,
  },
  title: { fontSize: fontSize.body, color: colors.textSoft },
});
