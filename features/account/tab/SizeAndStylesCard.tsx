/*
 * Draws a titled card of menu entries, and reports to analytics when the hint on one of them
 * appears. SizeAndStylesCard spreads each MenuEntry into a Tile, which adds the marks that the
 * entry carries, and a Bubble does the reporting from its effect. What the entries are and what a
 * press does is up to the caller.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { cardStyle } from './cardStyle';
import { type MenuEntry, POST_PHOTO } from './getColumnsItems';

/** A menu: its entries stand four to a row. */
export function SizeAndStylesCard({ title, params }: { title: string; params: MenuEntry[] }) {
  // An entry's type is its React key as well as its caption, so no two entries of one menu may
  // share it.
  return (
    <View style={cardStyle}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.tiles}>
        {params.map((entry) => (
          <Tile key={entry.type} {...entry} />
        ))}
      </View>
    </View>
  );
}

/**
 * Dot, activity picture and bubble don't exclude each other: an entry may carry them together. The
 * label for screen readers is the type alone, so the hint's text isn't part of the button's name.
 */
function Tile({ type, image, badge, bubble, activityIcon, onPress }: MenuEntry) {
  return (
    <Touchable aria-label={type} activeOpacity={0.5} style={styles.tile} onPress={onPress}>
      <View>
        <AppImage source={image} style={styles.icon} />
        {badge && <View testID="menu-dot" style={styles.dot} />}
        {!!activityIcon && <AppImage source={activityIcon} style={styles.activity} />}
      </View>
      <Text style={styles.caption}>{type}</Text>
      {!!bubble && <Bubble text={bubble} isReported={type === POST_PHOTO} />}
    </Touchable>
  );
}

/**
 * Reporting from an effect ties the event to the bubble's appearance and not to each redraw. A new
 * text in the same bubble sends nothing, but a bubble that is removed and mounted again reports
 * again. Bubbles on entries other than POST_PHOTO stay silent.
 */
function Bubble({ text, isReported }: { text: string; isReported: boolean }) {
  useEffect(() => {
    if (!isReported) return;
    AnalyticsTracker.onEvent({
      id: 'photos_appearance',
      label: '首次晒单引导出现',
      attributes: { column: '个人中心页晒单按钮' },
    });
  }, [isReported]);

  return (
    <View style={styles.bubblePlace}>
      <View style={styles.bubble}>
        <Text numberOfLines={1} style={styles.hint}>
          {text}
        </Text>
      </View>
      <View style={styles.pointer} />
    </View>
  );
}

/**
 * A width of 25% puts four tiles in a row, and flexWrap starts the next. bubblePlace reaches 30
 * past the tile on both sides, so over a tile 85 wide a hint can take up to 145 before it is cut
 * to one line; it lets presses through to what lies below. The pointer is a box without content:
 * transparent side borders and a coloured top one make a triangle 8 wide and 4 high, pointing
 * down.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 14,
    marginLeft: space.medium,
    fontSize: 15,
    fontWeight: '600',
    color: colors.text,
  },
  tiles: { paddingTop: 4, paddingBottom: 6, flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '25%', paddingVertical: 12, alignItems: 'center', gap: 6 },
  icon: { width: 28, height: 28 },
  caption: { fontSize: scaleSize(13, { maxLock: true }), color: colors.textSoft },
  dot: {
    position: 'absolute',
    right: -3,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.accent,
  },
  activity: { position: 'absolute', top: -9, left: 18, width: 38, height: 14 },
  bubblePlace: {
    position: 'absolute',
    top: -9,
    left: -30,
    right: -30,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: 7,
    borderRadius: 9,
    backgroundColor: colors.accent,
  },
  hint: { fontSize: 10, lineHeight: 17, color: colors.white },
  pointer: {
    borderWidth: 4,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: colors.accent,
  },
});
