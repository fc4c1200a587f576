/*
 * Shows a card with the stylist's picture, a text that leads on through `onPress`, and a cross. It
 * fades and slides in on one value from `useEntrance`. The cross and a timer both call `onClose`,
 * and the card stays until its parent removes it.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { useEntrance } from './useEntrance';

const SHOWN_MS = 10_000;

interface Props {
  onPress(): void;
  /** By its cross, or when its time is over. */
  onClose(): void;
}

/** Slides up from behind the member bar: her stylist has put looks together. */
export const RecommendServiceBarBanner = observer(({ onPress, onClose }: Props) => {
  // May be undefined; the card then still shows its text, with no address for the picture.
  const stylist = rootStores.recommendServiceStore.recommend_styling_service?.recommend_stylist;
  const { bottom } = useInsets();
  // Opacity and transform are all that move here, so the native driver can do it, unlike in a
  // banner that changes its height.
  const opacity = useEntrance(useNativeDriver);
  // Derived from the opacity, so one animation moves both: from 0 at the start through -35 scaled
  // units halfway to -70 at the end.
  const translateY = Animated.multiply(opacity, -scaleSize(70));

  // Lets the timer call the newest `onClose` without depending on it. Otherwise a redraw with a
  // new function would start the ten seconds again.
  const close = useLatest(onClose);
  useEffect(() => {
    const timer = setTimeout(() => close.current(), SHOWN_MS);
    // After a close by the cross the timer must not fire as well, or it could close a banner that
    // came later.
    return () => clearTimeout(timer);
  }, [close]);

  return (
    <Animated.View style={[styles.card, { bottom, opacity, transform: [{ translateY }] }]}>
      <AppImage source={{ uri: stylist?.avatar_url }} description="搭配师" style={styles.avatar} />
      <Touchable onPress={onPress}>
        <Text style={styles.text}>
          你参加的<Text style={styles.service}>「搭配师选衣」</Text>，精心为你推荐了多套搭配，
          <Text style={styles.link}>{'立即查看>>'}</Text>
        </Text>
      </Touchable>
      <Touchable aria-label="关闭" style={styles.close} onPress={onClose} {...touchSlop(10)}>
        <Icon name="close" size={14} color={colors.textFaint} />
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    alignSelf: 'center',
    width: scaleSize(343),
    height: scaleSize(78),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingLeft: scaleSize(16),
    borderRadius: radius.medium,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
  },
  avatar: { width: scaleSize(46), height: scaleSize(46), borderRadius: scaleSize(23) },
  text: { width: scaleSize(233), fontSize: 13, lineHeight: 21, color: colors.textSoft },
  service: { fontWeight: '700', color: colors.text },
  link: { color: colors.accent },
  close: { position: 'absolute', top: 8, right: 8 },
});
