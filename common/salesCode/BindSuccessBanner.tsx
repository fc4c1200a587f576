/*
 * Draws the coupon's picture over a dimmed backdrop, with the giver's name on top and two
 * invisible touch areas where the picture shows its buttons. The name waits for the picture to
 * load, and a picture that fails closes the modal, since nothing would be left to see or press.
 * The second area closes too, and hands `closeModal` the step to the membership screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/stores/records';
import type { AppNavigation } from '../navigation/AppNavigation';
import { colors, fontSize } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { AppImage } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';

const LONGEST_NAME = 8;

export interface ReceivedCoupon {
  banner_url?: Maybe<string>;
  referrer?: Maybe<{ nickname?: Maybe<string> }>;
}

interface Props {
  receive_coupon: ReceivedCoupon;
  navigation: AppNavigation;
}

/**
 * Eight characters stay as they are; of nine, the first eight are kept and three dots follow.
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

/** Announces the coupon that came with a sales code. Both buttons are part of the picture. */
export function BindSuccessBanner({ receive_coupon: { banner_url, referrer }, navigation }: Props) {
  const closeModal = useCloseModal();
  // Until this is true the white name would stand alone on the backdrop.
  const [isLoaded, setIsLoaded] = useState(false);

  return (
    <Backdrop opacity={0.75}>
      <AppImage
        source={{ uri: banner_url }}
        resizeMode="contain"
        style={styles.picture}
        onLoad={() => setIsLoaded(true)}
        onError={() => closeModal()}
      >
        {isLoaded && (
          <Text style={styles.giver}>你已获得{shorten(referrer?.nickname ?? '')}赠送的加衣券</Text>
        )}
        <Touchable aria-label="关闭" style={styles.close} onPress={closeModal} />
        <Touchable
          aria-label="去使用"
          style={styles.use}
          onPress={() => closeModal(() => navigation.navigate('JoinMember'))}
        />
      </AppImage>
    </Backdrop>
  );
}

/**
 * `close` and `use` must match the places of the buttons drawn in the picture, so new artwork
 * means new numbers here.
 */
const styles = StyleSheet.create({
  picture: { width: scaleSize(282), height: scaleSize(268), alignItems: 'center' },
  giver: {
    position: 'absolute',
    top: scaleSize(61),
    fontSize: fontSize.small,
    color: colors.white,
  },
  close: { position: 'absolute', top: 10, right: 0, width: 50, height: 50 },
  use: { position: 'absolute', bottom: 15, width: scaleSize(268), height: 60 },
});
