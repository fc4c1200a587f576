/*
 * Shows the total already withdrawn, with a row below that opens the withdrawal history. The
 * amount is read from the shared store inside an observer, so it updates with the salesman record;
 * until that record exists, LargeAmount receives undefined.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { LargeAmount } from './LargeAmount';

export default observer(function SalesmanWithdrawalContainer({
  navigation,
}: ScreenProps<'SalesmanWithdrawal'>) {
  return (
    <TitledScreen title="已提现">
      <LargeAmount
        fen={rootStores.salesmanStore.salesman?.withdrawed_amount}
        caption="已提现金额（元)"
      />
      <SettingRow
        leftStr="提现记录"
        titleStyle={styles.title}
        style={styles.row}
        onPress={() => navigation.navigate('SalesmanWithdrawalHistory')}
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  row: { marginHorizontal: 0, paddingHorizontal: 20, borderTopWidth: 1 },
  title: { fontSize: fontSize.body, color: colors.text },
});
