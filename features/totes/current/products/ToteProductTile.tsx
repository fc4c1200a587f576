/*
 * Draws one product of a current tote: its picture with a stamp and size, then the prices and the
 * button that leads to buying it. While the tote is locked or shipped, a free-purchase item gives
 * way to a hidden tile that opens help instead of the product. The other taps go through
 * `actions`, which picks the page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { FreePurchaseTag } from '@/common/totes/FreeKindBadge';
import { openFreeHelp } from '@/common/totes/freeHelp';
import { isFreePurchase, isPurchased, isReturned } from '@/common/totes/toteItems';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import { ToteItemPicture } from '../../parts/ToteItemPicture';
import { toteLook } from '../../parts/toteLook';
import type { ToteProduct } from '../fromPrices';
import type { ToteProps } from '../useToteActions';

interface Props extends ToteProps {
  item: ToteProduct;
  /**
   * Three cases: a filled text is shown as "¥120 起", an empty one leaves the line blank during the
   * wait, and undefined falls back to the item's own modified price.
   */
  fromPrice: string | undefined;
}

export function ToteProductTile(props: Props) {
  const { tote, item, actions } = props;
  const status = tote.progress_status?.status;
  // These two statuses alone hide the item. With another status, or none at all, it is shown
  // openly.
  if (isFreePurchase(item.product) && (status === 'locked' || status === 'shipped')) {
    return <HiddenTile />;
  }

  const size = item.product_size?.size_abbreviation;
  // A state of 'none' or a modified price that is missing or zero means there is nothing to offer.
  // A purchased item still gets its block below, since its button leads to the order.
  const hasPrice = item.transition_state !== 'none' && !!item.transition_info?.modified_price;
  return (
    <>
      <ToteItemPicture
        item={item}
        stamp={isPurchased(item) ? '已购买' : isReturned(item) ? '已归还' : null}
        style={styles.picture}
        onPress={() => actions.openProduct(tote, item)}
      >
        {!!size && <Text style={styles.size}>{getDisplaySizeName(size)}</Text>}
      </ToteItemPicture>
      {(hasPrice || isPurchased(item)) && <PurchaseStatus {...props} />}
    </>
  );
}

/** A free-purchase item stays a surprise until the tote arrives. */
function HiddenTile() {
  // The hook is called here because this is a component of its own. In the tile it would have to
  // run ahead of the early return.
  const navigation = useNavigation<AppNavigation>();
  return (
    <Touchable
      aria-label="签收后揭晓"
      style={[styles.picture, styles.hidden]}
      onPress={() => openFreeHelp(navigation, 'free_purchase')}
    >
      <AppImage
        source={require('@/assets/images/tote_tab/hidden_item.webp')}
        style={styles.secret}
      />
      <FreePurchaseTag />
    </Touchable>
  );
}

/**
 * A returned item keeps its prices but loses the button. For the others the title follows
 * `isPurchased`, the same test by which `buyProduct` picks the page, so the two have to stay in
 * step.
 */
function PurchaseStatus({ tote, item, fromPrice, actions }: Props) {
  return (
    <View style={styles.purchase}>
      <Text numberOfLines={1} style={styles.price}>
        {fromPrice
          ? `¥${fromPrice} 起`
          : (fromPrice ?? priceText(item.transition_info?.modified_price))}
      </Text>
      <Text style={toteLook.fullPrice}>{priceText(item.product?.full_price)}</Text>
      {!isReturned(item) && (
        <SmallButton
          title={isPurchased(item) ? '查看详情' : '折扣购买'}
          look={isPurchased(item) ? 'plain' : 'accent'}
          style={styles.button}
          onPress={() => actions.buyProduct(tote, item)}
        />
      )}
    </View>
  );
}

/**
 * The hidden tile shares the height of `picture`, so a row stays even when some of its items are
 * still secret.
 */
const styles = StyleSheet.create({
  picture: { height: scaleSize(128) },
  hidden: { alignItems: 'center', justifyContent: 'center' },
  secret: { width: 48, height: 63 },
  size: {
    position: 'absolute',
    bottom: 4,
    alignSelf: 'center',
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: radius.small,
    fontSize: 10,
    lineHeight: 16,
    color: colors.textSoft,
    backgroundColor: 'rgba(236, 236, 236, 0.9)',
  },
  purchase: { alignItems: 'center', gap: 2, paddingTop: 8, paddingBottom: 12 },
  // It comes after the rest.
  price: {
    height: 17,
    fontSize: fontSize.small,
    lineHeight: 17,
    fontWeight: '700',
    color: colors.text,
  },
  button: { height: 24, marginTop: 5, paddingHorizontal: 7 },
});
