/*
 * Shows the details of one withdrawal from the item handed over in the route, without a request of
 * its own; without an item the page stays empty.
 */
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { DetailRows } from './DetailRows';
import { getWithdrawalRows } from './withdrawalRules';

export default function SalesmanWithdrawalDetailContainer({
  route,
}: ScreenProps<'SalesmanWithdrawalDetail'>) {
  const item = route.params?.item;
  return (
    <TitledScreen title="提现详情">
      <ScrollView>{item ? <DetailRows rows={getWithdrawalRows(item)} /> : null}</ScrollView>
    </TitledScreen>
  );
}
