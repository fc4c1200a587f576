/*
 * Draws the closet button of the product bars in one of several looks. `BarClosetButton` sets
 * common props and lays the entry from `LOOKS` over them, so an entry holds just what differs. The
 * props type and `getBarReport` are exported as well, to keep what is reported the same wherever
 * they are used.
 */
import { StyleSheet } from 'react-native';
import { ClosetButton, type ClosetButtonProps } from '@/common/products/card/ClosetButton';
import { closetHeart, whiteClosetHeart } from '@/common/products/card/closetHeart';
import { colors, space } from '@/common/theme';
import type { Column } from '@/common/viewability/Column';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { barStyles } from './barParts';

export interface RentalBarProps {
  product: KnownProduct;
  /** The list that she came from. */
  column?: Column;
}

export const getBarReport = ({ product, column }: RentalBarProps) => ({
  variables: { id: product.id },
  column,
  router: 'Details',
});

/**
 * The negative margins of `nonMember` let the button reach into the space on both sides: it is 114
 * wide but takes up 114 less twice `space.small`.
 */
const styles = StyleSheet.create({
  single: { width: 100 },
  nonMember: { width: 114, marginLeft: -space.small, marginRight: -space.small },
  dark: { color: colors.text },
  wide: { marginLeft: space.small },
  wideHeart: { width: 38, height: 38 },
});

/**
 * `satisfies` checks the entries against the button's props and still keeps their names, from
 * which the type of `look` is made. A new entry is thereby a valid look at once.
 */
const LOOKS = {
  narrow: { buttonStyle: barStyles.entry, inClosetText: '已收藏', outOfClosetText: '收藏' },
  single: { buttonStyle: [barStyles.entry, styles.single] },
  nonMember: { buttonStyle: [barStyles.entry, styles.nonMember], buttonTextStyle: styles.dark },
  wide: {
    buttonStyle: [barStyles.button, styles.wide],
    buttonTextStyle: barStyles.title,
    animationSource: whiteClosetHeart,
    animationStyle: styles.wideHeart,
  },
} satisfies Record<string, Partial<ClosetButtonProps>>;

interface Props extends RentalBarProps, Pick<ClosetButtonProps, 'onChangeClosetStatus'> {
  look: keyof typeof LOOKS;
}

/**
 * The look has to be spread last. Placed before the common props, the short texts of `narrow` and
 * the white heart of `wide` would be overwritten.
 */
export function BarClosetButton(props: Props) {
  return (
    <ClosetButton
      inDetails
      product={props.product}
      getReportData={() => getBarReport(props)}
      onChangeClosetStatus={props.onChangeClosetStatus}
      animationSource={closetHeart}
      inClosetText="已加入愿望衣橱"
      outOfClosetText="加入愿望衣橱"
      {...LOOKS[props.look]}
    />
  );
}
