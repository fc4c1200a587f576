/*
 * Plays a look's video behind its poster, which opens and closes like a curtain. useLookPlayback
 * decides when the video is uncovered and when it has been completed; this component turns that
 * into the movement of gap and the replay button. Two outer scrolls act on top: the page's scrollY
 * fades the whole block, and the pager's scrollX scales the button that leads to the pieces.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { pixelWidth } from '@/common/products/card/cardGeometry';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { clip } from '@/platform/views/clip';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import { follow, followPages, VKU_VIDEO_HEIGHT } from '../resultLayout';
import type { Look } from '../resultPages';
import { type PlaybackProps, useLookPlayback } from './useLookPlayback';

interface Props extends PlaybackProps {
  data: Look;
  number: number;
  index: number;
  scrollX: Animated.Value;
  scrollY: Animated.Value;
  onPressProductButton(): void;
}

const MARGIN = scaleSize(12);
/**
 * The stage starts MARGIN down and is this high, so it ends exactly at the bottom of the block.
 */
const POSTER = { width: scaleSize(287), height: VKU_VIDEO_HEIGHT - MARGIN };
const CURTAIN_MS = 500;
/**
 * number counts from 0, so the badges run from LOOK1 to LOOK6 and a seventh look has none.
 */
const NUMBERED_LOOKS = 6;

export function LookVideoPlayer({ data, number, index, scrollX, scrollY, ...props }: Props) {
  const { isUncovered, onCompleted, reStartVideo, playerProps } = useLookPlayback(props);
  /** How much of the video the poster leaves free. */
  const [gap] = useState(() => new Animated.Value(0));
  // At a gap of 0 the poster covers the video; at the poster's full width the video is free.
  useEffect(() => fadeTo(gap, isUncovered ? POSTER.width : 0, CURTAIN_MS), [gap, isUncovered]);

  // A curtain: its box slides and the picture in it slides back, which needs no layout at each frame.
  const side = onCompleted ? -1 : 1;
  // The picture moves back by what its box moves, so it stands still while the box uncovers the
  // video: at a gap of 100 the poster's left 100 points are gone. After completion the side turns
  // and the poster returns from the left. At full gap the turn is not seen, since the box lies
  // outside the stage on either side.
  const slide = (way: number) => ({ transform: [{ translateX: Animated.multiply(gap, way) }] });
  // For page 2 the stops are 1, 1.5, 2, 2.5 and 3: the button is full size on its own page and
  // gone one page away.
  const pages = [index - 1, index - 0.5, index, index + 0.5, index + 1];
  const scale = followPages(scrollX, pages, [0, 0.2, 1, 0.8, 0]);
  const opacity = follow(scrollY, [0, 100, VKU_VIDEO_HEIGHT], [1, 0.1, 0]);

  // The replay button's opacity is tied to the last point of gap, so it appears only when the
  // poster has all but closed.
  return (
    <Animated.View style={[styles.block, clip, { opacity }]}>
      <View style={[styles.stage, clip]}>
        <VideoPlayer
          {...playerProps}
          source={{ uri: data.videos?.[0]?.video_url ?? '' }}
          muted
          resizeMode="cover"
          style={POSTER}
        />
        <Animated.View style={[StyleSheet.absoluteFill, clip, slide(side)]}>
          <Animated.View style={slide(-side)}>
            <AppImage
              source={{ uri: data.cover_photos?.[0]?.image_url }}
              qWidth={pixelWidth(POSTER)}
              style={POSTER}
            />
          </Animated.View>
        </Animated.View>
      </View>
      {onCompleted && (
        <Animated.View style={[styles.replay, { opacity: follow(gap, [0, 1], [1, 0]) }]}>
          <Touchable aria-label="重播" onPress={reStartVideo}>
            <AppImage source={require('@/assets/images/styling/play.svg')} style={styles.play} />
          </Touchable>
        </Animated.View>
      )}
      <Animated.View style={[styles.products, { transform: [{ scale }] }]}>
        <Touchable aria-label="查看搭配单品" onPress={props.onPressProductButton}>
          <AppImage source={require('@/assets/images/styling/pd_icon.svg')} style={styles.bag} />
        </Touchable>
      </Animated.View>
      {number < NUMBERED_LOOKS && <Text style={styles.badge}>{`LOOK${number + 1}`}</Text>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { height: VKU_VIDEO_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  stage: {
    ...POSTER,
    position: 'absolute',
    top: MARGIN,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  replay: { width: 50, height: 50 },
  play: { width: 50, height: 50 },
  products: { position: 'absolute', right: scaleSize(15), bottom: 5 },
  bag: { width: 64, height: 64 },
  badge: {
    position: 'absolute',
    top: MARGIN + 8,
    left: MARGIN + 8,
    width: 71,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.text,
    overflow: 'hidden',
    fontSize: fontSize.small,
    lineHeight: 21,
    fontWeight: '700',
    letterSpacing: 1,
    textAlign: 'center',
    color: colors.text,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
