/*
 * Draws two placeholder cards out of grey shapes, each with a title bar over a row of four tiles.
 * It takes no props and reads no store, so it can stand there before any data has come.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';
import { CARD_PADDING, toteLook } from '../parts/toteLook';

/** Where her totes will stand, until they are known. */
export const WaitingTotes = () => (
  <View>
    {range(2).map((card) => (
      <View key={card} style={[toteLook.card, styles.card]}>
        <GreyShape style={styles.title} />
        <View style={styles.tiles}>
          {range(4).map((tile) => (
            <View key={tile} style={styles.tile}>
              <GreyShape style={styles.picture} />
              <GreyShape style={styles.price} />
            </View>
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * These styles pad the card only vertically, so the title brings its own left margin while the row
 * of tiles gets none. `flex: 1` shares that row equally among the four.
 */
const styles = StyleSheet.create({
  card: { gap: 20, marginTop: 16, paddingVertical: 20, overflow: 'hidden' },
  title: { width: 120, height: 22, marginLeft: CARD_PADDING },
  tiles: { flexDirection: 'row', gap: 1 },
  tile: { flex: 1, alignItems: 'center', gap: 12 },
  picture: { alignSelf: 'stretch', height: scaleSize(128), borderRadius: 0 },
  price: { width: 40 },
});
