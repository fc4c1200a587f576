/*
 * Shows the lines that the store lists as disabled, under a heading whose button hands the whole
 * list to the visit's remove in one call. The rows are ordinary cart items, so a single one can
 * still be swiped away, but they get no onOpen and a tap on them opens nothing.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { CartVisit } from './CartVisit';
import { MallCartItem } from './MallCartItem';

export const MallCartInvalidItems = observer(({ cart }: { cart: CartVisit }) => {
  const { disable_cart_items: invalid } = rootStores.mallStore;
  // The cart's list takes this as its footer whatever the store holds, so the empty case is dealt
  // with here; otherwise the heading would stand alone.
  if (invalid.length === 0) return null;

  return (
    <View style={styles.block}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>以下商品已失效</Text>
        <Touchable style={styles.button} onPress={() => cart.remove(invalid)}>
          <Text style={styles.clear}>清空</Text>
        </Touchable>
      </View>
      {invalid.map((item) => (
        <MallCartItem key={item.id} item={item} cart={cart} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: 12, backgroundColor: colors.white },
  titleRow: { height: 54, flexDirection: 'row', alignItems: 'center', paddingLeft: space.medium },
  title: { flex: 1, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  button: { padding: space.medium },
  clear: { fontSize: 13, color: colors.accent },
});
