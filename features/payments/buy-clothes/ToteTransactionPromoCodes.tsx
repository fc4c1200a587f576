/*
 * Loads the promo codes that she can use on tote items and shows them as a strip of chips that
 * scrolls sideways. The hook and the strip are separate because the screen waits for the codes
 * before it shows anything, and then decides whether the strip belongs there. The chips only
 * inform; tapping them does nothing.
 */
import type { ResultOf } from 'gql.tada';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_TOTE_TRANSACTION_VALID_PROMOCODES } from '@/api/groups/me';
import { colors, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';

/**
 * No codes becomes an empty list. That is truthy, so the screen takes it as known and stops
 * waiting.
 */
const readCodes = ({ me }: ResultOf<typeof QUERY_ME_TOTE_TRANSACTION_VALID_PROMOCODES>) =>
  me?.valid_promo_codes ?? [];

/**
 * The words for each product scope. A scope that isn't listed leaves that line of the chip blank.
 */
const SCOPES: Record<string, string> = { All: '全品类', Clothing: '衣服', Accessory: '配饰' };

/** Her codes for tote items. Undefined until it is known what there is. */
export const useTotePromoCodes = () =>
  useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_TOTE_TRANSACTION_VALID_PROMOCODES, readCodes).found;

/** They count on top of the tiered discount. */
export function ToteTransactionPromoCodes({ codes }: { codes: ReturnType<typeof readCodes> }) {
  // Otherwise the badge would stand there alone.
  if (codes.length === 0) return null;

  // A least purchase of 300 and a discount of 50 read as 300减50. The picture comes first in each
  // chip so that the words lie on top of it.
  return (
    <View style={styles.strip}>
      <Text style={[styles.words, styles.badge]}>{'折后\n用券'}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {codes.map(({ product_scope, mini_purchase_amount, discount_amount }, place) => (
          <View key={place} style={styles.chip}>
            <AppImage
              source={require('@/assets/images/payments/code_chip.svg')}
              style={StyleSheet.absoluteFill}
            />
            <Text style={styles.words}>{SCOPES[product_scope ?? '']}</Text>
            <Text style={styles.words}>
              {mini_purchase_amount}减{discount_amount}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The chips have a fixed size, which the picture fills behind two lines of 14 each.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: space.small,
    paddingTop: space.medium,
    paddingLeft: space.medium,
    backgroundColor: colors.white,
  },
  words: { fontSize: 10, lineHeight: 14, color: colors.accent, textAlign: 'center' },
  badge: {
    width: 34,
    paddingVertical: 3,
    borderRadius: radius.small,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  chips: { gap: space.small, paddingRight: space.medium },
  chip: { width: 68, height: 34, justifyContent: 'center' },
});
