/*
 * Draws the bar at the foot of a plan page: the pay button with its price, and beside it, if
 * allowed, the button for changing the plan. It keeps no state and decides nothing about the
 * purchase; the plan and the button's state come in as props, and presses go back through the two
 * callbacks. As an observer it draws again when observable fields that it reads, such as the
 * preview's price, change.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { ActionButton } from '@/common/ui/buttons/ActionBar';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import type { ChangeButton, Plan } from '../Plan';
import { getPayLabel } from './getPayLabel';
import { look } from './look';

/**
 * Spread onto the pay button as it is, so these names must stay those of the button's own props.
 */
export interface PayButtonState {
  disabled: boolean;
  isBusy: boolean;
}

interface Props {
  nowPlan: Plan;
  payButton: PayButtonState;
  buySubscriptionPage: Maybe<string>;
  /**
   * Null hides the change button, just as the state "hide" does. Any other state shows it.
   */
  canChangeSubscriptionType: Maybe<ChangeButton>;
  onClickPayButton(): void;
  onClickChangeSubscriptionType(): void;
}

export const PaymentBottom = observer((props: Props) => {
  const { nowPlan, payButton, canChangeSubscriptionType } = props;
  // Null means that no final price is known yet, and the button then shows its label alone. A
  // price of 0 is a real one and is drawn as ¥0, which is why the test below compares with null.
  const price = nowPlan.preview?.final_price ?? null;
  const label = getPayLabel(nowPlan, props.buySubscriptionPage);
  // The pay button gets its price and label twice: as one plain string in `title`, and as
  // children, where the digits can be larger. Change both together.
  return (
    <>
      {!!nowPlan.redivurav_config && (
        <View style={[look.row, styles.hint]}>
          <Icon name="info" size={14} color={colors.accent} />
          <Text style={styles.hintText}>
            如需<Text style={look.red}>【联合会员】</Text>请在联合会员处点击
            <Text style={look.red}>"立即开通"</Text>购买
          </Text>
        </View>
      )}
      <BottomBar style={[look.row, styles.bar]}>
        <Line at="top" />
        {!!canChangeSubscriptionType && canChangeSubscriptionType.state !== 'hide' && (
          <ActionButton
            isOutlined
            title="更换套餐"
            style={styles.change}
            onPress={props.onClickChangeSubscriptionType}
          />
        )}
        <ActionButton
          testID="pay-plan"
          title={`${priceText(price)} ${label}`}
          {...payButton}
          onPress={props.onClickPayButton}
        >
          {price !== null && (
            <>
              ¥<Text style={[look.digits, styles.price]}>{price}</Text>{' '}
            </>
          )}
          {label}
        </ActionButton>
      </BottomBar>
    </>
  );
});

/**
 * The hairline of padding leaves room for the line at the bar's top.
 */
const styles = StyleSheet.create({
  hint: { gap: 6, paddingHorizontal: space.medium, paddingVertical: 8, backgroundColor: '#fdeeea' },
  hintText: { flex: 1, fontSize: fontSize.small, color: colors.textSoft },
  bar: {
    height: 64,
    gap: 12,
    paddingHorizontal: space.medium,
    paddingTop: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  change: { flexGrow: 0, flexBasis: 104 },
  price: { fontSize: 22 },
});
