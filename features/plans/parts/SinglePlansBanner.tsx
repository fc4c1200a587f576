/*
 * Draws the picture of the membership's benefits, whose address comes from the copywriting store,
 * with a grey shape over it while it loads. As an observer it appears by itself once the store has
 * the address.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';

export const SinglePlansBanner = observer(() => {
  const uri = rootStores.copyWritingStore.subscriber_benefit_image_url;
  // Must stay above the early return: React needs the same hooks in the same order on each render,
  // and the address may come later.
  const [isAwaited, setIsAwaited] = useState(true);
  if (!uri) return null;
  return (
    <AppImage
      source={{ uri }}
      description="会员权益"
      resizeMode="contain"
      style={styles.picture}
      onLoadEnd={() => setIsAwaited(false)}
    >
      {isAwaited && <GreyShape style={styles.shape} />}
    </AppImage>
  );
});

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaleSize(354), height: scaleSize(194) },
  // The picture has a margin of its own.
  shape: { flex: 1, margin: scaleSize(8) },
});
