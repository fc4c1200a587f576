/*
 * Draws one poster with the sender's avatar, name and QR code laid over the picture, and hands out
 * a function that captures it as an image. The two pictures report their loading into a ref, and
 * the capture function checks those flags before it takes the sheet. Everything meant for the
 * image has to be inside the captured view.
 */
import { observer } from 'mobx-react';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { CapturedView } from '@/common/ui/pictures/CapturedView';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { captureView } from '@/platform/device/captureView';
import { rootStores } from '@/stores';
import type { ReferralPoster } from '../../records';

/** Rejects while a picture is missing. */
export type CapturePoster = () => Promise<string>;

interface Props {
  /** Given to the poster that is on show. */
  ref?: Ref<CapturePoster>;
  poster: ReferralPoster;
  height: number;
}

export const ReferralPosterPage = observer(({ ref, poster, height }: Props) => {
  const { avatarUrl, nickname } = rootStores.currentCustomerStore;
  const sheet = useRef<View>(null);
  // A ref and not state, since loading changes nothing on screen; the capture function reads the
  // flags when called. A poster without a QR image starts with code already true, because no load
  // event could be expected to set it. The initial value counts for the first render alone.
  const loaded = useRef({ picture: false, code: !poster.qr_code_image }).current;

  // Because the function is async, the throw reaches the caller as a rejected promise. Without a
  // dependency list the handle is renewed at each render, while the refs it reads remain the same.
  useImperativeHandle(ref, () => async () => {
    // Without its code the poster would lead nobody to her.
    if (!sheet.current || !loaded.picture || !loaded.code) throw 'A picture is missing';
    // Reached when the sheet is mounted and both flags are set.
    return captureView(sheet.current);
  });

  // Two to three in proportion: a height of 480 gives a width of 320. The sheet and the picture
  // share it, so the picture fills the sheet.
  const size = { width: (height * 2) / 3, height };
  return (
    <CapturedView ref={sheet} style={[styles.sheet, size]}>
      <AppImage
        source={{ uri: poster.image_url }}
        description="海报"
        unCompress
        style={size}
        onLoad={() => {
          loaded.picture = true;
        }}
      />
      <View style={styles.sender}>
        <Avatar url={avatarUrl} size={40} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {nickname}
          </Text>
          <Text numberOfLines={1} style={styles.description}>
            {poster.description}
          </Text>
        </View>
      </View>
      <AppImage
        source={{ uri: poster.qr_code_image }}
        description="二维码"
        resizeMode="contain"
        unCompress
        style={styles.code}
        onLoad={() => {
          loaded.code = true;
        }}
      />
    </CapturedView>
  );
});

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.wash },
  sender: {
    position: 'absolute',
    left: scaleSize(12),
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
  },
  texts: { width: 100 },
  name: { fontSize: 13, lineHeight: 20, fontWeight: '600', color: colors.white },
  description: { fontSize: 10, lineHeight: 16, color: colors.white },
  code: {
    position: 'absolute',
    right: scaleSize(12),
    bottom: 12,
    width: scaleSize(50),
    height: scaleSize(50),
  },
});
