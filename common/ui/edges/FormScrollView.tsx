import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { type RequiredFields, RequiredFieldsContext } from './RequiredField';

export interface Form {
  scrollTo(place: { y: number }): void;
  /** For a form that is refused: brings its first empty `RequiredField` before her. */
  showEmptyField(): void;
}

interface Props extends ScrollViewProps {
  ref?: Ref<Form>;
  /** How much of what follows the focused field stays in view with it, in points. */
  roomBelowField?: number;
}

/** The types leave out its content. */
type ScrollViewWithContent = ScrollView & { getInnerViewRef(): HostInstance | null };

/**
 * A form's fields, inside `AboveKeyboard`. When the keyboard shrinks it, it scrolls the focused
 * field back into view; its buttons work at the first tap.
 */
export function FormScrollView({ ref, roomBelowField = 20, onLayout, onScroll, ...props }: Props) {
  const scrollView = useRef<ScrollViewWithContent>(null);
  const [requiredFields] = useState<RequiredFields>(() => new Map());
  const place = useRef({ offset: 0, height: 0 }).current;

  /** `then` gets its place in the content, unless it belongs to another form. */
  function measure(
    field: HostInstance | null | undefined,
    then: (top: number, height: number) => void,
  ) {
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    field?.measureLayout(
      content,
      (_left, top, _width, height) => then(top, height),
      () => {},
    );
  }

  const revealFocused = () =>
    measure(keyboard.getFocusedField(), (top, height) => {
      const y = Math.min(top, top + height + roomBelowField - place.height);
      if (y > place.offset) scrollView.current?.scrollTo({ y });
    });

  const showEmptyField = () => {
    const [field] = [...requiredFields].find(([, isEmpty]) => isEmpty) ?? [];
    measure(field?.current, (top) => {
      const depth = top - place.offset;
      // In the lower half the toast with the refusal may cover it, or the form's end cut it off.
      const isSeen = depth >= 0 && depth <= place.height / 2;
      if (!isSeen) scrollView.current?.scrollTo({ y: top - place.height / 6 });
    });
  };

  useImperativeHandle(ref, () => ({
    scrollTo: (to) => scrollView.current?.scrollTo(to),
    showEmptyField,
  }));

  return (
    <RequiredFieldsContext value={requiredFields}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        ref={scrollView}
        onLayout={(event) => {
          place.height = event.nativeEvent.layout.height;
          revealFocused();
          onLayout?.(event);
        }}
        onScroll={(event) => {
          place.offset = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
      />
    </RequiredFieldsContext>
  );
}
