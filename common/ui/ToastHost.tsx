import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { layers } from '../theme';
import { AppImage } from './AppImage';
import { Text } from './Text';
import { TOAST_MS, type ToastMessage, ToastStyles } from './ToastStyles';

interface Props {
  message: ToastMessage | null;
  /** Runs when no toast is left to show. */
  cleanToast: () => void;
}

/** Shows the latest message until its time is up or it is tapped. */
export function ToastHost({ message, cleanToast }: Props) {
  const onTimeUp = useEffectEvent(cleanToast);
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => onTimeUp(), message.duration ?? TOAST_MS);
    return () => clearTimeout(timer);
  }, [message]);

  if (typeof message?.text !== 'string') return null;
  const look = { ...ToastStyles.info, ...message };
  return (
    <Pressable role="alert" style={styles.bar} onPress={cleanToast}>
      <AppImage source={look.icon.image} style={styles.icon} />
      <Text style={look.styles}>{message.text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 20,
    left: 8,
    right: 8,
    zIndex: layers.toast,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderRadius: 3,
    backgroundColor: 'rgba(0,0,0,0.9)',
  },
  icon: { width: 23, height: 23 },
});
