import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { DashedLine } from '@/common/ui/DashedLine';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { look } from '../../parts/look';
import type { MigrateOption, OptionActions } from './MigrateOption';

const SELECTED_GROUND = '#f9eae8';

export function TransferOptionList({
  options,
  onMigrate,
  onAskService,
}: OptionActions & { options: MigrateOption[] }) {
  // Not the record: her choice stays when the options are asked for again.
  const [selectedId, setSelectedId] = useState(options[0]?.target_subscription_type_id);
  const selected = options.find((one) => one.target_subscription_type_id === selectedId);
  return (
    <>
      <AppImage source={require('@/assets/images/plans/upgrade_strip.svg')} style={styles.banner} />
      <ScrollView bounces={false} style={styles.ground} contentContainerStyle={styles.list}>
        <Text role="heading" style={[look.bold, styles.title]}>
          请选择需要升级的套餐
        </Text>
        {options.map((option, place) => (
          <ItemView
            key={place}
            option={option}
            isSelected={option === selected}
            onPress={() => setSelectedId(option.target_subscription_type_id)}
          />
        ))}
      </ScrollView>
      <ActionBar>
        <ActionButton isOutlined title="咨询客服" onPress={onAskService} />
        <ActionButton title="立即升级" onPress={() => selected && onMigrate(selected)} />
      </ActionBar>
    </>
  );
}

function ItemView({
  option,
  isSelected,
  onPress,
}: {
  option: MigrateOption;
  isSelected: boolean;
  onPress(): void;
}) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      style={[look.row, styles.item, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Icon
        name={isSelected ? 'check-circle' : 'circle'}
        size={18}
        color={isSelected ? colors.accent : '#bbb'}
      />
      <View style={[styles.grow, styles.texts]}>
        <Text style={[look.bold, styles.title]}>{option.title}</Text>
        <DashedLine lineWidth={1} backgroundColor={isSelected ? SELECTED_GROUND : colors.white} />
        <View style={look.row}>
          <AppImage source={require('@/assets/images/plans/tote_count.svg')} style={styles.icon} />
          <Text style={styles.line}>
            兑换为<Text style={look.bold}>{option.tote_count}</Text>个衣箱 | 每箱
            <Text style={look.bold}>{option.clothing_count}</Text>件衣服+
            <Text style={look.bold}>{option.accessory_count}</Text>件配饰
          </Text>
        </View>
        <View style={look.row}>
          <AppImage
            source={require('@/assets/images/plans/billing_date.svg')}
            style={styles.icon}
          />
          <Text style={styles.line}>
            会员有效期至
            <Text style={look.bold}>{formatDate(option.next_billing_at, 'YYYY.MM.DD')}</Text>
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { height: 92 },
  ground: { backgroundColor: colors.wash },
  list: { gap: 12, padding: space.medium },
  title: { fontSize: fontSize.large },
  item: {
    gap: 14,
    padding: space.medium,
    borderRadius: radius.large,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.accent, backgroundColor: SELECTED_GROUND },
  grow: { flex: 1 },
  texts: { gap: 10 },
  icon: { width: 20, height: 20, marginRight: 6 },
  line: { flex: 1, fontSize: 13, color: colors.textSoft },
});
