/*
 * Lists the pieces of a look in a scroll area of its own inside the page's scroll. A tap on a
 * row's picture or texts reports the unit, while the favourite toggle sits beside that touch area
 * and so does not open the piece. The list is memoised, so redraws of LookPage reach it only when
 * the look or one of the callbacks changes.
 */
import compact from 'lodash/compact';
import { memo } from 'react';
import { type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { StylingFavoriteToggle } from '../../StylingFavoriteToggle';
import { MainProductLabel } from '../MainProductLabel';
import { VKU_VIDEO_HEIGHT } from '../resultLayout';
import type { KeepUnit, Look } from '../resultPages';

/**
 * LookPage takes these callbacks in through LookEvents and passes them down unchanged.
 */
export interface ShopwindowEvents {
  /** She adds a piece to her favourites. */
  updateFavoriteStatus(touch: GestureResponderEvent): void;
  didSelectedProductItem(unit: KeepUnit): void;
}

/** The pieces of a look, the main one first. */
export const LookShopwindow = memo(({ data, ...events }: ShopwindowEvents & { data: Look }) => (
  <View style={styles.window}>
    <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
      {compact([data.visual_keep_unit, ...(data.assoc_visual_keep_units ?? [])]).map(
        (unit, place) => (
          <LookItemRow
            key={place}
            {...events}
            unit={unit}
            isMain={unit === data.visual_keep_unit}
          />
        ),
      )}
    </ScrollView>
  </View>
));

/**
 * The caller decides isMain by identity, not by place: without a visual_keep_unit, compact drops
 * the gap, and the first row is then an associated piece with no label.
 */
function LookItemRow({
  unit,
  isMain,
  ...events
}: ShopwindowEvents & { unit: KeepUnit; isMain: boolean }) {
  // A unit may lack its product; the row is still drawn, with no picture address and no texts.
  const { product } = unit;
  return (
    <View testID="look-item" style={styles.row}>
      <Touchable style={styles.product} onPress={() => events.didSelectedProductItem(unit)}>
        <AppImage
          source={{ uri: product?.hanging_photos?.[0]?.medium_url }}
          resizeMode="contain"
          style={[styles.photo, isMain && styles.mainPhoto]}
        >
          {isMain && <MainProductLabel />}
        </AppImage>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {product?.title}
          </Text>
          <Text numberOfLines={1} style={styles.brand}>
            {product?.brand?.name}
          </Text>
        </View>
      </Touchable>
      <StylingFavoriteToggle {...unit} updateFavoriteStatus={events.updateFavoriteStatus} />
    </View>
  );
}

/**
 * The window's height is fixed and a row takes 111, so four pieces need 444 and scroll if the
 * window is lower.
 */
const styles = StyleSheet.create({
  window: { height: VKU_VIDEO_HEIGHT - 30 },
  row: {
    height: 111,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    marginHorizontal: space.medium,
    borderBottomWidth: 1,
    borderColor: colors.wash,
  },
  product: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 60, height: 90 },
  mainPhoto: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  brand: { fontSize: fontSize.small, color: colors.textFaint },
});
