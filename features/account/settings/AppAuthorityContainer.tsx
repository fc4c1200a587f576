import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { PrivacyPolicyContent } from './PrivacyPolicyContent';
import { PRIVACY_POLICY_TITLE } from './privacyPolicySections';

/** The privacy policy. It is built in, so that she can read it before the app has sent anything. */
export default function AppAuthorityContainer({ navigation }: ScreenProps<'AppAuthority'>) {
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title={PRIVACY_POLICY_TITLE}
        hasBottomLine={false}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={navigation.goBack} />}
      />
      <PrivacyPolicyContent />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
