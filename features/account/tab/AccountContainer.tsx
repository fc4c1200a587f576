/*
 * Puts the account tab together: profile card, figures, banners, three menus and the service
 * telephone. The stores are read here, and the cards below get values and callbacks, so navigation
 * is largely decided in this one place. Besides that, it asks for balance and coupons anew on
 * mount and on return, and ties a white strip behind the status bar to the scroll offset.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onClickJoinMember } from '@/common/analytics/onClickJoinMember';
import { couponsChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { useServerPopup } from '@/common/popups/useServerPopup';
import { colors, fontSize } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { PhoneLinkText } from '@/common/ui/text/PhoneLinkText';
import { useReturn } from '@/common/useReturn';
import { updateBalance } from '@/features/payments/kit/accountQueries';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { SERVICE_HOURS } from '../SERVICE_HOURS';
import { AccountBanners } from './AccountBanners';
import { AccountComponents } from './AccountComponents';
import { AccountStatsBar } from './AccountStatsBar';
import { getColumnsItems } from './getColumnsItems';
import { signOutToGuide } from './signOutToGuide';

/**
 * Read at module level, so both views are loaded along with this module.
 */
const { SizeAndStylesCard, UserProfileCard } = AccountComponents;

/** The offsets between which the strip behind the status bar fades in. */
const STRIP_FADE = [82.5, 110];

function AccountContainer({ navigation }: ScreenProps<'Account'>) {
  const { currentCustomerStore: customer, closetStore, couponStore } = rootStores;
  const { top } = useInsets();
  const scroll = useListScroll();
  // Made once in a state initialiser, so later renders reuse the same interpolation. Clamping
  // holds it at 0 up to an offset of 82.5 and at 1 from 110 on; halfway, at 96.25, it is 0.5.
  const [opacity] = useState(() =>
    scroll.value.interpolate({ inputRange: STRIP_FADE, outputRange: [0, 1], extrapolate: 'clamp' }),
  );
  useServerPopup('Account');
  // A photo, a rating or a friend may have earned her something.
  const askForRewards = () => {
    updateBalance();
    couponsChanged();
  };
  // askForRewards is a new function on each render, so naming it as a dependency would run the
  // effect after each one. The empty list limits it to the mount, and useReturn covers the later
  // visits.
  useEffect(askForRewards, []);
  useReturn(askForRewards);

  // Joins the analytics call and the navigation in one callback, so the profile card needs to know
  // of neither.
  const joinMember = () => {
    onClickJoinMember(navigation);
    navigation.navigate('JoinMember');
  };

  // The strip comes after the scroll view and so lies over the content; its height is the top
  // inset, which keeps it to the area of the status bar. The figures need a customer id, so a
  // visitor doesn't get them. Their coupon count adds codes and coupons: 2 codes and 3 coupons
  // show as 5. Closet ids that aren't there yet count as 0.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scroll.binding.onScroll}
      >
        <UserProfileCard
          id={customer.id}
          role={customer.role}
          nickname={customer.nickname}
          telephone={customer.telephone}
          avatarUrl={customer.avatarUrl}
          isSubscriber={customer.isSubscriber}
          isValidSubscriber={customer.isValidSubscriber}
          subscription={customer.subscription}
          subscriptionDate={customer.subscriptionDate}
          signInCustomer={() => customer.setLoginModalVisible(true)}
          joinMember={joinMember}
          toProfile={() => navigation.navigate('UserProfile', { signOutCustomer: signOutToGuide })}
        />
        {!!customer.id && (
          <AccountStatsBar
            closetCount={closetStore.closetIds?.length ?? 0}
            balance={customer.balance}
            promoCode={couponStore.validPromoCodes.length + couponStore.validCoupons.length}
            toCloset={() => navigation.navigate('Closet')}
            customerBonus={() => navigation.navigate('CreditAccount')}
            coupon={() => navigation.navigate('Coupon')}
          />
        )}
        <AccountBanners navigation={navigation} />
        <SizeAndStylesCard title="风格档案" params={getColumnsItems('styles', navigation)} />
        <SizeAndStylesCard title="常用功能" params={getColumnsItems('common', navigation)} />
        <SizeAndStylesCard title="我的服务" params={getColumnsItems('service', navigation)} />
        <PhoneLinkText style={styles.footer}>
          {`客服电话： ${settings.customerService.telephone}\n${SERVICE_HOURS}`}
        </PhoneLinkText>
      </Animated.ScrollView>
      <Animated.View style={[styles.strip, { height: top, opacity }]} />
    </View>
  );
}

export default observer(AccountContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ground },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.white },
  footer: {
    marginTop: 10,
    marginBottom: 24,
    fontSize: fontSize.small,
    lineHeight: 20,
    color: colors.textFaint,
    textAlign: 'center',
  },
});
