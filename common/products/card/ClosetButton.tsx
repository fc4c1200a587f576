/*
 * Shows whether a product is in the closet and toggles that on a press, in one of two looks. Both
 * looks share the same store answer and the same `toggle`, so they differ in drawing only. The
 * button's own props double as the options of `toggleCloset`, which is how a caller's report and
 * status callbacks reach it.
 */
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage } from '../../ui/pictures/AppImage';
import { AnimatedClosetButton, type DetailLook } from './AnimatedClosetButton';
import { type ClosetOptions, isInCloset, toggleCloset } from './toggleCloset';
import { useStoreAnswer } from './useStoreAnswer';

const FILLED = require('@/assets/images/product_list/closet_in.svg');
const PLAIN = require('@/assets/images/product_list/closet_out.svg');
const WHITE = require('@/assets/images/product_list/closet_out_white.svg');

export interface ClosetButtonProps extends ClosetOptions, DetailLook {
  product: KnownProduct;
  buttonStyle?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
  /** The size of the list look's heart. */
  iconStyle?: StyleProp<ViewStyle>;
  /** For a dark ground. */
  white?: boolean;
  /** An animation with a text under it, instead of the small heart. */
  inDetails?: boolean;
  inClosetText?: string;
  outOfClosetText?: string;
}

/** Puts a product into the wish closet, or takes it out. */
export function ClosetButton(props: ClosetButtonProps) {
  const { product, hitSlop, buttonStyle } = props;
  const inCloset = useStoreAnswer(isInCloset, product.id);
  const toggle = () => toggleCloset(product, props);

  if (props.inDetails) {
    // The spread comes first, so that the status, title and handler worked out here win over
    // anything of the same name in `props`.
    return (
      <AnimatedClosetButton
        {...props}
        inCloset={inCloset}
        buttonTitle={inCloset ? props.inClosetText : props.outOfClosetText}
        onChangeClosetStatus={toggle}
      />
    );
  }

  // `white` matters only while the product is out of the closet; the filled heart is the same on
  // every ground.
  const outline = props.white ? WHITE : PLAIN;
  // The label names what a press will do, not the present state. The picture's own description
  // stays empty, since the label already speaks for the button.
  return (
    <Touchable
      activeOpacity={1}
      aria-label={inCloset ? '移出愿望衣橱' : '加入愿望衣橱'}
      {...(hitSlop ? touchSlop(hitSlop) : undefined)}
      style={buttonStyle}
      onPress={toggle}
    >
      <AppImage
        source={inCloset ? FILLED : outline}
        resizeMode="contain"
        description=""
        style={[styles.icon, props.iconStyle]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: { width: 19, height: 17 },
});
