/*
 * Shows the dislike and like buttons and decides when one of them celebrates a run of equal
 * answers. useStreak keeps the run and the button now playing; its owner calls count for an
 * accepted answer and passes celebrated back into RecommendLikeButtons. A timer ends each
 * celebration, and that frees the place for the next.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { pale } from '@/common/ui/buttons/pale';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { extendStreak, isCelebrated, type LikeAnswer, type Streak } from './recommendationRules';
import { CONTINUOUS_DISLIKE, CONTINUOUS_LIKE, STREAK_ANIMATION_MS } from './streakAnimations';

/** Counts her answers. `celebrated` names the button whose animation plays, one at a time. */
export function useStreak() {
  // A ref, since the length of the run is not drawn and needs no render of its own.
  const streak = useRef<Streak>(null);
  const [celebrated, setCelebrated] = useState<LikeAnswer>();

  useEffect(() => {
    if (!celebrated) return;
    // The timer matches the length of the animation. The cleanup also stops it when the component
    // goes away.
    const timer = setTimeout(() => setCelebrated(undefined), STREAK_ANIMATION_MS);
    return () => clearTimeout(timer);
  }, [celebrated]);

  function count(answer: LikeAnswer) {
    streak.current = extendStreak(streak.current, answer);
    // The run goes on past three, so a fourth like would celebrate again. If it comes within the
    // 733 ms, the playing value is kept and the timer isn't restarted.
    if (isCelebrated(streak.current)) setCelebrated((playing) => playing ?? answer);
  }
  return { celebrated, count };
}

/**
 * The answer serves three ends: it is passed to onAnswer, compared with celebrated, and names the
 * target for the guide.
 */
const BUTTONS = [
  {
    answer: 'disliked',
    label: '不喜欢',
    picture: require('@/assets/images/styling/dislike_button.svg'),
    animation: CONTINUOUS_DISLIKE,
  },
  {
    answer: 'liked',
    label: '喜欢',
    picture: require('@/assets/images/styling/like_button.svg'),
    animation: CONTINUOUS_LIKE,
  },
] as const;

interface Props {
  disabled: boolean;
  celebrated?: LikeAnswer;
  onAnswer(answer: LikeAnswer): void;
}

export function RecommendLikeButtons({ disabled, celebrated, onAnswer }: Props) {
  return (
    <View style={styles.row}>
      {BUTTONS.map(({ answer, label, picture, animation }) => (
        <Touchable
          {...guideTarget(answer)}
          key={answer}
          aria-label={label}
          disabled={disabled}
          style={disabled && pale}
          onPress={() => onAnswer(answer)}
        >
          <AppImage source={picture} style={styles.picture} />
          {celebrated === answer && <VectorAnimation source={animation} style={styles.animation} />}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The animation is centred over the picture: (108 - 180) / 2 = -36 from the top and (122 - 180) /
 * 2 = -29 from the left. As it reaches beyond its button, it must let touches through to what lies
 * beneath.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  picture: { width: 122, height: 108 },
  animation: {
    position: 'absolute',
    top: -36,
    left: -29,
    width: 180,
    height: 180,
    pointerEvents: 'none',
  },
});
