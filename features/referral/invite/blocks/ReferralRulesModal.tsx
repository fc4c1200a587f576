/*
 * Shows the full referral rules in a dialog over a dimmed screen, with a close button below the
 * card. Rules handed in by the caller win; otherwise a built-in set is filled with the sender's
 * amount. The card's height is capped, so a long set scrolls under the fixed title.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';

export interface RulesProps {
  completeRules: Maybe<readonly string[]>;
  senderAmount: Maybe<number>;
}

/**
 * The amount goes into the first two rules, for the friend and for the sender; the others are
 * fixed. The numbering is part of the texts, so inserting or moving a rule means renumbering by
 * hand.
 */
const builtInRules = (amount: string) => [
  `1、好友通过你的邀请链接，可使用${amount}奖励金优惠成为米沃衣箱月卡会员；`,
  `2、好友下单首个衣箱7天后，你可获得${amount}奖励金，成功邀请越多，获得奖励金越多；`,
  '3、奖励金不可兑换现金；从获得之日起一年内有效，可累积用于平台续费、购买服饰时使用；',
  '4、优惠链接仅限新用户购买；凡满足同一IP地址、同一支付账号、同一认证信息、同一手机号码或同一收货地址的均为同一个用户，若有异常账号我们将作退款处理，且取消对应奖励金；',
  '5、严禁在淘宝、京东等电商平台或闲鱼、转转等二手交易平台进行推广；若违规我们将清除已结算及待结算奖励金；',
  '6、若发现盗取他人信息恶意赚取奖励金行为，我们将清除已结算及待结算奖励金，并保留追究法律责任的权利。\n',
];

export function ReferralRulesModal({ completeRules, senderAmount }: RulesProps) {
  const closeModal = useCloseModal();
  // Testing the length, not just for null, makes an empty list fall back as well; with ?? it would
  // leave the dialog blank. The list is used whole: handed-in rules are never mixed with built-in
  // ones, and senderAmount then plays no part.
  const rules = completeRules?.length ? completeRules : builtInRules(priceText(senderAmount));
  return (
    <Backdrop opacity={0.35}>
      <View role="dialog" style={styles.card}>
        <Text style={styles.title}>米沃衣箱邀请好友规则</Text>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rules}>
          {rules.map((rule, place) => (
            <Text key={place} style={styles.rule}>
              {rule}
            </Text>
          ))}
        </ScrollView>
      </View>
      <Touchable aria-label="关闭" style={styles.close} onPress={() => closeModal()}>
        <Icon name="close-circle" size={40} color={colors.white} />
      </Touchable>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSize(314),
    maxHeight: scaleSize(460),
    padding: space.large,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  title: {
    marginBottom: 20,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  rules: { gap: 20 },
  rule: { fontSize: 13, lineHeight: 21, color: colors.textSoft },
  close: { alignSelf: 'stretch', height: 100, alignItems: 'center', justifyContent: 'center' },
});
