/*
 * Shows one toast, waits, hides it and then tells its owner to drop it. `isHiding` drives all of
 * this: it turns true when the time is up or on a tap, and the effect that follows it plays the
 * matching animation and sets the next timer. `Bar` and `Box` read the same `progress`, one as a
 * slide and the other as opacity. Each message needs a mount of its own, as with the `key` in
 * `ToastHost`, because `isHiding` never goes back to false.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { TOAST_MS, type ToastMessage, ToastStyles } from '@/stores/app/ToastStyles';
import { colors, layers, radius } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { useInsets } from '../edges/useInsets';
import { fadeTo, springTo } from '../motion/fadeTo';
import { AppImage } from '../pictures/AppImage';
import { Text } from '../text/Text';
import { useAnnouncement } from './useAnnouncement';

/**
 * Both the length of the animation and the wait before `onGone`, so the toast isn't removed
 * halfway through its fade.
 */
const HIDE_MS = 350;

interface Props {
  message: ToastMessage;
  /** The hiding animation has ended. */
  onGone: () => void;
  onShow?: (message: ToastMessage) => void;
  /** Also runs when another toast cuts this one short. */
  onHide?: (message: ToastMessage) => void;
  onPress?: (message: ToastMessage) => void;
}

/** One message, from its showing to its hiding. Its timers end with it. */
export function ToastItem({ message, onGone, ...host }: Props) {
  // Made once and kept in state, so that a new render doesn't put a moving toast back to its
  // start.
  const [progress] = useState(() => new Animated.Value(0));
  const [isHiding, setIsHiding] = useState(false);

  // The message's own callback comes first and gets no argument; then the host's gets the message.
  const tell = (event: keyof typeof host) => {
    message[event]?.();
    host[event]?.(message);
  };
  const tellFromEffect = useEffectEvent(tell);
  // The empty list ties these two to mounting and unmounting, so `onHide` comes after `onGone` has
  // made the owner remove the toast. The effect event still reaches the listeners of the latest
  // render.
  useEffect(() => {
    tellFromEffect('onShow');
    return () => tellFromEffect('onHide');
  }, []);

  useAnnouncement(message.text);

  const onHidden = useEffectEvent(onGone);
  useEffect(() => {
    if (isHiding) fadeTo(progress, 0, HIDE_MS);
    else springTo(progress, 1);
    // A duration of 0 counts as missing and gives `TOAST_MS`. When a tap sets `isHiding` early,
    // the cleanup clears the longer timer before the short one starts.
    const timer = isHiding
      ? setTimeout(() => onHidden(), HIDE_MS)
      : setTimeout(() => setIsHiding(true), message.duration || TOAST_MS);
    return () => clearTimeout(timer);
  }, [isHiding, message, progress]);

  const _onPress = () => {
    // A second tap during the fade must not run `onPress` again.
    if (isHiding) return;
    setIsHiding(true);
    tell('onPress');
  };

  // Such a message draws nothing, but the hooks above have run: its time passes, its listeners are
  // told and the queue moves on.
  if (typeof message.text !== 'string') return null;
  const look = { message, progress, onPress: _onPress };
  if (message.showType === 'opacity') return <Box {...look} />;
  return message.showType ? null : <Bar {...look} />;
}

interface LookProps {
  message: ToastMessage;
  progress: Animated.Value;
  onPress: () => void;
}

function Bar({ message, progress, onPress }: LookProps) {
  const { text, icon = ToastStyles.info.icon, styles: textStyle, height = 100 } = message;
  const inset = useInsets().top;
  // With the usual height of 100 and an inset of 44 it starts 144 higher. Its resting top is 44,
  // so its upper edge starts at -100, out of sight.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-height - inset, 0],
  });
  return (
    <Animated.View
      style={[styles.barLayer, { top: Math.max(20, inset), transform: [{ translateY }] }]}
    >
      <Touchable activeOpacity={1} role="alert" style={styles.bar} onPress={onPress}>
        <AppImage source={icon.image} style={styles.icon} />
        <Text style={[styles.barText, textStyle ?? ToastStyles.info.styles]}>{text}</Text>
      </Touchable>
    </Animated.View>
  );
}

function Box({ message, progress, onPress }: LookProps) {
  return (
    <Animated.View style={[styles.boxLayer, { opacity: progress }]}>
      <Touchable activeOpacity={1} role="alert" style={styles.box} onPress={onPress}>
        <Text style={styles.boxText}>{message.text}</Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  barLayer: { position: 'absolute', left: 8, right: 8, zIndex: layers.toast },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderRadius: 3,
    backgroundColor: 'rgba(0,0,0,0.9)',
  },
  icon: { width: 23, height: 23 },
  barText: { flex: 1 },
  boxLayer: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: '30%',
    zIndex: layers.toast,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  box: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.small,
    backgroundColor: 'rgba(36, 36, 36, 0.9)',
  },
  boxText: { fontWeight: '400', lineHeight: 20, color: colors.white, textAlign: 'center' },
});
