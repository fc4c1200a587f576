/*
 * Draws the small badge that names the kind of recommendation and, on the top card, its star
 * rating. The kind's __typename picks a look, from which both the title and the five stars are
 * built with the same icon. CrossFade lays the two over each other and drives their opacities from
 * one looping value. Cards further down show the title alone and so run no loop.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { useLoop } from '@/common/ui/motion/useLoop';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { getStarFills, type Kind } from './recommendationRules';

/**
 * Keyed by __typename, so a new kind needs an entry here before it gets a badge. The icon and its
 * grey twin share one size, because a star lays the coloured one exactly over the grey one.
 */
const LOOKS = {
  PersonalRecsItemFashionKind: {
    label: '潮流推荐',
    background: require('@/assets/images/styling/background_red.svg'),
    icon: require('@/assets/images/styling/fashion_kind_icon.svg'),
    greyIcon: require('@/assets/images/styling/fashion_kind_icon_grey.svg'),
    size: { width: 11, height: 16 },
  },
  PersonalRecsItemSimilarCustomerKind: {
    label: '会员推荐',
    background: require('@/assets/images/styling/background_yellow.svg'),
    icon: require('@/assets/images/styling/similar_customer_kind_icon.svg'),
    greyIcon: require('@/assets/images/styling/similar_customer_kind_icon_grey.svg'),
    size: { width: 12, height: 13 },
  },
  PersonalRecsItemSimilarProductKind: {
    label: '关联推荐',
    background: require('@/assets/images/styling/background_orange.svg'),
    icon: require('@/assets/images/styling/similar_product_kind_icon.svg'),
    greyIcon: require('@/assets/images/styling/similar_product_kind_icon_grey.svg'),
    size: { width: 14, height: 14 },
  },
};

const CYCLE_SECONDS = 6;

/** Why it is recommended. On the top card that takes turns with its stars. */
export function RecommendKindBadge({ kind, isOnTop }: { kind: Kind; isOnTop: boolean }) {
  // A null kind and a type without an entry both end in no badge.
  const look = kind && LOOKS[kind.__typename];
  if (!kind || !look) return null;
  const { icon, greyIcon, size } = look;

  const title = (
    <View style={styles.layer}>
      <AppImage source={icon} style={size} />
      <Text style={styles.label}>{look.label}</Text>
    </View>
  );
  // Each star is a grey icon with a clipped coloured copy on top. The copy keeps its full size
  // while its frame narrows: for 3.5 stars and an icon 14 wide, the frames are 14, 14, 14, 7 and 0
  // wide. Without the hidden overflow all five would look full.
  const stars = (
    <View style={styles.layer}>
      {getStarFills(kind.rec_star).map((share, place) => (
        <AppImage key={place} source={greyIcon} style={size}>
          <View style={[styles.filled, { width: size.width * share }]}>
            <AppImage source={icon} style={size} />
          </View>
        </AppImage>
      ))}
    </View>
  );
  return (
    <AppImage source={look.background} style={styles.badge}>
      {isOnTop ? <CrossFade first={title} second={stars} /> : title}
    </AppImage>
  );
}

/** Each stays for two seconds, and turns into the other within one. */
function CrossFade({ first, second }: { first: ReactNode; second: ReactNode }) {
  const progress = useLoop(CYCLE_SECONDS * 1000);
  // The seconds become shares of a cycle: 0, 1/3, 1/2, 5/6 and 1. The shares must rise and match
  // the output lists below in number.
  const inputRange = [0, 2, 3, 5, 6].map((seconds) => seconds / CYCLE_SECONDS);
  // The two lists add up to 1 at each point, so halfway through a change, at 2.5 seconds, both
  // layers stand at 0.5. Each list ends on the value it starts with, which lets the loop begin
  // again without a jump.
  const fading = (outputRange: number[]) => [
    StyleSheet.absoluteFill,
    { opacity: progress.interpolate({ inputRange, outputRange }) },
  ];
  return (
    <>
      <Animated.View style={fading([1, 1, 0, 0, 1])}>{first}</Animated.View>
      <Animated.View style={fading([0, 0, 1, 1, 0])}>{second}</Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  badge: { width: 97, height: 28 },
  layer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 7,
  },
  label: { fontSize: fontSize.small, fontWeight: '700', color: colors.text },
  filled: { overflow: 'hidden' },
});
