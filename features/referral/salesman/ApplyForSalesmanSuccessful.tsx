import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';
import { openCenterOverTabs } from '../parts/openCenterOverTabs';
import { ResultPage } from '../parts/ResultPage';

export default function ApplyForSalesmanSuccessful({
  navigation,
}: ScreenProps<'ApplyForSalesmanSuccessful'>) {
  return (
    <ResultPage>
      <Text style={styles.title}>申请成功</Text>
      <Text style={styles.text}>恭喜你升级成为米沃衣箱黄金推荐官</Text>
      <Text style={styles.note}>进入推荐官中心查看你的新特权吧</Text>
      <Button
        title="进入推荐官中心"
        isOutlined
        style={styles.button}
        onPress={() => openCenterOverTabs(navigation)}
      />
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, fontWeight: '700', color: colors.text },
  text: { fontSize: fontSize.body, color: colors.text },
  note: { fontSize: 13, color: colors.textFaint },
  button: { marginTop: 28 },
});
