/*
 * Shows the picture that describes a plan, an optional promotion picture below it, and a bubble of
 * tips opened by an unseen button over the first picture. An undefined url draws a grey
 * placeholder, null or empty draws no picture, and other strings are loaded. One height serves the
 * placeholder, the picture and the place of the bubble, so the three have to change together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';

/** In pixels. */
const USUAL_HEIGHT = 222;

interface Props {
  /**
   * A picture of three pixels to the point, with a question mark where `tips` open. Undefined keeps
   * its room.
   */
  url: Maybe<string>;
  /**
   * Null or empty opens no bubble.
   */
  tips: Maybe<string>;
  /**
   * Enough to keep the card even where `url` is null.
   */
  promotionUrl: Maybe<string>;
}

export function PlanInfoBanner({ url, tips, promotionUrl }: Props) {
  const [showsTips, setShowsTips] = useState(false);
  // Three pixels make a point: the usual 222 give 74 before scaling. The usual height also stands
  // in while the size is unknown or 0.
  const height = scaleSize((usePictureSize(url)?.height || USUAL_HEIGHT) / 3);
  // Undefined has to pass, since its placeholder is still to be drawn. The hooks stay above this
  // return because React needs them in the same order on each render.
  if (url === null && !promotionUrl) return null;

  // The bubble's top edge overlaps the picture by 6, and its pointer rises another 6 above that.
  return (
    <View style={[look.card, styles.card]}>
      {url === undefined && <GreyShape style={{ height }} />}
      {!!url && (
        <View style={styles.box}>
          <AppImage
            source={{ uri: url }}
            description="套餐内容"
            style={{ width: scaleSize(284), height }}
          />
          <Touchable
            aria-label="套餐说明"
            style={styles.question}
            onPress={() => setShowsTips(true)}
          />
        </View>
      )}
      {!!promotionUrl && <AppImage source={{ uri: promotionUrl }} style={styles.promotion} />}
      {showsTips && !!tips && (
        <Touchable
          style={[styles.bubble, { top: space.medium + height - 6 }]}
          onPress={() => setShowsTips(false)}
        >
          <View style={styles.pointer} />
          <Text style={styles.tips}>{tips}</Text>
          <Icon name="close" size={14} color={colors.textFaint} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Shared by the bubble and its pointer. The pointer is placed inside the bubble, so the bubble's
 * own offset is taken off its distance from the card's edge.
 */
const BUBBLE_LEFT = 32;

/**
 * The 14 in the pointer's `left` centres it on the question button: half of the button's width of
 * 40, less half of the pointer's 12, is 20 - 6.
 */
const styles = StyleSheet.create({
  // Above the rows that follow, which the bubble reaches over.
  card: { zIndex: 1, gap: 12, paddingVertical: space.medium },
  box: { alignItems: 'center', borderRadius: radius.medium, backgroundColor: colors.wash },
  question: { position: 'absolute', left: scaleSize(100), bottom: 5, width: 40, height: 40 },
  promotion: { height: scaleSize(54), borderRadius: radius.medium },
  bubble: {
    position: 'absolute',
    left: BUBBLE_LEFT,
    flexDirection: 'row',
    gap: 6,
    width: 220,
    padding: 12,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.14)',
  },
  pointer: {
    position: 'absolute',
    top: -6,
    left: space.medium + scaleSize(100) + 14 - BUBBLE_LEFT,
    borderWidth: 6,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: colors.white,
  },
  tips: { flex: 1, fontSize: fontSize.small, lineHeight: 18, color: colors.textSoft },
});
