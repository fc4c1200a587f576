/*
 * Lists the people whom a member has invited successfully, under two totals. One query brings both
 * the list and the totals, and `Awaited` stands in for the page until a usable answer is found.
 */
import type { ResultOf } from 'gql.tada';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors, space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Figure } from '../parts/Figure';
import { Halves } from '../parts/Halves';
import { ReferralCard } from './blocks/ReferralCard';
import { ReferralList } from './blocks/ReferralList';

type Answer = ResultOf<typeof SERVICE_TYPES.me.QUERY_ME_SUCCESSFUL_REFERRALS>;

/** An answer without the list doesn't say that it is empty. */
const readInviter = ({ me }: Answer) => me?.referrals && { ...me, referrals: me.referrals };

export default function ReferralProgressContainer() {
  // An empty list is still truthy, so it passes `readInviter` and ends in 无邀请记录, while an answer
  // without a list is left to `Awaited`.
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_SUCCESSFUL_REFERRALS, readInviter);

  return (
    <TitledScreen title="邀请成功">
      {answer.found ? <Progress me={answer.found} /> : <Awaited answer={answer} />}
    </TitledScreen>
  );
}

/**
 * `readInviter` has already made sure that `referrals` is there, so its length can be read
 * directly.
 */
function Progress({ me }: { me: NonNullable<ReturnType<typeof readInviter>> }) {
  if (!me.referrals.length) return <Text style={styles.empty}>无邀请记录</Text>;
  // May be missing even when the list is there: the count then falls back to 0, while the reward
  // reaches `Figure` as undefined.
  const stats = me.referral_stats;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <ReferralCard>
        <Halves
          left={
            <Figure value={stats?.success_referral_count ?? 0} unit="位" caption="已成功邀请" />
          }
          right={<Figure value={stats?.referral_time_cash} unit="元" caption="已获得奖励金" />}
        />
      </ReferralCard>
      <ReferralList referrals={me.referrals} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  content: { paddingBottom: space.large },
  empty: { marginTop: '60%', fontSize: 13, color: colors.textFaint, textAlign: 'center' },
});
