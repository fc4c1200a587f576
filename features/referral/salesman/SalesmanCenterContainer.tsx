import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, radius, space } from '@/common/theme';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { FlowCard } from '../invite/blocks/FlowCard';
import { ReferralSign } from '../invite/blocks/ReferralSign';
import { shareInvitation } from '../invite/shareInvitation';
import { ArrowLink } from '../parts/ArrowLink';
import { SalesmanListEmptyView } from '../parts/SalesmanListEmptyView';
import { CustomerManagementBlock } from './center/CustomerManagementBlock';
import { SalesmanLevelCard } from './center/SalesmanLevelCard';
import { useCenter } from './center/useCenter';

export default observer(function SalesmanCenterContainer({
  navigation,
}: ScreenProps<'SalesmanCenter'>) {
  const { currentCustomerStore, salesmanStore } = rootStores;
  const { salesman } = salesmanStore;
  const { rulePages, banner, successReferrals } = useCenter();
  const isActive = salesman?.state === 'active';

  return (
    <TitledScreen title="推荐官中心">
      {salesman ? (
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        >
          <SalesmanLevelCard salesman={salesman} rulePages={rulePages} navigation={navigation} />
          {!!banner?.image_url && (
            <Touchable
              style={styles.block}
              onPress={() => banner.link && navigation.navigate('WebPage', { uri: banner.link })}
            >
              <AppImage
                source={{ uri: banner.image_url }}
                description={banner.title ?? '活动'}
                resizeMode="contain"
                style={styles.banner}
              />
            </Touchable>
          )}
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
          <ReferralSign
            salesman={salesman}
            title={isActive ? '立即推荐赚钱' : undefined}
            senderAmount={currentCustomerStore.referralSenderAmount}
            successReferrals={successReferrals}
            share={shareInvitation}
            style={styles.block}
          />
          <FlowCard flow={isActive ? 'recommendation' : 'invitation'} style={styles.block} />
          <ArrowLink
            title="我的邀请"
            style={styles.invitations}
            onPress={() => navigation.navigate('ReferralProgress')}
          />
        </ScrollView>
      ) : (
        // A link can bring anybody here. The rules come with the answer that says what she is.
        <SalesmanListEmptyView
          data={rulePages === undefined ? null : []}
          content="你还不是推荐官"
        />
      )}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  content: { paddingVertical: 10, alignItems: 'center' },
  block: { width: scaleSize(355), marginTop: space.medium },
  banner: { height: scaleSize(64), borderRadius: radius.large },
  team: { borderRadius: radius.large, backgroundColor: colors.white },
  teamTitle: { fontSize: 15, fontWeight: '700', color: colors.text },
  invitations: { padding: space.large },
});
