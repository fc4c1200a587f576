import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openUserAgreement } from '@/common/links/openUserAgreement';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { SharePanel } from '@/common/share/SharePanel';
import { colors, fontSize, space } from '@/common/theme';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { Text } from '@/common/ui/text/Text';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { PageHeading } from '../PageHeading';
import { SERVICE_HOURS } from '../SERVICE_HOURS';

/** The settings. */
export default observer(function AboutUsContainer({ navigation }: ScreenProps<'AboutUs'>) {
  const { appStore, panelStore } = rootStores;
  const share = () =>
    panelStore.show(<SharePanel notNeedReferral url={`${settings.productionOrigin}/`} />);

  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading title="设置" />
        <View style={styles.app}>
          <AppImage source={require('@/assets/images/brand/logo.png')} style={styles.logo} />
          <Text style={styles.name}>米沃衣箱</Text>
          <Text style={styles.small}>v{appStore.currentVersion}</Text>
        </View>
        <SettingRow leftStr="意见反馈" onPress={() => navigation.navigate('Feedback')} />
        <SettingRow leftStr="分享好友" onPress={share} />
        <SettingRow leftStr="用户服务协议" onPress={() => openUserAgreement(navigation)} />
        <SettingRow leftStr="隐私设置" onPress={() => navigation.navigate('Privacy')} />
        <PhoneLinkText style={[styles.small, styles.service]}>
          {`客服电话:  ${settings.customerService.telephone}  ${SERVICE_HOURS}\n官方微信:  米沃衣箱`}
        </PhoneLinkText>
        <Text numberOfLines={1} style={styles.legal}>
          {settings.legalNotice}
        </Text>
      </ScrollView>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  app: {
    marginTop: space.small,
    marginBottom: space.large,
    alignItems: 'center',
  },
  logo: { width: 72, height: 72, marginBottom: 12, borderRadius: 16 },
  name: { fontSize: fontSize.large, fontWeight: '600', letterSpacing: 2, color: colors.text },
  small: { fontSize: fontSize.small, lineHeight: 22, color: colors.textFaint },
  service: { flexGrow: 1, margin: 20 },
  legal: { margin: space.medium, fontSize: 10, color: '#bbb', textAlign: 'center' },
});
