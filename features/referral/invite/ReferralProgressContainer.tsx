import type { ResultOf } from 'gql.tada';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { colors, space } from '@/common/theme';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { Figure } from '../parts/Figure';
import { Halves } from '../parts/Halves';
import { ReferralCard } from './blocks/ReferralCard';
import { ReferralList } from './blocks/ReferralList';

type Inviter = ResultOf<typeof SERVICE_TYPES.me.QUERY_ME_SUCCESSFUL_REFERRALS>['me'];

export default function ReferralProgressContainer() {
  const [me, setMe] = useState<Inviter>();
  useEffect(() => {
    ask(SERVICE_TYPES.me.QUERY_ME_SUCCESSFUL_REFERRALS, {}).then(
      (answer) => setMe(answer.me ?? null),
      () => setMe(null),
    );
  }, []);

  return (
    <TitledScreen title="邀请成功">
      {me === undefined ? <PageSpinner /> : <Progress me={me} />}
    </TitledScreen>
  );
}

function Progress({ me }: { me: Inviter }) {
  if (!me?.referrals?.length) return <Text style={styles.empty}>无邀请记录</Text>;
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
