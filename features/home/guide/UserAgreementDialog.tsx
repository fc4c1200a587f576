/*
 * Asks for consent to the user agreement and the privacy policy, and reports the answer through
 * its callbacks without storing anything itself. The two buttons answer; the two links in the text
 * lead away to the documents instead. Before a link navigates it runs onHide, with which
 * showUserAgreement takes the dialog down. Neither answer is given on that way, so the promise
 * there stays open, and GuideContainer asks anew when its screen regains focus.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { openUserAgreement } from '@/common/links/openUserAgreement';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

interface Props {
  navigation: AppNavigation;
  onAgree(): void;
  onDisAgree(): void;
  /** Runs before a link opens its page. */
  onHide?(): void;
}

export function UserAgreementDialog({ navigation, onAgree, onDisAgree, onHide }: Props) {
  // Hiding comes before navigating, so the dialog is told to go before the page is asked for.
  const openAgreement = () => {
    onHide?.();
    openUserAgreement(navigation);
  };
  const openPrivacyPolicy = () => {
    onHide?.();
    navigation.navigate('AppAuthority');
  };

  // It scrolls, so that the text can still be read to its end where the dialog is too low for it.
  const message = (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.message}>
      <Text style={styles.paragraph}>
        请你务必审慎阅读、充分理解“用户协议”和“隐私政策”各条款，包括但不限于：
      </Text>
      <Text style={styles.paragraph}>
        为了向你提供会员时尚服务，我们需要收集你的设备信息、操作日志等个人信息。你可以在应用中查看、变更、删除个人信息并管理你的授权。
      </Text>
      <Text style={styles.paragraph}>
        你可阅读
        <Text role="link" style={styles.link} onPress={openAgreement}>
          《用户协议》
        </Text>
        和
        <Text role="link" style={styles.link} onPress={openPrivacyPolicy}>
          《隐私政策》
        </Text>
        了解详细信息。如你同意，请点击“同意”开始接受我们的服务。
      </Text>
    </ScrollView>
  );

  return (
    <CustomAlertView
      title="用户协议和隐私政策"
      messageComponent={message}
      cancel={{ title: '拒绝', type: 'normal', onClick: onDisAgree }}
      other={[{ title: '同意', type: 'highLight', onClick: onAgree }]}
    />
  );
}

const styles = StyleSheet.create({
  message: { paddingHorizontal: 11, paddingBottom: 24, gap: 10 },
  paragraph: { fontSize: scaleSize(14), lineHeight: scaleSize(22), color: colors.textSoft },
  link: { color: colors.accent },
});
