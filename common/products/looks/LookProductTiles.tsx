/*
 * Lays out a look's primary product and, in a column beside it, an accessory above a garment. Each
 * is drawn by a LookTile that receives the options left over from the props, or by an empty box
 * when the product is missing.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Look, TileOptions } from './Look';
import { getMainTileBox, LookTile, tileBox } from './LookTile';

interface Props extends TileOptions {
  data: Look;
  style?: StyleProp<ViewStyle>;
  /** Each of these three replaces a tile's usual box. */
  mainProductStyle?: StyleProp<ViewStyle>;
  accessoriesStyle?: StyleProp<ViewStyle>;
  collocationProductStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the primary tile alone.
   */
  useLookMainPhoto?: boolean;
}

/** A look's primary product beside one accessory and one garment. */
export function LookProductTiles({
  data,
  style,
  mainProductStyle = getMainTileBox(),
  accessoriesStyle = tileBox(84, 126),
  collocationProductStyle = tileBox(128, 192),
  useLookMainPhoto,
  ...options
}: Props) {
  // The default product wins; null or undefined falls back to the plain one, and if both are
  // missing the empty box stands in.
  const accessory = data.default_second_binding_product ?? data.second_binding_product;
  const garment = data.default_first_binding_product ?? data.first_binding_product;

  // A missing product keeps its place, so that the others don't move.
  const tile = (props: ComponentProps<typeof LookTile>) =>
    props.data ? <LookTile {...options} {...props} /> : <View style={props.style} />;

  // The tile helper is called as a function and not used as a component: it is made anew at each
  // render, so as a component it would remount its tiles every time.
  return (
    <View style={[styles.look, style]}>
      {tile({ data: data.primary_product, style: mainProductStyle, useLookMainPhoto })}
      <View style={styles.companions}>
        {tile({ data: accessory, style: accessoriesStyle, isAccessories: true })}
        {tile({ data: garment, style: collocationProductStyle })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  look: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  companions: { alignItems: 'center' },
});
