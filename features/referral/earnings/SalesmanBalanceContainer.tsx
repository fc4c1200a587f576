/*
 * Shows the balance that can be withdrawn and the button that leads to the application form. The
 * salesman record comes from the shared store and is read inside an observer, so the screen
 * follows its changes. The rules link in the bar opens the page whose address may come with the
 * route.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { openRules } from '../parts/openRules';
import { LargeAmount } from './LargeAmount';
import { RulesLink } from './RulesLink';
import { getWithdrawalObstacle } from './withdrawalRules';

export default observer(function SalesmanBalanceContainer({
  navigation,
  route,
}: ScreenProps<'SalesmanBalance'>) {
  const { salesman } = rootStores.salesmanStore;
  // One value drives two things: a non-empty obstacle disables the button and is printed below it
  // as the explanation. has_pending_withdraw changes only the button's title here, so blocking has
  // to come from getWithdrawalObstacle.
  const obstacle = getWithdrawalObstacle(salesman);

  return (
    <TitledScreen
      title="可提现"
      rightBarButtonItem={
        <RulesLink title="提现说明" onPress={() => openRules(navigation, route.params?.uri)} />
      }
    >
      <LargeAmount fen={salesman?.balance} caption="可提现金额（元)" />
      <Button
        title={salesman?.has_pending_withdraw ? '提现中' : '提现'}
        disabled={!!obstacle}
        style={styles.button}
        onPress={() => navigation.navigate('SalesmanWithdrawalApplication')}
      />
      {!!obstacle && <Text style={styles.note}>{obstacle}</Text>}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  button: { marginHorizontal: 40, backgroundColor: '#2fa565' },
  note: {
    marginTop: space.medium,
    fontSize: fontSize.small,
    color: colors.textFaint,
    textAlign: 'center',
  },
});
