/*
 * Lays pulsing dots over a photo, each at its sticker's fractions of the width and height, and
 * passes a tap on to the caller. Until a flag in `guideStore` is set, one of the dots also gets a
 * tip that fades in and out. The tip sets that flag itself once it has played to the end.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PulseDot } from '@/common/photoViewer/PulseDot';
import { glide } from '@/common/products/card/glide';
import type { Sticker } from '@/common/products/ProductDetail';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { placeTip } from './photoRules';

const DOT = 20;
const TIP_FADE_MS = 1500;
const TIP_WIDTH = 122;
const TIP_COLOR = 'rgba(0, 0, 0, 0.7)';

interface Props {
  stickers: readonly Sticker[];
  onPress?(sticker: Sticker): void;
}

/** The points of one photo. Their fractions count on the parent's whole box. */
export const ImageStickers = observer(({ stickers, onPress }: Props) => {
  // `placeTip` chooses the sticker and the side. The result is matched by identity below, so it
  // must be one of the very objects in `stickers`, not a copy.
  const tip = rootStores.guideStore.productDetailPointTipGuide ? null : placeTip(stickers);

  // An `anchor_x` of 0.25 becomes "25%", and a missing fraction counts as 0. Percentages place the
  // top left corner, so the style's negative margins of 10 shift the box of 20 until its middle is
  // on the point.
  return stickers.map((sticker, place) => (
    <View
      key={place}
      style={[
        styles.sticker,
        { left: `${(sticker.anchor_x ?? 0) * 100}%`, top: `${(sticker.anchor_y ?? 0) * 100}%` },
      ]}
    >
      <PulseDot onPress={() => onPress?.(sticker)} />
      {tip?.sticker === sticker && <StickerTip side={tip.side} />}
    </View>
  ));
});

/** Plays once on a device. */
function StickerTip({ side }: { side: 'left' | 'right' }) {
  // Kept in state, so that each render uses the same value and the running fade isn't cut off from
  // the view.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Goes to 1 and then back to 0, with 1500 ms given to each way.
    const fade = Animated.sequence([1, 0].map((to) => glide(opacity, to, TIP_FADE_MS)));
    fade.start(({ finished }) => {
      // `finished` is false when the fade is stopped. If she leaves halfway, the cleanup stops it,
      // the flag stays unset and the tip can play another time.
      if (finished) rootStores.guideStore.productDetailPointTipGuide = true;
    });
    return () => fade.stop();
  }, [opacity]);

  // `side` is where the tip stands. At the left of the dot the row is reversed, which puts the
  // triangle at the tip's right end, pointing at the dot.
  const isLeft = side === 'left';
  return (
    <Animated.View style={[styles.tip, isLeft ? styles.atLeft : styles.atRight, { opacity }]}>
      <View style={[styles.triangle, isLeft ? styles.pointsRight : styles.pointsLeft]} />
      <View style={styles.label}>
        <Text style={styles.text}>点击锚点查看细节图</Text>
      </View>
    </Animated.View>
  );
}

/**
 * The triangle is a View without content: its transparent top and bottom borders cut the coloured
 * side border to a point.
 */
const styles = StyleSheet.create({
  sticker: { position: 'absolute', marginLeft: -DOT / 2, marginTop: -DOT / 2 },
  tip: {
    position: 'absolute',
    top: -3,
    width: TIP_WIDTH,
    height: 25,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  atLeft: { right: DOT + 5, flexDirection: 'row-reverse' },
  atRight: { left: DOT + 5, flexDirection: 'row' },
  triangle: {
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  pointsLeft: { borderRightWidth: 5, borderRightColor: TIP_COLOR },
  pointsRight: { borderLeftWidth: 5, borderLeftColor: TIP_COLOR },
  label: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: TIP_COLOR,
  },
  text: { fontSize: 11, color: colors.white },
});
