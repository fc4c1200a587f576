/*
 * Imitates a phone's bounce at the top of a list: a pull shifts the content down, and `scrollY`
 * gets the negative offset that a phone would report. The pull and the way back share one animated
 * value, whose listener writes to the page without a redraw by React.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { OverscrollProps } from './Overscroll.types';
import { watchPull } from './watchPull';

/** The content follows less and less, and never further than this. */
const REACH = 160;
const RETURN_MS = 250;

export function Overscroll({ scrollY, children }: OverscrollProps) {
  const wrapper = useRef<View>(null);

  useEffect(() => {
    const element = wrapper.current as unknown as HTMLElement;
    // The list has to be the wrapper's first child, and its content the list's first child.
    const list = element.firstElementChild as HTMLElement;
    const content = list.firstElementChild as HTMLElement;
    const pull = new Animated.Value(0);
    pull.addListener(({ value }) => {
      content.style.transform = value ? `translateY(${value}px)` : '';
      scrollY.setValue(list.scrollTop - value);
    });

    const stopWatching = watchPull(element, {
      canStart: () => list.scrollTop <= 0,
      // A pull of 320 pixels moves the content by 160 * 320 / 640 = 80.
      onMove: (distance) => pull.setValue((REACH * distance) / (distance + 2 * REACH)),
      onEnd: () =>
        Animated.timing(pull, { toValue: 0, duration: RETURN_MS, useNativeDriver: false }).start(),
    });
    return () => {
      stopWatching();
      pull.removeAllListeners();
    };
  }, [scrollY]);

  return (
    <View ref={wrapper} style={styles.wrapper}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1 },
});
