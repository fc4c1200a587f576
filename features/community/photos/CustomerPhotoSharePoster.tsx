/*
 * Lays out a poster of a post's photo and a mini program code, then turns it into an image. Each
 * picture reports its loading, and when both have done so a timer starts, the card is captured,
 * and the resulting uri goes to the panel store. The photo is sized by calculation and cropped by
 * its frame. All lengths pass through size, so the proportions hold on other screen widths.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { CapturedView } from '@/common/ui/pictures/CapturedView';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { captureView } from '@/platform/device/captureView';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { LikeHeart } from '../kit/likes/LikeHeart';

/** A picture that has loaded may not be on the screen yet. */
const CAPTURE_AFTER_MS = 350;

interface Props {
  imageUrl: string;
  miniProgramCodeUrl: Maybe<string>;
}

/** Captures itself for the share panel once both pictures are there. */
export function CustomerPhotoSharePoster({ imageUrl, miniProgramCodeUrl }: Props) {
  const card = useRef<View>(null);
  const photoSize = usePictureSize(imageUrl);
  const [hasPhoto, setHasPhoto] = useState(false);
  const [hasCode, setHasCode] = useState(false);

  useEffect(() => {
    // Both flags only ever go from false to true, so the capture is scheduled once per mounted
    // poster, whichever picture loads first.
    if (!hasPhoto || !hasCode) return;
    const timer = setTimeout(async () => {
      // After a failure the share buttons stay inactive, and she can still cancel.
      const uri = card.current && (await captureView(card.current).catch(() => null));
      // Looks at the ref a second time because the poster may have been closed during the capture;
      // a late image must not reach the panel then. A failed capture stores null.
      if (card.current) rootStores.panelStore.shareImageUri = uri;
    }, CAPTURE_AFTER_MS);
    // Closing the poster within the delay cancels the capture.
    return () => clearTimeout(timer);
  }, [hasPhoto, hasCode]);

  return (
    <CapturedView ref={card} testID="post-poster" style={styles.card}>
      <View style={styles.frame}>
        <AppImage
          source={{ uri: imageUrl }}
          unCompress
          description="晒单"
          style={getCoveringSize(photoSize)}
          onLoad={() => setHasPhoto(true)}
        />
      </View>
      <View style={styles.foot}>
        <AppImage
          source={{ uri: miniProgramCodeUrl }}
          unCompress
          description="小程序码"
          style={styles.code}
          onLoad={() => setHasCode(true)}
        />
        <View>
          <View style={styles.line}>
            <Text style={styles.call}>扫码来为我的最新穿搭点赞！</Text>
            <LikeHeart isLiked size={size(10)} />
          </View>
          <Text style={styles.slogan}>高品质品牌服饰随心穿你也可以！</Text>
        </View>
      </View>
    </CapturedView>
  );
}

/**
 * FRAME and the styles call this while the module loads, so it has to stay above them; the
 * component above uses it only when it renders.
 */
const size = (length: number) => scaleSize(length, { maxLock: true });

const FRAME = { width: size(237), height: size(316) };

/** The frame crops the photo: a browser's capture would stretch one that is told to cover it. */
function getCoveringSize(photo: Maybe<typeof FRAME>) {
  // Until the photo's size is known, or if a side is 0, the frame's own size is used, which also
  // avoids dividing by zero.
  if (!photo?.width || !photo.height) return FRAME;
  // The larger ratio fills both sides. Before scaling, a 1000 by 1000 photo in the 237 by 316
  // frame has ratios 0.237 and 0.316; 0.316 gives 316 by 316, and the frame cuts 39.5 off the left
  // and the right.
  const scale = Math.max(FRAME.width / photo.width, FRAME.height / photo.height);
  return { width: photo.width * scale, height: photo.height * scale };
}

/**
 * The measures depend on each other: 265 less two paddings of 14 is the frame's 237, and 410 less
 * the top padding and the frame's 316 leaves 80 for the foot.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: size(265),
    height: size(410),
    paddingTop: size(14),
    paddingHorizontal: size(14),
    backgroundColor: colors.white,
  },
  frame: {
    ...FRAME,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.wash,
  },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  code: { width: size(58), height: size(59) },
  line: { flexDirection: 'row', alignItems: 'center' },
  call: { fontSize: size(12), fontWeight: '700', color: colors.text },
  slogan: { marginTop: 6, fontSize: size(11), color: colors.textFaint },
});
