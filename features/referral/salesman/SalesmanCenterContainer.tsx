import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, radius, space } from '@/common/theme';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { Awaited } from '@/common/ui/layers/Awaited';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { FlowCard } from '../invite/blocks/FlowCard';
import { ReferralSign } from '../invite/blocks/ReferralSign';
import { shareInvitation } from '../invite/shareInvitation';
import { useReferralInformation } from '../invite/useReferralInformation';
import { ArrowLink } from '../parts/ArrowLink';
import { SalesmanListEmptyView } from '../parts/SalesmanListEmptyView';
import { CenterBanner } from './center/CenterBanner';
import { CustomerManagementBlock } from './center/CustomerManagementBlock';
import { SalesmanLevelCard } from './center/SalesmanLevelCard';
import { useSalesman } from './center/useSalesman';

export default observer(function SalesmanCenterContainer({
  navigation,
}: ScreenProps<'SalesmanCenter'>) {
  const { salesman } = rootStores.salesmanStore;
  const answer = useSalesman();
  const isActive = salesman?.state === 'active';

  return (
    <TitledScreen title="推荐官中心">
      {salesman ? (
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        >
          <SalesmanLevelCard
            salesman={salesman}
            rulePages={answer.found?.rulePages}
            navigation={navigation}
          />
          {salesman.state !== 'inactive' && <CenterBanner style={styles.block} />}
          <View style={[styles.block, styles.team]}>
            <SettingRow
              leftStr="我的团队"
              titleStyle={styles.teamTitle}
              rightStr={String(salesman.crew_count ?? 0)}
              hiddenLine
              onPress={() => navigation.navigate('SalesmanTeam')}
            />
          </View>
          <CustomerManagementBlock salesman={salesman} style={styles.block} />
          {salesman.state === 'inactive' ? (
            <FormerSalesmanSign />
          ) : (
            <ReferralSign
              title={isActive ? '立即推荐赚钱' : undefined}
              share={shareInvitation}
              style={styles.block}
            />
          )}
          <FlowCard flow={isActive ? 'recommendation' : 'invitation'} style={styles.block} />
          <ArrowLink
            title="我的邀请"
            style={styles.invitations}
            onPress={() => navigation.navigate('ReferralProgress')}
          />
        </ScrollView>
      ) : answer.found ? (
        // A link can bring anybody here.
        <SalesmanListEmptyView content="你还不是推荐官" />
      ) : (
        <Awaited answer={answer} />
      )}
    </TitledScreen>
  );
});

/** She invites like any other member. */
const FormerSalesmanSign = observer(() => {
  const { successReferrals } = useReferralInformation();
  const senderAmount = rootStores.currentCustomerStore.referralSenderAmount;
  return (
    <ReferralSign
      intro={{ successReferrals, senderAmount }}
      share={shareInvitation}
      style={styles.block}
    />
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  content: { paddingVertical: 10, alignItems: 'center' },
  block: { width: scaleSize(355), marginTop: space.medium },
  team: { borderRadius: radius.large, backgroundColor: colors.white },
  teamTitle: { fontSize: 15, fontWeight: '700', color: colors.text },
  invitations: { padding: space.large },
});
