/*
 * Confirms that the application was handed in and offers one way on, the 完成 button in the bar.
 * That button looks through the routes of the current navigator: if the centre is among them it
 * navigates there, otherwise openCenterOverTabs is called.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { BarButtonItem } from '@/common/ui/buttons/BarButtonItem';
import { Text } from '@/common/ui/text/Text';
import { openCenterOverTabs } from '../parts/openCenterOverTabs';
import { ResultPage } from '../parts/ResultPage';

export default function SalesmanWithdrawalResult({
  navigation,
}: ScreenProps<'SalesmanWithdrawalResult'>) {
  function finish() {
    // A push can open the form without the centre.
    const isOverCenter = navigation.getState().routes.some(({ name }) => name === 'SalesmanCenter');
    if (isOverCenter) navigation.navigate('SalesmanCenter');
    else openCenterOverTabs(navigation);
  }

  return (
    <ResultPage rightBarButtonItem={<BarButtonItem title="完成" onPress={finish} />}>
      <Text style={styles.title}>提现申请已提交，请耐心等待</Text>
      <Text style={styles.note}>预计5个工作日内到账</Text>
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: fontSize.large, fontWeight: '600', color: colors.text },
  note: { fontSize: 13, color: colors.textFaint },
});
