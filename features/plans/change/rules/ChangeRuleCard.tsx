/*
 * Draws one change rule as a card, with her present plan on the left and the plan she would get on
 * the right. The left side is filled from `current`, the right side mainly from `rule`. The card
 * decides nothing: its button calls `onPress`, and the tip on costs comes from `getChangeTip`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';
import { PillButton } from '../../parts/PillButton';
import { type ChangeRule, type CurrentPlan, getChangeTip, getTargetName } from './ChangeRule';

/**
 * Exported because the row of cards snaps by this width plus its gap. A card of any other width
 * would come to rest out of place.
 */
export const CARD_WIDTH = scaleSize(317);

interface Props {
  rule: ChangeRule;
  /**
   * Counted from 0 and shown from 1, so position 0 reads 方案1.
   */
  position: number;
  current: Maybe<CurrentPlan>;
  onPress(): void;
}

export function ChangeRuleCard({ rule, position, current, onPress }: Props) {
  const target = getTargetName(rule);
  // One element for both columns: the days left are those of her current plan, before and after
  // the change.
  const days = <Text style={styles.line}>剩余{current?.current_expired_after_days}天会员期</Text>;

  return (
    <View style={styles.card}>
      <AppImage
        source={require('@/assets/images/plans/change_card_header.svg')}
        style={styles.header}
      >
        <Text style={styles.number}>方案{position + 1}</Text>
      </AppImage>
      <View style={[look.row, styles.plans]}>
        <View style={styles.plan}>
          <Text numberOfLines={1} style={styles.name}>
            {current?.subscription_type?.display_name_v2}套餐
          </Text>
          <Text style={styles.line}>剩余{current?.current_duration?.totes_left}个衣箱</Text>
          {days}
        </View>
        <View style={styles.middle}>
          <Text style={look.note}>切换</Text>
          <ChangeArrowIcon />
        </View>
        <View style={[styles.plan, look.chosen]}>
          <Text numberOfLines={1} style={[styles.name, look.bold, look.red]}>
            {target}套餐
          </Text>
          <Text style={styles.line}>剩余衣箱{rule.patch_customer_tote}个</Text>
          {days}
        </View>
      </View>
      <PillButton
        isOutlined
        title={`切换成${target}套餐`}
        style={styles.button}
        onPress={onPress}
      />
      <Text style={[look.note, look.red, styles.tip]}>{getChangeTip(rule)}</Text>
      <Text style={[look.note, styles.remark]}>切换后将立即转化为{target}套餐会员</Text>
      <Text style={[look.note, styles.remark]}>请注意不同套餐的权益差异</Text>
    </View>
  );
}

const ChangeArrowIcon = () => (
  <AppImage source={require('@/assets/images/plans/change_arrow.svg')} style={styles.arrow} />
);

/**
 * `overflow: 'hidden'` cuts the header picture to the card's round corners. The tip has a fixed
 * height of 32, so a rule with an empty tip takes the same room and the remarks of neighbouring
 * cards stay level. `flex: 1` gives both plans the same width, whatever their names, which are cut
 * to one line.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    paddingBottom: space.medium,
    borderRadius: radius.large,
    borderWidth: 1,
    borderColor: colors.line,
    overflow: 'hidden',
  },
  header: { height: 36, justifyContent: 'center', paddingLeft: space.medium },
  number: { fontSize: fontSize.body, fontWeight: '600', color: colors.white },
  plans: { gap: 8, padding: space.medium },
  plan: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 14,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  name: { marginBottom: 2, fontSize: fontSize.body, color: colors.text },
  line: { fontSize: fontSize.small, color: colors.textSoft },
  middle: { alignItems: 'center', gap: 4 },
  arrow: { width: 35, height: 8 },
  button: { marginHorizontal: 40 },
  tip: { height: 32, lineHeight: 32, textAlign: 'center' },
  remark: { lineHeight: 18, textAlign: 'center' },
});
