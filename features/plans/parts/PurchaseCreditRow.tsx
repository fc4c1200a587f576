/*
 * Shows her whole purchase credit in a price row, followed by the part that comes off this
 * purchase.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { look } from './look';
import { PriceRow } from './PriceRow';

interface Props {
  allAvailablePurchaseCredit: number;
  /** The part of it that this purchase uses. */
  availablePurchaseCredit: Maybe<number>;
  style?: StyleProp<ViewStyle>;
}

export function PurchaseCreditRow({
  allAvailablePurchaseCredit,
  availablePurchaseCredit,
  style,
}: Props) {
  // When this text comes out empty, the clause about the deduction is left out and the total
  // stands alone. The total is printed as the plain number it is given.
  const used = priceText(availablePurchaseCredit);
  return (
    <PriceRow label="奖励金" style={style}>
      <Text style={look.bold}>
        奖励金共¥{allAvailablePurchaseCredit}
        {!!used && (
          <>
            ，本次可<Text style={look.red}>减{used}</Text>
          </>
        )}
      </Text>
    </PriceRow>
  );
}
