/*
 * Wraps a list in the browser so that pulling it down from its top refreshes it. `watchPull`
 * reports the finger's distance, which moves a disc into view; on release `onEnd` puts it back and
 * calls `onRefresh` if the pull was long enough. While `refreshing` is true the disc stays out and
 * spins, whatever the pull.
 */
import { cloneElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { watchPull } from '@/platform/gestures/watchPull';
import { colors } from '../theme';
import type { PullToRefreshProps } from './PullToRefresh.types';

/** A pull of this length refreshes. */
const FULL_PULL = 80;
const DISC_SIZE = 36;
/** How far the disc comes down from above the edge for a full pull. */
const DISC_TRAVEL = DISC_SIZE + 16;

/** The styles that place a list among its neighbours. */
const PLACING =
  /^(margin.*|flex(Grow|Shrink|Basis)?|alignSelf|(min|max)?(width|height)|position|inset|top|right|bottom|left|zIndex|transform|display)$/i;

// The list hands the same style to this wrapper and to itself, which would double its margins.
function splitStyle(style: PullToRefreshProps['style']): { outer: ViewStyle; inner: ViewStyle } {
  // For example, `{ marginTop: 8, padding: 4 }` gives the wrapper the margin and the list the
  // padding. A name that `PLACING` doesn't match in full, such as `borderWidth`, stays with the
  // list.
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outer: Object.fromEntries(entries.filter(([name]) => PLACING.test(name))),
    inner: Object.fromEntries(entries.filter(([name]) => !PLACING.test(name))),
  };
}

export function PullToRefresh(props: PullToRefreshProps) {
  const { refreshing, onRefresh, progressViewOffset = 0, style, children } = props;
  const wrapper = useRef<View>(null);
  const [pull, setPull] = useState(0);

  // The touch listeners are attached once, on mount. As effect events, this and `onEnd` still see
  // the props of the latest render.
  const isIdle = useEffectEvent(() => !refreshing);
  const onEnd = useEffectEvent((distance: number) => {
    setPull(0);
    if (distance >= FULL_PULL) onRefresh();
  });

  useEffect(() => {
    const element = wrapper.current as unknown as HTMLElement;
    // The wrapper's first child has to be the element that scrolls, so the disc is rendered after
    // the list. Without a child the position counts as 0, the top.
    const isAtTop = () => (element.firstElementChild?.scrollTop ?? 0) <= 0;
    return watchPull(element, { canStart: () => isIdle() && isAtTop(), onMove: setPull, onEnd });
  }, []);

  const { outer, inner } = splitStyle(style);
  // A pull of 40 gives 0.5: the disc's top is at -36 + 0.5 * 52 = -10 and its opacity 0.3. At 80
  // it is at 16 and opaque. The limit of 1.3 stops it at about 32, however far she pulls.
  const progress = refreshing ? 1 : Math.min(pull / FULL_PULL, 1.3);
  const discPosition = {
    top: progressViewOffset - DISC_SIZE + progress * DISC_TRAVEL,
    opacity: progress >= 1 ? 1 : progress * 0.6,
  };

  return (
    <View ref={wrapper} style={[outer, styles.wrapper]}>
      {children && cloneElement(children, { style: [inner, styles.list] })}
      {progress > 0 && (
        <View style={[styles.disc, discPosition]}>
          <ActivityIndicator
            color={colors.accent}
            animating={refreshing}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  list: { flexGrow: 1, flexShrink: 1 },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});
