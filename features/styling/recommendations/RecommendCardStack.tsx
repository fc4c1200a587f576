/*
 * Runs the round in which she likes or dislikes the unanswered garments one by one. A press goes
 * through onAnswer to sendAnswer, which records the accepted answer in the store; the changed
 * items return as a prop, and the effect on status then swipes the card away. CardDeck reports the
 * card in front through onFocus, and that index chooses the next current card. A press on a button
 * therefore never moves a card by itself.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useGuide } from '@/common/guides/useGuide';
import { useSender } from '@/common/requests/useSender';
import { colors } from '@/common/theme';
import { springTo } from '@/common/ui/motion/fadeTo';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { clip } from '@/platform/views/clip';
import { rootStores } from '@/stores';
import type { PersonalRecommendItem } from '@/stores/catalogue/RecommendStore';
import { CardDeck, type CardDeckHandle } from './CardDeck';
import { RecommendCard } from './RecommendCard';
import { RecommendLikeButtons, useStreak } from './RecommendLikeButtons';
import type { LikeAnswer } from './recommendationRules';
import { sendAnswer } from './sendAnswer';

const WINDOW_WIDTH = scaleSize(DESIGN_WIDTH);

interface Props {
  items: readonly PersonalRecommendItem[];
  /** The service may have another set by now. */
  onOutdated(): void;
}

export function RecommendCardStack({ items, onOutdated }: Props) {
  const { guideStore } = rootStores;
  // Taken once: her answers change the store's items, and must not rebuild the stack.
  const [unanswered] = useState(() => items.filter(({ like_status }) => !like_status));
  const [currentIndex, setCurrentIndex] = useState(0);
  const deck = useRef<CardDeckHandle>(null);
  const streak = useStreak();
  const sender = useSender();
  // Undefined past the end of the deck or with an empty one; the buttons are disabled then, and
  // onAnswer returns at once.
  const current = unanswered[currentIndex];
  // The record says so, also where the service's answer was lost or she has answered on her other phone.
  const status = items.find(({ id }) => id === current?.id)?.like_status;
  // Depends on the index as well, so a card that the record already shows as answered leaves when
  // it comes to the front. With 11 and 12 both answered elsewhere, the swipe of index 0 is
  // followed by one of index 1.
  useEffect(() => {
    if (status) deck.current?.swipe(currentIndex, status === 'liked' ? 1 : -1);
  }, [status, currentIndex]);
  const [isPictured, setPictured] = useState(false);
  // The outer arrow is the state's initializer and the inner one the stored callback, so the cards
  // get the same function on each render.
  const [notePicture] = useState(() => () => setPictured(true));
  useGuide(
    'Recommend',
    () =>
      !guideStore.personalRecommendGuide && {
        column: 'personalRecommend',
        onFinishedGuide() {
          guideStore.personalRecommendGuide = true;
        },
      },
    isPictured,
  );

  function onAnswer(answer: LikeAnswer) {
    // One that is leaving keeps its answer.
    if (!current || status) return;
    // The index counts places in unanswered, not in items. The streak grows in onTaken, so an
    // answer that failed doesn't add to it.
    const card = { answer, id: current.id, index: currentIndex };
    sendAnswer(sender, card, { onTaken: () => streak.count(answer), onOutdated });
  }

  return (
    <View style={[styles.stack, clip]}>
      <RecommendProgressBar
        maxValue={items.length}
        currentValue={items.filter(({ like_status }) => like_status).length}
      />
      <CardDeck
        ref={deck}
        cards={unanswered}
        index={currentIndex}
        renderCard={(item, isOnTop) => (
          <RecommendCard item={item} isOnTop={isOnTop} onPicture={notePicture} />
        )}
        onFocus={setCurrentIndex}
      />
      <RecommendLikeButtons
        disabled={!current}
        celebrated={streak.celebrated}
        onAnswer={onAnswer}
      />
    </View>
  );
}

function RecommendProgressBar({
  maxValue,
  currentValue,
}: {
  maxValue: number;
  currentValue: number;
}) {
  // The full-width bar is pushed left by the share that is still open: 3 of 12 gives 3 / 12 - 1 =
  // -0.75 of the width, so a quarter shows. With none answered it is out of sight, with all
  // answered the shift is 0. maxValue must be above 0, since 0 / 0 is NaN.
  const shift = WINDOW_WIDTH * (currentValue / maxValue - 1);
  // Starts at the present shift, so a half-answered set opens with its bar in place and later
  // changes are what move it.
  const [translateX] = useState(() => new Animated.Value(shift));
  useEffect(() => springTo(translateX, shift), [translateX, shift]);
  return (
    <View aria-label={`已看${currentValue}件，共${maxValue}件`} style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  track: { backgroundColor: colors.wash },
  bar: { height: 4, backgroundColor: colors.accent },
});
