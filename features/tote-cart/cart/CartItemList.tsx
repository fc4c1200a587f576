/*
 * Renders one pool of the cart, clothing or accessories, from the store's current cart. Filled
 * tiles come first, then the free slots with the bought ones last, then a tile for buying another
 * slot while the pool allows it; the notes and the coupon line follow. Taps go to the cart edits,
 * and `isChanging` tells each tile by its key whether its own change is still running.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { getProductRoute } from '@/common/products/list/openListItem';
import { colors, fontSize, space } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { ToteCartItem } from '@/stores/orders/ToteCartStore';
import { removeFromToteCart } from '../kit/cartItemChanges';
import { isChanging } from '../kit/changeCart';
import { getPool, SLOT_NAMES, type SlotKind } from '../kit/slotPools';
import { CartCoupon } from './CartCoupon';
import { CartProductItem } from './CartProductItem';
import { removeToteCartSlot } from './cartEdits';
import { getOfferText } from './cartTexts';
import { AddSlotTile, EmptySlotTile } from './SlotTiles';
import { TILE_GAP } from './tileStyles';

const TITLES = { clothing: '衣服', accessory: '配饰' };

interface Props {
  kind: SlotKind;
  navigation: AppNavigation;
  description?: string;
  /** At the right of the title. */
  control?: ReactNode;
  /** Between title and tiles. */
  banner?: ReactNode;
}

/** One pool of the cart: its items, its free slots, and the ways to more. */
export const CartItemList = observer((props: Props) => {
  // `kind` also builds the field names read from the cart, such as `clothing_items` or
  // `accessory_bonus_slots_sum`, so its values must match the prefixes of the record.
  const { kind, navigation } = props;
  const { toteCartStore } = rootStores;
  const cart = toteCartStore.toteCart;
  const { free, bought, purchasable } = getPool(toteCartStore, kind);
  // Above zero it adds the note on compensated slots and puts a bullet before the offer, so that
  // the two lines read as a list.
  const bonus = cart?.[`${kind}_bonus_slots_sum`] ?? 0;
  const offer = getOfferText(kind, cart?.premium_service, bought);

  // An item may come without its product; a tap on it then does nothing.
  function open({ product }: ToteCartItem) {
    if (!product) return;
    navigation.push(getProductRoute(product), { item: product, column: Column.ShoppingCar });
  }

  // Free slots are numbered from the end for removal. With 4 free and 1 bought, only place 3
  // passes `place >= 4 - 1` and offers to cancel, and it hands on 4 - 3 = 1, the last slot. The
  // keys `fewer …` and `more …` are spelled as in `removeToteCartSlot` and `addToteCartSlot`; a
  // different spelling here would leave those tiles without their spinner.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {TITLES[kind]}
        </Text>
        <Text style={[styles.note, styles.description]}>{props.description}</Text>
        {props.control}
      </View>
      {props.banner}
      <View style={styles.tiles}>
        {cart?.[`${kind}_items`]?.map((item, place) => (
          <CartProductItem
            key={item.id ?? place}
            item={item}
            isLeaving={isChanging(`size ${item.product_size?.id}`)}
            onOpen={() => open(item)}
            onRemove={() => removeFromToteCart(item.product_size?.id)}
          />
        ))}
        {Array.from({ length: free }, (_, place) => (
          <EmptySlotTile
            key={`empty ${place}`}
            kind={kind}
            isBought={place >= free - bought}
            isLeaving={isChanging(`fewer ${kind} ${free - place}`)}
            isExplained={kind === 'clothing' && place === 0}
            onDrop={() => removeToteCartSlot(kind, free - place)}
            onFill={() => navigation.push('SwapClosetController', { type: kind })}
          />
        ))}
        {purchasable > 0 && <AddSlotTile kind={kind} isBusy={isChanging(`more ${kind}`)} />}
      </View>
      {!!offer && <Text style={styles.note}>{bonus ? `• ${offer}` : offer}</Text>}
      {bonus > 0 && (
        <Text style={styles.note}>
          • 客服已为你补偿{bonus}个{SLOT_NAMES[kind]}
        </Text>
      )}
      <CartCoupon kind={kind} navigation={navigation} />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingHorizontal: scaleSize(16), paddingBottom: space.small },
  header: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  description: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP, marginBottom: 12 },
  note: { fontSize: fontSize.small, lineHeight: 20, color: colors.textFaint },
});
