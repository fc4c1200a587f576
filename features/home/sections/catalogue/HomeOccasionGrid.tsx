/*
 * Arranges tiles in two rows by giving a wrapping container a computed width, then passes that
 * same width to `IndicatorScrollView`, which needs it to tell how far the content scrolls. A press
 * hands the whole tile back to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PRESS_DELAY_MS } from '@/common/banners/BannerPicture';
import { colors, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { OccasionTile } from '@/stores/catalogue/builtInOccasionTiles';
import { IndicatorScrollView } from './IndicatorScrollView';

/**
 * Feeds both the width sum and the tile's style, which must agree for the rows to break in the
 * right place.
 */
const TILE = { width: 80, height: 140 };
const FEWEST_COLUMNS = 4;

/**
 * A tile's `image_url` may be a number, which React Native takes as a bundled image, or an
 * address, which has to be wrapped in `uri`.
 */
interface Props {
  data: readonly OccasionTile[];
  didSelectedProductItem(tile: OccasionTile): void;
}

/** Two rows that scroll sideways together. The first fills up first. */
export function HomeOccasionGrid({ data, didSelectedProductItem }: Props) {
  // Nine tiles give five columns, five above and four below. Five tiles still get four columns, so
  // they stand as four and one.
  const columns = Math.max(FEWEST_COLUMNS, Math.ceil(data.length / 2));
  // There is one gap fewer than columns, plus a margin at each end. The grid pads only its left,
  // so the right margin is unused width. It must stay narrower than a tile and a gap, or another
  // tile would slip into the row.
  const width = columns * (TILE.width + space.small) - space.small + 2 * space.medium;

  return (
    <IndicatorScrollView viewWidth={width} hasIndicator={columns > FEWEST_COLUMNS}>
      <View style={[styles.grid, { width }]}>
        {data.map((tile, place) => (
          <Touchable
            key={place}
            aria-label={tile.title ?? undefined}
            activeOpacity={0.6}
            unstable_pressDelay={PRESS_DELAY_MS}
            onPress={() => didSelectedProductItem(tile)}
          >
            <AppImage
              source={typeof tile.image_url === 'number' ? tile.image_url : { uri: tile.image_url }}
              resizeMode="contain"
              style={styles.tile}
            />
          </Touchable>
        ))}
      </View>
    </IndicatorScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { paddingLeft: space.medium, flexDirection: 'row', flexWrap: 'wrap', gap: space.small },
  tile: { ...TILE, borderRadius: radius.medium, backgroundColor: colors.wash },
});
