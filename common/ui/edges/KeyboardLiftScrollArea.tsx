import { type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { AboveKeyboard } from './AboveKeyboard';
import { FormScrollView } from './FormScrollView';

interface Props extends Omit<ScrollViewProps, 'onScroll'> {
  /** The bar of buttons under the area. It rises too. */
  footer?: ReactNode;
  /** How much of what follows the focused field stays in view with it, in points. */
  roomBelowField?: number;
}

/**
 * Fills the rest of a screen. It lifts the focused text box above the keyboard, and goes back to
 * where she was reading once the keyboard hides.
 */
export function KeyboardLiftScrollArea({ footer, ...props }: Props) {
  const area = useRef<ScrollView>(null);
  const reading = useRef({ offset: 0, isLifted: false }).current;

  useEffect(() => {
    const removers = [
      keyboard.listen('WillShow', () => {
        reading.isLifted = true;
      }),
      keyboard.listen('WillHide', () => {
        if (reading.isLifted) area.current?.scrollTo({ y: Math.max(0, reading.offset) });
        reading.isLifted = false;
      }),
    ];
    return () => {
      for (const remove of removers) remove();
    };
  }, [reading]);

  return (
    <AboveKeyboard style={styles.rest}>
      <FormScrollView
        showsVerticalScrollIndicator={false}
        {...props}
        ref={area}
        onScroll={({ nativeEvent }) => {
          if (!reading.isLifted) reading.offset = nativeEvent.contentOffset.y;
        }}
      />
      {footer}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
});
