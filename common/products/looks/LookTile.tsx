/*
 * Draws one product of a look: its photo, and below it a caption with an optional closet button,
 * the title and the brand. The width in the photo's style drives the rest, as both the size of the
 * requested image and the width of the caption come from it. Without a product nothing is drawn,
 * and without a press handler the photo isn't touchable.
 */
import { useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage } from '../../ui/pictures/AppImage';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';
import { Column } from '../../viewability/Column';
import { ClosetButton } from '../card/ClosetButton';
import type { LookProduct, TileOptions } from './Look';

/** A tile's box from lengths of the design. */
export const tileBox = (width: number, height: number) => ({
  width: scaleSize(width),
  height: scaleSize(height),
});

export const getMainTileBox = () => ({ ...tileBox(191, 287), marginTop: 15 });

interface Props extends TileOptions {
  data: Maybe<LookProduct>;
  /** The photo's box, with its width and height in points. */
  style: StyleProp<ViewStyle>;
  /**
   * Takes the place of the centring default and isn't merged with it, so a caller that wants
   * centring has to include it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Its photo is narrow, so the caption is wider. */
  isAccessories?: boolean;
  useLookMainPhoto?: boolean;
}

/** One product of a look. */
export function LookTile({ data, style, onPress, column = Column.Lookbook, ...props }: Props) {
  // The hook has to run before the early return, as React needs the same hooks in each render even
  // when the product comes or goes.
  const route = useRoute();
  if (!data) return null;

  // Has to be a number of points: a percentage or a missing width becomes NaN here, and that would
  // reach the image request and the caption.
  const width = Number(StyleSheet.flatten(style)?.width);
  // The main photo wins only if it was asked for and isn't empty. Otherwise the look photo is
  // used, and without one the uri is undefined.
  const uri = (props.useLookMainPhoto && data.look_main_photo_v2) || data.look_photo?.url;
  const photo = (
    <AppImage
      source={{ uri }}
      defaultSource={{ uri, width: 240 }}
      qWidth={width * 2}
      style={style}
    />
  );

  return (
    <View style={props.containerStyle ?? styles.tile}>
      {onPress ? (
        <Touchable aria-label={data.title ?? ''} onPress={() => onPress(data)}>
          {photo}
        </Touchable>
      ) : (
        photo
      )}
      {!props.hiddenDescription && (
        <View style={[styles.caption, { width: props.isAccessories ? width * 1.5 : width }]}>
          {props.showCloset && (
            <ClosetButton
              product={data}
              hitSlop={10}
              iconStyle={styles.heart}
              getReportData={() => ({ variables: { id: data.id }, column, router: route.name })}
            />
          )}
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.title}>
              {data.title}
            </Text>
            {data.brand && (
              <Text numberOfLines={1} style={styles.brand}>
                {data.brand.name}
              </Text>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The names may shrink, so a long title is cut to its one line within the caption's width and
 * doesn't push out the closet button.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
  caption: {
    marginTop: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  heart: { width: 17, height: 15 },
  names: { flexShrink: 1 },
  title: { fontSize: 11, lineHeight: 15, color: colors.text },
  brand: { fontSize: 10, lineHeight: 14, color: colors.textFaint },
});
