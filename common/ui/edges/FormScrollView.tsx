import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView | null>;
  /** How much of what follows the focused field stays in view with it, in points. */
  roomBelowField?: number;
}

/**
 * A form's fields, inside `AboveKeyboard`. When the keyboard shrinks it, it scrolls the focused
 * field back into view; its buttons work at the first tap.
 */
export function FormScrollView({ ref, roomBelowField = 20, onLayout, onScroll, ...props }: Props) {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const offset = useRef(0);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current);

  function revealField(visibleHeight: number) {
    if (!content.current) return;
    keyboard.getFocusedField()?.measureLayout(
      content.current,
      (_left, top, _width, height) => {
        const y = Math.min(top, top + height + roomBelowField - visibleHeight);
        if (y > offset.current) scrollView.current?.scrollTo({ y });
      },
      // The field belongs to another form.
      () => {},
    );
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...props}
      ref={scrollView}
      innerViewRef={content as RefObject<View>}
      onLayout={(event) => {
        revealField(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    />
  );
}
