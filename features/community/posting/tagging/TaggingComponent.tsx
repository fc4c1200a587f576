/*
 * Lays the photos side by side in a frame that clips them, and slides the row to the one at the
 * current index. The index and the stickers belong to the owner: an arrow asks for another index,
 * and a sticker that is let go is reported upward. The changed index comes back as a prop and
 * starts the slide.
 */
import once from 'lodash/once';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { rootStores } from '@/stores';
import { getPhotoFrame } from '../../photos/post/photoFrame';
import { fitInFrame } from '../../photos/stickers/stickerRules';
import type { DraftPhoto, DraftSticker } from '../DraftPhoto';
import { DraggableSticker } from './DraggableSticker';

interface Props {
  photos: readonly DraftPhoto[];
  index: number;
  updateSticker(sticker: DraftSticker): void;
  onChangeIndex(index: number): void;
}

/** The photo that she is tagging. Only it and its neighbours are drawn, and only arrows turn them. */
export function TaggingComponent({ photos, index, updateSticker, onChangeIndex }: Props) {
  const frame = getPhotoFrame();
  // In a frame 345 wide, index 2 gives -690, which brings the page whose left is 690 into view.
  const toValue = -index * frame.width;
  // Starts at the photo to open at, so the first one appears without a slide.
  const [translateX] = useState(() => new Animated.Value(toValue));
  // However often she taps the bare photo, the hint shows once for as long as this component is
  // mounted.
  const [explain] = useState(() =>
    once(() => rootStores.appStore.showToastWithOpacity('标记底部的单品即可添加标签')),
  );

  useEffect(() => {
    Animated.timing(translateX, { toValue, duration: 250, useNativeDriver }).start();
  }, [translateX, toValue]);

  function renderPhoto(photo: DraftPhoto, place: number) {
    // A photo two places away is unmounted with its stickers. They read their place anew on
    // return, so the owner must have kept what was reported. The neighbours stay, so that a slide
    // has both photos to show.
    if (Math.abs(place - index) > 1) return null;
    // The inner view has the size of the drawn photo, not of the frame. Stickers are placed within
    // it, so their anchors don't count the black margins.
    const size = fitInFrame(photo, frame);
    const position = { left: place * frame.width, transform: [{ translateX }] };

    return (
      <Animated.View
        key={photo.uri}
        testID={place === index ? 'tagged-photo' : undefined}
        style={[styles.page, frame, position, place !== index && styles.aside]}
      >
        <View style={size}>
          <Touchable activeOpacity={1} accessible={false} onPress={explain}>
            <AppImage source={{ uri: photo.uri }} unCompress style={size} />
          </Touchable>
          {photo.stickers?.map((sticker) => (
            <DraggableSticker
              key={sticker.product.id}
              contentSize={size}
              sticker={sticker}
              updateSticker={updateSticker}
            />
          ))}
        </View>
      </Animated.View>
    );
  }

  // Beyond either end there is no photo, and so no arrow.
  const arrow = (step: 1 | -1) =>
    photos[index + step] && (
      <Touchable
        {...(step > 0 && guideTarget('next tagged photo'))}
        aria-label={step > 0 ? '下一张' : '上一张'}
        style={[styles.arrow, step > 0 ? styles.next : styles.previous]}
        onPress={() => onChangeIndex(index + step)}
      >
        <Icon name="arrow-right" size={18} color={colors.white} />
      </Touchable>
    );

  return (
    <View {...guideTarget('tagged photo')} style={[styles.frame, frame]}>
      {photos.map(renderPhoto)}
      {arrow(-1)}
      {arrow(1)}
    </View>
  );
}

/**
 * Pages are placed absolutely, so those not drawn leave the others where they are. The back arrow
 * is the same icon, mirrored.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden', backgroundColor: '#000' },
  page: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  aside: { pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    bottom: 17,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  next: { right: 14 },
  previous: { left: 14, transform: [{ scaleX: -1 }] },
});
