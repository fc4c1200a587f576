/*
 * Draws one holiday plan as a card that acts as a radio button: name, numbers of places and
 * description on the left, the struck original price over the base price on the right. It holds no
 * state; the parent says whether it is selected and reacts to the tap. Description and ribbon
 * appear only when the plan has them, the check mark only on the selected card.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { SubscriptionType } from '@/stores/customer/SubscriptionStore';
import { look } from '../../parts/look';

/**
 * The card doesn't change isSelected itself, so a tap shows only after the parent has passed a new
 * value.
 */
interface Props {
  plan: SubscriptionType;
  isSelected: boolean;
  onPress(): void;
}

/**
 * The selected style comes last in the list, so its border colour wins over that of the card.
 */
export function HolidayPlanItem({ plan, isSelected, onPress }: Props) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      style={[look.row, styles.card, isSelected && styles.selected]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[look.bold, styles.name]}>
          {plan.sub_display_name}
        </Text>
        <Text style={styles.line}>
          内含<Text style={look.bold}>{plan.clothing_count}</Text>个衣位
        </Text>
        <Text style={styles.line}>
          赠<Text style={look.bold}>{plan.accessory_count}</Text>个配饰位
        </Text>
        {!!plan.description && (
          <Text numberOfLines={2} style={look.note}>
            {plan.description}
          </Text>
        )}
      </View>
      <View style={styles.prices}>
        <Text style={[styles.line, look.struck]}>{priceText(plan.original_price)}</Text>
        <Text style={[look.digits, styles.price]}>{priceText(plan.base_price)}</Text>
      </View>
      {!!plan.operation_plan && (
        <AppImage source={require('@/assets/images/plans/ribbon.svg')} style={styles.ribbon}>
          <Text numberOfLines={1} style={styles.ribbonText}>
            {plan.operation_plan.name}
          </Text>
        </AppImage>
      )}
      {isSelected && (
        <View style={styles.mark}>
          <Icon name="check" size={14} color={colors.white} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The height is fixed, which is why name, description and ribbon text are cut to one or two lines.
 * The border is 1 wide in either state, so selecting a card moves nothing. The ribbon sticks out
 * 12 above the card, for which the parent's spacing has to leave room, and its left of -1 covers
 * the border. The mark sits in the bottom right corner and repeats the card's radius there, so
 * that its filled corner follows the curve.
 */
const styles = StyleSheet.create({
  card: {
    height: 145,
    gap: 12,
    paddingHorizontal: 20,
    borderRadius: radius.large,
    borderWidth: 1,
    borderColor: colors.line,
  },
  selected: { borderColor: colors.accent, backgroundColor: '#fff0ee' },
  texts: { flex: 1, gap: 4 },
  name: { marginBottom: 4, fontSize: fontSize.title },
  line: { fontSize: 13, color: colors.textSoft },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: 26, color: colors.highlight },
  ribbon: {
    position: 'absolute',
    top: -12,
    left: -1,
    width: 114,
    height: 30,
    paddingLeft: 10,
    paddingRight: 14,
  },
  ribbonText: { fontSize: 11, lineHeight: 24, color: colors.white },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 7,
    paddingVertical: 4,
    borderTopLeftRadius: radius.large,
    borderBottomRightRadius: radius.large,
    backgroundColor: colors.accent,
  },
});
