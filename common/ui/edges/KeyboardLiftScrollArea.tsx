import { type ComponentProps, type ReactNode, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { AboveKeyboard } from './AboveKeyboard';
import { type Form, FormScrollView } from './FormScrollView';

interface Props
  extends Omit<ComponentProps<typeof FormScrollView>, 'onScroll' | 'onScrollBeginDrag'> {
  /** The bar of buttons under the area. It rises too. */
  footer?: ReactNode;
}

/**
 * Fills the rest of a screen. It lifts the focused text box above the keyboard, and goes back to
 * where she was reading once the keyboard hides, unless her own swipe has closed it.
 */
export function KeyboardLiftScrollArea({ ref, footer, ...props }: Props) {
  const area = useRef<Form>(null);
  const reading = useRef({ offset: 0, isLifted: false }).current;
  useImperativeHandle(ref, () => ({
    scrollTo: (place) => area.current?.scrollTo(place),
    showEmptyField() {
      // She goes on reading there.
      reading.isLifted = false;
      area.current?.showEmptyField();
    },
  }));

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
        onScrollBeginDrag={() => {
          if (props.keyboardDismissMode === 'on-drag') reading.isLifted = false;
        }}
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
