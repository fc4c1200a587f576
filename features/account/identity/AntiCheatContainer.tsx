/*
 * Shows a customer that her account is disabled and leaves her one button, which leads to `Home`.
 * On opening it announces through `customerChanged` that her record has changed. The back key gets
 * a handler that does nothing.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { customerChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { settings } from '@/platform/settings';

/**
 * Ends in a colon because the telephone number from the settings is joined to it below. Any new
 * sentence belongs before that last clause.
 */
const EXPLANATION =
  '尊敬的用户，经系统检测你已是我们的老用户，不能享受新人特权。目前你的会员期和衣箱将被清空，且不可下单。我们将在一周内进行退款，如有疑问请致电客服：';

/** Tells her that her account was disabled. The order behind it is void, so she can't go back. */
export default function AntiCheatContainer({ navigation }: ScreenProps<'AntiCheat'>) {
  // The empty function is the point: without a handler here, the back key could return her to the
  // void order.
  useBackKey(() => {});

  // Runs once, after the first render. React takes what an effect returns as its cleanup, so
  // `customerChanged` can be passed directly only as long as it returns nothing or a function.
  useEffect(customerChanged, []);

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppImage source={require('@/assets/images/account/disabled.svg')} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          你的账号已被禁用
        </Text>
        <PhoneLinkText style={styles.text}>
          {EXPLANATION + settings.customerService.telephone}
        </PhoneLinkText>
        <Button isOutlined title="返回首页" onPress={() => navigation.navigate('Home')} />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, padding: 40, alignItems: 'center', justifyContent: 'center', gap: 20 },
  picture: { width: 140, height: 140 },
  title: { fontSize: fontSize.title, fontWeight: '600', color: colors.text },
  text: { marginBottom: 20, fontSize: fontSize.body, lineHeight: 24, color: colors.textSoft },
});
