/*
 * Floats a button whose words and picture depend on whether the store holds an incentive. A tap
 * goes to one of three places, chosen by her role first and the incentive's link second.
 * Appearance and tap are reported to analytics as separate events.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { isPlatformRole } from '../isPlatformRole';

/** Invites her to post an outfit. */
export const ParticipateButton = observer(({ navigation }: { navigation: AppNavigation }) => {
  const { role, customerPhotoIncentiveDetail: incentive } = rootStores.currentCustomerStore;
  const buttonText = incentive ? '首次晒单领福利' : '晒单赢奖励';

  // Reports the appearance once per mount, and just when an incentive is in the store at that
  // moment.
  useEffect(() => {
    if (!rootStores.currentCustomerStore.customerPhotoIncentiveDetail) return;
    AnalyticsTracker.onEvent({
      id: 'photos_appearance',
      attributes: { column: '首页晒单区域悬浮按钮' },
    });
  }, []);

  // The order matters: a platform role goes to the stylist's screen even when the incentive has a
  // link. An incentive without a link shows 首次晒单领福利 and leads to her own posts, as does no
  // incentive at all.
  function participate() {
    const uri = incentive?.link_url;
    if (isPlatformRole(role)) navigation.navigate('Stylist');
    else if (uri) navigation.navigate('WebPage', { uri, hideShareButton: true, replace: true });
    else navigation.navigate('MyCustomerPhotos');
    // Sent whichever way was taken; the words on the button tell a tap with an incentive from one
    // without.
    AnalyticsTracker.onEvent({ id: 'photos_button_in_home', attributes: { buttonText } });
  }

  return (
    <Touchable aria-label={buttonText} style={styles.float} onPress={participate}>
      {incentive && (
        <AppImage
          source={require('@/assets/images/community/red_packet.webp')}
          style={styles.packet}
        />
      )}
      <View style={styles.pill}>
        <Text style={styles.text}>{buttonText}</Text>
      </View>
    </Touchable>
  );
});

/**
 * The pill's radius of 20 is half its height of 40, which makes round ends.
 */
const styles = StyleSheet.create({
  float: { position: 'absolute', bottom: 11, alignSelf: 'center', alignItems: 'center' },
  packet: { width: 54, height: 26 },
  pill: {
    width: 105,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.accent,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  text: { fontSize: 12, fontWeight: '700', color: colors.white },
});
