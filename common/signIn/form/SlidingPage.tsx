/*
 * Renders a full-screen layer that slides in and out as `visible` changes. A hook turns that flag
 * into an animated progress from 0 to 1, a count of openings and a moving flag. The page stays
 * mounted until the closing slide has ended, and the count serves as its key, which is what renews
 * the children.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { backKey } from '@/platform/device/backKey';
import { statusBar } from '@/platform/device/statusBar';
import { clip } from '@/platform/views/clip';
import { colors, layers } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { useInsets } from '../../ui/edges/useInsets';
import { ModalView } from '../../ui/layers/ModalView';
import { useNativeDriver } from '../../ui/motion/fadeTo';
import { Icon } from '../../ui/pictures/Icon';

const SLIDE = { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver };

interface Props {
  visible: boolean;
  /** What a screen reader calls the page. */
  label: string;
  /** For the close button and the back key. */
  onClose(): void;
}

/** A white page that slides up over its parent. Each opening starts its children afresh. */
export function SlidingPage({ visible, label, onClose, children }: PropsWithChildren<Props>) {
  const { height } = useWindowDimensions();
  const insets = useInsets();
  const { progress, opening, isMoving } = useSlide(visible);

  // Reads the latest onClose, so the effect below need not listen anew whenever the parent passes
  // another function.
  const onBackKey = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => {
    if (!visible) return;
    // Both calls return a function that undoes them. These run as soon as `visible` turns false,
    // so the back key and status bar are released before the page has slid away.
    const ends = [backKey.listen(() => onBackKey()), statusBar.show('dark')];
    return () => {
      for (const end of ends) end();
    };
  }, [visible]);

  if (!visible && !isMoving) return null;
  // Progress 0 puts the page a full window height down, 1 at its place: at a height of 800, 0.25
  // gives 600.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <ModalView
      level={layers.signIn}
      isModal={visible}
      role="dialog"
      aria-label={label}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <Animated.View key={opening} style={[styles.page, { transform: [{ translateY }] }]}>
        <Touchable
          aria-label={`关闭${label}`}
          style={[styles.close, { marginTop: Math.max(insets.top, 12) }]}
          onPress={onClose}
        >
          <Icon name="close" size={30} color="#333" />
        </Touchable>
        {children}
      </Animated.View>
      {/* The second half of a double tap would hit whatever is passing under her finger. */}
      {isMoving && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </ModalView>
  );
}

function useSlide(visible: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [slide, setSlide] = useState({ visible, opening: 0, isMoving: visible });
  // Adjusted during render, so that no frame is committed with the old slide. From hidden, opening
  // gives count 1, closing keeps 1, and the next opening gives 2. A page that is visible from its
  // first render also slides in, as isMoving starts out true.
  if (slide.visible !== visible) {
    setSlide({ visible, opening: slide.opening + (visible ? 1 : 0), isMoving: true });
  }

  useEffect(() => {
    if (!slide.isMoving) return;
    const motion = Animated.timing(progress, { ...SLIDE, toValue: slide.visible ? 1 : 0 });
    // A slide cut short reports finished as false and must not end the moving state. The identity
    // check likewise keeps a late callback from overwriting a newer slide.
    motion.start(({ finished }) => {
      if (finished) setSlide((now) => (now === slide ? { ...slide, isMoving: false } : now));
    });
    // Runs when the direction changes midway or the page unmounts. The next slide goes on from
    // where progress stopped, as the animated value is kept.
    return () => motion.stop();
  }, [progress, slide]);

  return { progress, ...slide };
}

const styles = StyleSheet.create({
  layer: { zIndex: layers.signIn, ...clip },
  page: { flex: 1, backgroundColor: colors.white },
  close: { width: 44, height: 44, marginLeft: 14, alignItems: 'center', justifyContent: 'center' },
});
