/*
 * Opens an invitation card with a heading, the short rules, a button to the full rules and the
 * ticker of other customers' earnings. The rule texts are queried here, while the ticker's entries
 * and the amount come from the caller. The same answer feeds both the short rules and, through the
 * button, the modal.
 */
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { ArrowLink } from '../../parts/ArrowLink';
import type { SuccessReferral } from '../../records';
import { ReferralRulesModal, type RulesProps } from './ReferralRulesModal';
import { SwiperView } from './SwiperView';

/**
 * Both the line height of a rule and the unit of the room kept for them: 3 * 22 = 66.
 */
const RULE_HEIGHT = 22;

export interface IntroProps {
  successReferrals: Maybe<readonly SuccessReferral[]>;
  senderAmount: Maybe<number>;
}

export function ReferralIntro({ successReferrals, senderAmount }: IntroProps) {
  const answer = useAnswer(SERVICE_TYPES.common.QUERY_COPYWRITING_ADJUSTMENTS_REFERRAL, {});
  // Both lists are undefined until the answer comes. Till then, and also when the short list is
  // empty, one built-in sentence with the amount stands in, provided there is an amount. The
  // amount is turned into a boolean there, because a bare 0 must not be rendered outside a Text.
  const { brife_rules, complete_rules } = answer?.copywriting_adjustments?.referral ?? {};

  return (
    <View style={styles.intro}>
      <Text style={styles.title}>邀请好友有礼</Text>
      <View style={styles.rules}>
        {brife_rules?.map((rule, place) => (
          <Text key={place} style={styles.rule}>
            {rule}
          </Text>
        ))}
        {!brife_rules?.length && !!senderAmount && (
          <Text style={styles.rule}>
            将链接分享给好友，双方各得<Text style={styles.amount}>¥{senderAmount}奖励金</Text>
          </Text>
        )}
      </View>
      <ReferralRulesButton completeRules={complete_rules} senderAmount={senderAmount} />
      <SwiperView successReferrals={successReferrals} />
    </View>
  );
}

function ReferralRulesButton(props: RulesProps) {
  // The modal's element is made at the tap with the props of that moment. Rules that arrive while
  // it is open do not reach it.
  const show = () => rootStores.modalStore.show(<ReferralRulesModal {...props} />);
  return (
    <ArrowLink
      title="必读邀友规则"
      color={colors.highlight}
      hitSlop={20}
      style={styles.button}
      onPress={show}
    />
  );
}

const styles = StyleSheet.create({
  intro: { marginBottom: space.large, alignItems: 'center' },
  title: { marginBottom: space.small, fontSize: 22, fontWeight: '700', color: colors.text },
  // Room for the usual three, so that nothing below moves when they come.
  rules: { minHeight: 3 * RULE_HEIGHT, justifyContent: 'center' },
  rule: {
    paddingHorizontal: space.medium,
    fontSize: 13,
    lineHeight: RULE_HEIGHT,
    color: colors.textSoft,
    textAlign: 'center',
  },
  amount: { color: colors.highlight },
  button: {
    height: 24,
    marginTop: 12,
    paddingLeft: 12,
    paddingRight: 6,
    borderWidth: 1,
    borderColor: colors.highlight,
    borderRadius: 12,
  },
});
