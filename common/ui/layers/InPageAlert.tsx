/*
 * Shows one text in a card over the whole page until it is closed. The button and the back key
 * both end in `alertQueue.closeFirst`, so the alert doesn't hide itself: it goes when its parent
 * stops drawing it.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { alertQueue } from '@/platform/device/alertQueue';
import { backKey } from '@/platform/device/backKey';
import { colors, fontSize, layers, radius, space } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/Text';

/** What stands in for the system's alert in a browser. */
export function InPageAlert({ text }: { text: string }) {
  const button = useRef<View>(null);

  useEffect(() => {
    // Otherwise typing would go on in the form underneath.
    button.current?.focus();
    // What `listen` returns becomes the effect's cleanup, so the back key is let go when the alert
    // is unmounted.
    return backKey.listen(() => {
      alertQueue.closeFirst();
      // Reports the key as handled, as React Native's own back handlers do.
      return true;
    });
  }, []);

  return (
    <View style={styles.backdrop}>
      <View role="alertdialog" aria-modal aria-label={text} style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <Touchable
          ref={button}
          activeOpacity={0.5}
          style={styles.button}
          onPress={alertQueue.closeFirst}
        >
          <Text style={styles.buttonText}>关闭</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The card ends at 70% of the height, beyond which the text scrolls above the button. The
 * outline's width of 0 leaves no ring on the button, which has the focus from the start.
 */
const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    zIndex: layers.alert,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: {
    width: 270,
    maxHeight: '70%',
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  content: { paddingVertical: 28, paddingHorizontal: space.large },
  text: { fontSize: fontSize.large, lineHeight: 24, textAlign: 'center', color: colors.text },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  buttonText: { fontSize: fontSize.large, fontWeight: '500', color: colors.accent },
});
