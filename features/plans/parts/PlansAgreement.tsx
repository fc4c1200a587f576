/*
 * Draws the line saying that payments are not refunded and that buying means consent, with a link
 * to the agreement. It takes its navigation from context, so it must stand inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { settings } from '@/platform/settings';
import { look } from './look';

/**
 * `name` changes the words of the link alone; the address and the title of the opened page stay
 * the same.
 */
export function PlansAgreement({ name = '《用户协议》', hasIcon = false }) {
  const navigation = useNavigation<AppNavigation>();
  const openAgreement = () =>
    navigation.push('WebPage', {
      uri: `${settings.productionOrigin}/agreement`,
      title: '米沃衣箱用户服务协议',
      hideShareButton: true,
    });

  return (
    <View style={[look.row, styles.line]}>
      {hasIcon && <Icon name="info" size={13} color={colors.textFaint} />}
      <Text style={[look.note, styles.text]}>
        本服务不支持退款，购买即视为同意
        <Text role="link" style={look.red} onPress={openAgreement}>
          {name}
        </Text>
      </Text>
    </View>
  );
}

/**
 * The text may shrink, so beside the icon it wraps instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { justifyContent: 'center', gap: 4, padding: 16 },
  text: { flexShrink: 1, fontSize: 11, lineHeight: 20 },
});
