/*
 * Lays out the invitation page: a banner, a block for sharing or joining, and the member's own
 * results, under a header that fades in on scrolling. The banner and the reward amount come from
 * the customer store, the inviter and the successful referrals from a hook. Which blocks appear
 * depends on the share permission, the subscription and the inviter's stats.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { onClickJoinMember } from '@/common/analytics/onClickJoinMember';
import { openLink } from '@/common/links/openLink';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { hasPermission } from '@/common/share/hasPermission';
import { colors } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { rootStores } from '@/stores';
import { FlowCard } from './blocks/FlowCard';
import { MyReferral } from './blocks/MyReferral';
import { ReferralNoSubscriberSign } from './blocks/ReferralNoSubscriberSign';
import { ReferralSign } from './blocks/ReferralSign';
import { FadingHeader } from './FadingHeader';
import { ReferralBanner } from './ReferralBanner';
import { shareInvitation } from './shareInvitation';
import { useReferralInformation } from './useReferralInformation';

export default observer(function ReferralContainer({ navigation, route }: ScreenProps<'Referral'>) {
  const { currentCustomerStore: customer } = rootStores;
  const { inviter, successReferrals } = useReferralInformation();
  // Missing both while there is no inviter and when the inviter has no stats. `recruits` tells the
  // two apart: true in the first case, false in the second. `MyReferral` is left out in both.
  const referralStats = inviter?.referral_stats;
  // Made once and kept in state, as a new value on a later render would lose the scroll position.
  // The scroll view writes its offset here and `FadingHeader` reads it.
  const [scrollY] = useState(() => new Animated.Value(0));
  const paddingBottom = 50 + useInsets().bottom;

  // The empty dependency list ties this event to the mount, so later renders don't report another
  // visit.
  useEffect(() => {
    AnalyticsTracker.onEvent({ id: 'referral_intent', label: '邀请好友_打开页面' });
  }, []);

  function share() {
    AnalyticsTracker.onEvent({ id: 'referral_click', label: '邀请好友_点击邀请' });
    shareInvitation('Account');
  }

  function join() {
    onClickJoinMember(route);
    navigation.navigate('JoinMember');
  }

  // The address is read from the store at the moment of the press, so a banner that arrived after
  // the first render is followed too.
  const openBanner = () =>
    openLink({
      url: customer.referralBanner?.referral_program_jump_url,
      navigation,
      route,
      webLinksOnly: true,
    });
  const intro = { successReferrals, senderAmount: customer.referralSenderAmount };

  // `hasPermission` chooses between sharing, with its flow card, and joining. `MyReferral` is
  // decided apart from that: it needs a subscriber as well as stats.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
        contentContainerStyle={{ paddingBottom }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver,
        })}
      >
        <ReferralBanner referralBanner={customer.referralBanner} onPress={openBanner} />
        {hasPermission() ? (
          <>
            <ReferralSign
              intro={intro}
              recruits={!inviter || !!referralStats}
              referralStats={referralStats}
              share={share}
            />
            <FlowCard flow="invitation" />
          </>
        ) : (
          <ReferralNoSubscriberSign {...intro} onJoin={join} />
        )}
        {customer.isSubscriber && !!referralStats && (
          <MyReferral referralStats={referralStats} hasReferrals={!!inviter?.referrals?.length} />
        )}
      </Animated.ScrollView>
      <FadingHeader title="邀请好友有礼" scrollY={scrollY} onBack={navigation.goBack} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wash },
});
