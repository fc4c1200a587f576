/*
 * Shows a bar with two choices, saves the one she taps and then thanks her. A tap goes through
 * `choose` to `saveEvaluation`; only its success callback sets `isSaved`, which starts the
 * effect's two timers. The first swaps the choices for the thanks, the second calls `hide`.
 * Without a successful save no timer starts, and the bar stays as it is with her choice coloured.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Line } from '../ui/Line';
import { AppImage } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';
import { type LikeState, type RatedCollection, saveEvaluation } from './saveEvaluation';

const CHOICE_SHOWS_MS = 500;
const THANKS_SHOW_MS = 2000;

/**
 * `as const` keeps each `state` a literal; as a plain string it wouldn't fit the `LikeState` that
 * `choose` takes.
 */
const CHOICES = [
  {
    state: 'liked',
    title: '喜欢',
    grey: require('@/assets/images/evaluation/like.svg'),
    coloured: require('@/assets/images/evaluation/like_selected.svg'),
  },
  {
    state: 'disliked',
    title: '不喜欢',
    grey: require('@/assets/images/evaluation/dislike.svg'),
    coloured: require('@/assets/images/evaluation/dislike_selected.svg'),
  },
] as const;

interface Props {
  collection: RatedCollection;
  /** Removes the float, after she has been thanked. */
  hide?: () => void;
}

/** Asks once whether she likes a topic collection. */
export function CollectionEvaluationPanel({ collection, hide }: Props) {
  // Null until she chooses. Any other value disables both buttons and picks the coloured picture.
  const [like, setLike] = useState<LikeState | null>(null);
  const [isSaved, setSaved] = useState(false);
  const [complete, setComplete] = useState(false);
  // A second tap can arrive before the buttons are redrawn as disabled.
  const hasChosen = useRef(false);

  // Reads the latest `hide` without being a dependency of the effect, so a parent that passes a
  // new function on each render doesn't start the wait afresh.
  const onThanked = useEffectEvent(() => hide?.());
  // Runs once for each stage: `isSaved` starts the 500 ms in which her choice stays visible, then
  // `complete` runs it again for the 2000 ms of thanks. So `hide` is called about 2.5 seconds
  // after the save. The cleanup stops a pending timer if the view goes first.
  useEffect(() => {
    if (!isSaved) return;
    const timer = complete
      ? setTimeout(onThanked, THANKS_SHOW_MS)
      : setTimeout(() => setComplete(true), CHOICE_SHOWS_MS);
    return () => clearTimeout(timer);
  }, [isSaved, complete]);

  function choose(state: LikeState) {
    if (hasChosen.current) return;
    hasChosen.current = true;
    setLike(state);
    saveEvaluation(collection, state, () => setSaved(true));
  }

  if (complete) {
    return (
      <View style={[styles.bar, styles.thanks]}>
        <Line at="top" />
        <AppImage source={require('@/assets/images/evaluation/tick.svg')} style={styles.tick} />
        <Text style={styles.text}>感谢你的反馈</Text>
      </View>
    );
  }
  return (
    <View style={styles.bar}>
      <Line at="top" />
      {CHOICES.map(({ state, title, grey, coloured }) => (
        <Touchable
          key={state}
          aria-label={title}
          disabled={like !== null}
          style={styles.button}
          onPress={() => choose(state)}
        >
          <AppImage
            source={like === state ? coloured : grey}
            style={like === state ? styles.chosenPicture : styles.picture}
          />
          <Text style={styles.text}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The chosen picture is 34 wide without a margin, the other 24 + 5 + 5 = 34. Change one and the
 * other must follow.
 */
const styles = StyleSheet.create({
  bar: {
    height: scaleSize(68),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    paddingTop: StyleSheet.hairlineWidth,
  },
  button: {
    width: scaleSize(166),
    height: scaleSize(44),
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: scaleSize(22),
    borderWidth: 1,
    borderColor: colors.line,
  },
  // Both take the same room, so that the text stays in its place.
  picture: { width: 24, height: 24, margin: 5 },
  chosenPicture: { width: 34, height: 34 },
  thanks: { justifyContent: 'center', gap: space.small },
  tick: { width: 14, height: 14 },
  text: { fontSize: fontSize.body, color: colors.text },
});
