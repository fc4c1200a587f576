import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Line } from '@/common/ui/Line';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { look } from '../../parts/look';
import type { MigrateOption, OptionActions } from './MigrateOption';

export function TransferOptionView({
  option,
  onMigrate,
  onAskService,
}: OptionActions & { option: MigrateOption }) {
  const rows = [
    [
      require('@/assets/images/plans/tote_capacity.svg'),
      '衣箱容量',
      `${option.clothing_count ?? ''}+${option.accessory_count ?? ''}`,
    ],
    [require('@/assets/images/plans/tote_count.svg'), '衣箱数量', `${option.tote_count ?? ''}个`],
    [
      require('@/assets/images/plans/billing_date.svg'),
      '会员有效期',
      formatDate(option.next_billing_at, 'YYYY.MM.DD'),
    ],
  ];

  return (
    <ScrollView bounces={false}>
      <AppImage
        source={require('@/assets/images/plans/upgrade_banner.svg')}
        style={styles.banner}
      />
      <View style={styles.card}>
        {rows.map(([icon, label, value]) => (
          <View key={label} style={[look.row, styles.item]}>
            <AppImage source={icon} style={styles.icon} />
            <View style={[look.row, styles.texts]}>
              <Line at="bottom" />
              <Text style={styles.label}>{label}</Text>
              <Text style={[look.bold, styles.value]}>{value}</Text>
            </View>
          </View>
        ))}
        <Button isBold title="立即升级" style={styles.first} onPress={() => onMigrate(option)} />
        <Button isOutlined title="咨询客服" style={styles.second} onPress={onAskService} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  banner: { height: scaleSize(185) },
  card: {
    alignSelf: 'center',
    width: scaleSize(315),
    marginTop: -60,
    marginBottom: 24,
    padding: 24,
    paddingTop: 12,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.08)',
  },
  item: { gap: 12 },
  icon: { width: 42, height: 42 },
  texts: {
    flex: 1,
    justifyContent: 'space-between',
    height: 68,
    paddingBottom: StyleSheet.hairlineWidth,
  },
  label: { fontSize: fontSize.body, color: colors.textSoft },
  value: { fontSize: fontSize.large },
  first: { marginTop: 32 },
  second: { marginTop: 12 },
});
