/*
 * Draws a tappable card for one outfit, with its product tiles on the left and the outfit's name
 * and product names on the right. A tap anywhere on the card opens the looks page for the outfit's
 * id and tells the viewability tracker that the outfit led there.
 */
import compact from 'lodash/compact';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { LookProductTiles } from '@/common/products/looks/LookProductTiles';
import { tileBox } from '@/common/products/looks/LookTile';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { DAQ_TYPE, updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import type { Maybe, Member } from '@/stores/records';
import { SectionTitle, sectionFrame } from '../SectionTitle';

interface Props {
  data: Maybe<Member<ProductDetail, 'primary_looks'>>;
  navigation: Pick<AppNavigation, 'push'>;
}

/** An outfit around the product. It leads to the related looks. */
export function LookBook({ data, navigation }: Props) {
  // The id is needed both for the route and for the tracker, so data without one draws nothing,
  // just like null.
  if (!data?.id) return null;
  const { id } = data;
  // The order here is the order of the text rows: the primary product, then the second binding,
  // then the first. Missing ones are dropped, so an outfit with only a primary product gets a
  // single row.
  const products = compact([
    data.primary_product,
    data.default_second_binding_product,
    data.default_first_binding_product,
  ]);

  function open() {
    navigation.push('ProductLooks', { id, look_entrance: 'Details' });
    // Filed under the outfit's id with the look type, since what was opened here is an outfit and
    // not a product.
    updateViewableItemStatus(
      id,
      { id, pushToDetail: true },
      { column: Column.ProductLookBook, type: DAQ_TYPE.Look },
    );
  }

  // The text rows are keyed by their place, so the same product in two slots causes no clash of
  // keys.
  return (
    <Touchable aria-label="主题穿搭" style={sectionFrame} onPress={open}>
      <SectionTitle title="主题穿搭">
        <Icon name="arrow-forward" size={16} color={colors.textFaint} />
      </SectionTitle>
      <View style={styles.look}>
        <LookProductTiles
          data={data}
          hiddenDescription
          mainProductStyle={tileBox(115, 172)}
          accessoriesStyle={tileBox(50, 76)}
          collocationProductStyle={tileBox(77, 115)}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {data.name}
          </Text>
          {products.map(({ title, brand }, place) => (
            <View key={place}>
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <Text numberOfLines={1} style={styles.brand}>
                {brand?.name}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The brand line has a fixed height of 16, so a product without a brand takes as much room as the
 * others.
 */
const styles = StyleSheet.create({
  look: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: space.large,
  },
  texts: { width: scaleSize(132), gap: 12 },
  name: { fontSize: fontSize.body, lineHeight: 20, fontWeight: '700', color: colors.text },
  title: { fontSize: fontSize.small, lineHeight: 18, color: colors.textSoft },
  brand: { height: 16, fontSize: 11, lineHeight: 16, color: colors.textFaint },
});
