/*
 * Draws a small two-line badge that counts the accessories matching a garment and opens their
 * collection on a press. The ensemble passed in gives both the count and the collection's id, and
 * the push goes through the caller's navigation. Without an id or a navigation the badge still
 * shows, but a press does nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

interface Props {
  ensemble: NonNullable<ProductDetail['ensemble']>;
  navigation?: Pick<AppNavigation, 'push'>;
}

/** Leads to the collection of accessories that go with a garment. */
export function EnsembleLink({ ensemble, navigation }: Props) {
  // May be missing, so the press checks it first. The route gets it as a string: 42 is pushed as
  // '42'. A missing count reads as 0件饰品.
  const id = ensemble.browse_collection_id;
  return (
    <Touchable
      style={styles.badge}
      onPress={() => id && navigation?.push('Collection', { collection: { id: String(id) } })}
    >
      <View style={styles.upper}>
        <Text style={styles.count}>{`${ensemble.active_products_count ?? 0}件饰品`}</Text>
        <Icon name="arrow-forward" size={10} color={colors.white} />
      </View>
      <Text style={styles.lower}>非常搭</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: { marginTop: 8, borderWidth: 1, borderColor: colors.text, borderRadius: radius.small },
  upper: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 6,
    paddingRight: 2,
    backgroundColor: colors.text,
  },
  count: { fontSize: 10, lineHeight: 18, color: colors.white },
  lower: {
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '700',
    letterSpacing: 1,
    color: colors.text,
    textAlign: 'center',
  },
});
