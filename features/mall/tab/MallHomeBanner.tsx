/*
 * Shows the mall's banner carousel with a row of short feature texts beneath it, and rests the
 * carousel once it has been scrolled out of view. The block measures its own bottom edge on
 * layout, and a listener on the surrounding list's scroll compares each offset with it. Only the
 * outcome of that comparison is state, so scrolling redraws the block only when the edge is
 * crossed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Banner, type BannerProps } from '@/common/banners/Banner';
import { type ListScroll, useScrollListener } from '@/common/paging/useListScroll';
import { colors, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

/**
 * Matched to the feature texts by position, so the order here has to follow the order in which the
 * texts arrive.
 */
const FEATURE_ICONS = [
  require('@/assets/images/mall/feature_genuine.svg'),
  require('@/assets/images/mall/feature_price.svg'),
  require('@/assets/images/mall/feature_clean.svg'),
  require('@/assets/images/mall/feature_service.svg'),
];

interface Props extends Pick<BannerProps, 'banners' | 'onPress'> {
  /**
   * Either the list or a single text may be null. A null or empty text is skipped but keeps its
   * index: with the second one missing, the third still gets the third icon.
   */
  features: Maybe<readonly Maybe<string>[]>;
  /** Of the list whose header this stands in. */
  scroll: ListScroll;
}

export function MallHomeBanner({ banners, features, scroll, onPress }: Props) {
  // Infinity until the first usable layout, so no offset can exceed it and the banner does not
  // rest before its place is known. A ref serves because a new measurement alone needs no redraw.
  const bottom = useRef(Infinity);
  const [isOutOfView, setIsOutOfView] = useState(false);
  // The edge covers the feature row too: with a block ending at 230, an offset of 230 still counts
  // as in view and 231 does not. Setting the same value again causes no further redraw of the
  // carousel.
  useScrollListener(scroll, (offset) => setIsOutOfView(offset > bottom.current));

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // A browser reports no size for a screen that is covered.
        if (layout.width > 0) bottom.current = layout.y + layout.height;
      }}
    >
      <View style={[styles.size, styles.box]}>
        <Banner
          banners={banners}
          isResting={isOutOfView}
          style={styles.size}
          contentContainerStyle={styles.size}
          indicatorDefaultColor="rgba(255, 255, 255, 0.2)"
          indicatorBottomContainerStyle={styles.marks}
          onPress={onPress}
        />
      </View>
      {!!features && (
        <View style={styles.features}>
          {features.map(
            (text, place) =>
              text && (
                <View key={place} style={styles.feature}>
                  <AppImage source={FEATURE_ICONS[place]} description="" style={styles.icon} />
                  <Text numberOfLines={1} style={styles.text}>
                    {text}
                  </Text>
                </View>
              ),
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The size style goes to the box, the banner and its content alike, so the three must keep one
 * width and height. Truncating makes that width a whole number; a scaled 365.9 becomes 365.
 */
const styles = StyleSheet.create({
  size: { width: Math.trunc(scaleSize(343)), height: scaleSize(166) },
  box: {
    alignSelf: 'center',
    marginTop: space.medium,
    borderRadius: radius.medium,
    overflow: 'hidden',
    backgroundColor: colors.wash,
  },
  marks: { justifyContent: 'flex-end', paddingRight: 12 },
  features: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: space.medium,
    marginTop: 12,
  },
  feature: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: 11, color: colors.textFaint },
});
