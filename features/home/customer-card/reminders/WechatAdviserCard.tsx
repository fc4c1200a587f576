/*
 * Draws the advisor's card with two touch areas, one that adds the advisor and one that closes the
 * card. Adding, closing and unmounting all end in `finish`, which reports 'finished' a single
 * time. The card also tells analytics once that it was shown.
 */
import { observer } from 'mobx-react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAdvisorConfig } from '@/common/advisor/getAdvisorConfig';
import { pushWechatSubscribeMessage } from '@/common/advisor/pushWechatSubscribeMessage';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useOneTap } from '../useOneTap';

/**
 * The same channel goes to analytics and to the subscribe message.
 */
const channel = WechatAdvisorContactChannels.customer_activate_card;

interface Props {
  navigation: AppNavigation;
  onFinished(answer: 'finished'): void;
}

/** Floats above the tab bar and offers her an advisor. It counts as answered however it goes. */
export const WechatAdviserCard = observer(({ navigation, onFinished }: Props) => {
  // May be missing; then the title stands without a name and the avatar gets no address.
  const advisor = getAdvisorConfig();
  const tap = useOneTap();
  // A ref, so that it changes at once and without a render. Closing the card unmounts it, and
  // `finish` then runs again in the same visit.
  const isFinished = useRef(false);

  // Only the first call gets through. After a tap on the cross, for instance, the unmount calls
  // this again and returns here, so the service gets one answer instead of two.
  function finish() {
    if (isFinished.current) return;
    isFinished.current = true;
    onFinished('finished');
  }

  // `take` guards against a double tap, which `finish` alone wouldn't: it stops a second report,
  // but not a second push.
  function addAdvisor() {
    if (!tap.take()) return;
    finish();
    pushWechatSubscribeMessage(navigation, true, channel);
  }

  // Lets the cleanup call the `onFinished` of the latest render, although the effect below runs
  // only on mounting.
  const onGone = useEffectEvent(finish);
  // The empty list ties this to mounting and unmounting. With dependencies, the cleanup would also
  // run on a change and finish a card that is still on show.
  useEffect(() => {
    AnalyticsTracker.onEvent({ id: 'advisor_button_viewable', attributes: { channel } });
    return () => onGone();
  }, []);

  return (
    <View style={styles.card}>
      <Touchable
        aria-label="添加专属时尚顾问"
        activeOpacity={1}
        style={styles.row}
        onPress={addAdvisor}
      >
        <AppImage
          source={require('@/assets/images/customer_card/advisor_ground.svg')}
          style={StyleSheet.absoluteFill}
        />
        <Avatar url={advisor?.advisor_avatar_url} size={44} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            专属时尚顾问{advisor?.advisor_name}
          </Text>
          <Text numberOfLines={1} style={styles.note}>
            随时为你提供贴心会员服务
          </Text>
        </View>
        <AppImage
          source={require('@/assets/images/customer_card/advisor_add.svg')}
          style={styles.add}
        >
          <Text style={styles.addText}>立即添加</Text>
        </AppImage>
      </Touchable>
      {/* Its cross is part of the picture. */}
      <Touchable aria-label="关闭" style={styles.close} onPress={finish} />
    </View>
  );
});

/**
 * `close` is as wide as the row's left padding, so it covers the corner and not the avatar. It is
 * drawn after the row and therefore gets the touches there.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(355),
    height: scaleSize(78),
    marginBottom: 67,
    borderRadius: 5,
    overflow: 'hidden',
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(25),
    paddingRight: 8,
  },
  texts: { flex: 1, gap: 5, marginLeft: 10 },
  title: { fontSize: 15, fontWeight: '600', color: colors.white },
  note: { fontSize: fontSize.small, color: '#e6d5c3' },
  add: { width: 90, height: 45, alignItems: 'center', justifyContent: 'center' },
  addText: { fontSize: 13, fontWeight: '600', color: '#704d0d' },
  close: { position: 'absolute', top: 0, left: 0, width: scaleSize(25), height: scaleSize(25) },
});
