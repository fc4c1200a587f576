/*
 * Shows the customer how her invitations have fared: the bonus earned in total, then two counts
 * side by side, friends who bought and friends who did not. Each count leads to its own screen and
 * is disabled at zero. While nobody has bought, a hint follows below the counts, and its wording
 * depends on whether she has invited anybody at all.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { ArrowLink } from '../../parts/ArrowLink';
import { Figure } from '../../parts/Figure';
import { Halves } from '../../parts/Halves';
import type { ReferralStats } from '../../records';
import { ReferralCard } from './ReferralCard';

interface Props {
  referralStats: ReferralStats;
  hasReferrals: boolean;
}

export function MyReferral({ referralStats, hasReferrals }: Props) {
  const { navigate } = useNavigation();
  // Missing counts are read as 0, so they disable their links, and a missing success count also
  // brings up the hint. With 0 successes, 2 others and hasReferrals true, the left link is
  // disabled, the right one opens, and the first hint shows without the line on what the bonus is
  // for.
  const successes = referralStats.success_referral_count ?? 0;
  const others = referralStats.unsuccessful_referral_count ?? 0;

  return (
    <ReferralCard
      title="我的邀请"
      note={`累计获得${referralStats.referral_time_cash ?? 0}元奖励金`}
    >
      <Halves
        style={styles.counts}
        left={
          <Count
            count={successes}
            title="已成功邀请"
            onPress={() => navigate('ReferralProgress')}
          />
        }
        right={
          <Count
            count={others}
            title="邀请未购买"
            onPress={() => navigate('UnsuccessfulReferrals')}
          />
        }
      />
      {successes === 0 && (
        <Text style={styles.hint}>
          {hasReferrals
            ? '奖励金还没到账，点击下方按钮查看邀请进度'
            : '还没有获得奖励，赶快邀请好友加入会员吧'}
        </Text>
      )}
      {successes === 0 && !hasReferrals && (
        <Text style={styles.use}>奖励金可用于续费或购买服饰，可累计使用</Text>
      )}
    </ReferralCard>
  );
}

/**
 * The rest props hand title and onPress on to ArrowLink, which drops its arrow when disabled.
 */
function Count({ count, ...link }: { count: number; title: string; onPress(): void }) {
  return (
    <>
      <Figure value={count} unit="位" />
      <ArrowLink {...link} disabled={count === 0} hitSlop={12} style={styles.link} />
    </>
  );
}

const styles = StyleSheet.create({
  counts: { marginTop: 18 },
  link: { height: 30, paddingHorizontal: space.medium },
  hint: { marginTop: space.medium, fontSize: 13, color: colors.textSoft },
  use: { marginTop: 6, fontSize: 11, color: colors.textFaint },
});
