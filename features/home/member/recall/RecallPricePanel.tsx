/*
 * Shows what a membership costs with the offer applied, beside the button that renews it. The
 * plan's name and former price come from the subscription type, but the sum to pay comes from the
 * offer itself, so it is drawn even without a plan. The panel starts no renewal: it calls onRenew
 * and leaves the rest to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Recall } from '@/stores/customer/CustomerRecord';

/**
 * Keyed by the plan's interval. A length that isn't listed falls back to 年卡 where the table is
 * read, so 3 gives 季卡 and 12 gives 年卡.
 */
const CARD_BY_MONTHS: Record<number, string> = { 1: '月卡', 3: '季卡' };

export function RecallPricePanel({ recall, onRenew }: { recall: Recall; onRenew(): void }) {
  // May be absent. Then the tag has no plan name, and the interval counts as 0, which the table
  // lacks, so the tag still reads 年卡.
  const plan = recall.subscription_type;
  // An empty text hides the whole line of the former price. The double negation below keeps a bare
  // string from landing in a View, which React Native doesn't allow.
  const before = priceText(plan?.original_price);

  return (
    <View style={styles.panel}>
      <View style={styles.tag}>
        <Text style={styles.tagText}>
          {plan?.display_name_v2}
          {CARD_BY_MONTHS[plan?.interval ?? 0] ?? '年卡'}
        </Text>
      </View>
      <View>
        {!!before && (
          <Text style={styles.before}>
            原价<Text style={styles.struck}>{before}</Text>
          </Text>
        )}
        <LargePrice
          sum={recall.charge_amount}
          sign="券后¥"
          style={styles.after}
          digitsStyle={styles.price}
        />
      </View>
      <Touchable style={styles.button} onPress={onRenew}>
        <Text style={styles.buttonText}>立即续费</Text>
      </Touchable>
    </View>
  );
}

/**
 * The tag lies in the corner outside the row's flow, so the top padding of 30 must leave room for
 * its 22 of line height. Hidden overflow trims the tag to the panel's rounded corner.
 */
const styles = StyleSheet.create({
  panel: {
    marginHorizontal: scaleSize(16),
    paddingTop: 30,
    paddingBottom: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 10,
    borderBottomRightRadius: radius.large,
    backgroundColor: colors.text,
  },
  tagText: { fontSize: 11, lineHeight: 22, color: '#f7d9b0' },
  before: { fontSize: fontSize.small, color: colors.textFaint },
  struck: { textDecorationLine: 'line-through' },
  after: { fontSize: fontSize.body, fontWeight: '700', color: colors.accent },
  price: { fontSize: 28 },
  button: { paddingHorizontal: 22, borderRadius: 20, backgroundColor: colors.accent },
  buttonText: { fontSize: 15, lineHeight: 40, fontWeight: '700', color: colors.white },
});
