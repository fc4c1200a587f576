/*
 * Draws a button with an optional animated picture over a caption, and moves the picture whenever
 * `inCloset` changes. The component keeps no closet status itself: a press only calls
 * `onChangeClosetStatus`, and the picture moves once the new status comes back down as a prop. One
 * animated value, `progress`, is made at mount and handed to the animation, so playing it needs no
 * redraw.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import type { AnimationDocument } from '@/platform/views/VectorAnimation.types';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Text } from '../../ui/text/Text';
import { glide } from './glide';

export interface DetailLook {
  /** Empty at its start and at rest from 0.8 on, like `closetHeart`. */
  animationSource?: AnimationDocument;
  animationStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
}

interface Props extends DetailLook {
  inCloset: boolean;
  buttonTitle?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
  onChangeClosetStatus(): void;
}

/** The closet button of a product page's bottom bar. */
export function AnimatedClosetButton({ inCloset, hitSlop, animationSource, ...props }: Props) {
  // A product already in the closet starts at 0.8, where the drawing is at rest, so the burst
  // doesn't play at mount.
  const [progress] = useState(() => new Animated.Value(inCloset ? 0.8 : 0));
  const shown = useRef(inCloset);

  useEffect(() => {
    // The effect also runs after mounting; this keeps it from starting a glide until the status
    // differs from the one last shown.
    if (shown.current === inCloset) return;
    shown.current = inCloset;
    const change = inCloset ? glide(progress, 0.9, 1500) : glide(progress, 0, 1);
    change.start();
    // On a quick second press this stops the running glide before the next one takes over
    // `progress`.
    return () => change.stop();
  }, [inCloset, progress]);

  return (
    <Touchable
      activeOpacity={1}
      {...(hitSlop ? touchSlop(hitSlop) : undefined)}
      style={[styles.button, props.buttonStyle]}
      onPress={props.onChangeClosetStatus}
    >
      {animationSource && (
        <VectorAnimation
          source={animationSource}
          progress={progress}
          style={[styles.animation, props.animationStyle]}
        />
      )}
      <Text style={[styles.title, props.buttonTextStyle]}>{props.buttonTitle}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  // The heart takes the middle of its drawing; the rest is room for the burst.
  animation: { width: 44, height: 44, marginVertical: -9 },
  title: { fontSize: 10, color: colors.textSoft },
});
