/*
 * Shows one of two cards about automatic renewal, or nothing. While the plan offers renewal it is
 * a checkbox whose state belongs to the parent: a press only calls back, and the tick changes when
 * `isChosen` comes in anew. Otherwise a discount found in the plan's preview is shown as a saving.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { readYuan } from '@/common/yuan';
import type { Plan } from '../../Plan';
import { look } from '../../parts/look';
import { PriceRow } from '../../parts/PriceRow';
import { offersAutoRenew } from '../planRules';

interface Props {
  plan: Plan;
  isChosen: boolean;
  onToggle(): void;
}

/** The offer to renew automatically, or what she saves since she does. */
export function AutoRenewOption({ plan, isChosen, onToggle }: Props) {
  // The offer goes first: a plan that still offers renewal gets the checkbox even if its preview
  // holds a discount too.
  if (offersAutoRenew(plan)) {
    return (
      <Touchable
        role="checkbox"
        aria-checked={isChosen}
        style={[look.card, look.row, styles.option]}
        onPress={onToggle}
      >
        <Icon
          name={isChosen ? 'check-circle' : 'circle'}
          size={16}
          color={isChosen ? colors.accent : '#bbb'}
        />
        <Text style={styles.description}>{plan.auto_renew_before_enable?.description}</Text>
      </Touchable>
    );
  }

  const discount = readYuan(plan.preview?.auto_renew_discount);
  // A missing preview ends here as well, so the minus sign never stands without an amount.
  if (!discount) return null;
  return (
    <View style={[look.card, styles.privilege]}>
      <PriceRow label="自动续费会员特权">
        <Text style={look.red}>-¥{discount}</Text>
      </PriceRow>
    </View>
  );
}

const styles = StyleSheet.create({
  option: { gap: 8, paddingVertical: 14 },
  description: { flex: 1, fontSize: 13, lineHeight: 19, color: colors.textSoft },
  privilege: { paddingVertical: 10 },
});
