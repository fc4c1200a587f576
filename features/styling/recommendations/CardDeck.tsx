import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';

export interface CardDeckHandle {
  /** Throws this card off to the right (1) or left, unless it has left or is leaving. */
  swipe(index: number, side: 1 | -1): void;
}

interface Props<Card> {
  ref: Ref<CardDeckHandle>;
  cards: readonly Card[];
  /** Of the card on top. */
  index: number;
  renderCard(card: Card, isOnTop: boolean): ReactNode;
  /** The next card has come on top. The last card has none. */
  onFocus(index: number): void;
}

const SWIPE = { duration: 400, easing: Easing.inOut(Easing.quad), useNativeDriver };
const THROW = 1.4 * scaleSize(DESIGN_WIDTH);
const DRAWN_CARDS = 3;

/** Cards on top of each other, which no finger moves. */
export function CardDeck<Card>({ ref, cards, index, renderCard, onFocus }: Props<Card>) {
  /** How many cards have left, with a fraction for the one that is leaving. */
  const [gone] = useState(() => new Animated.Value(0));
  const [side, setSide] = useState(1);
  const nextToLeave = useRef(0);

  useImperativeHandle(ref, () => ({
    swipe(place, towards) {
      if (place !== nextToLeave.current) return;
      nextToLeave.current += 1;
      setSide(towards);
      Animated.timing(gone, { ...SWIPE, toValue: place + 1 }).start(() => {
        if (place + 1 < cards.length) onFocus(place + 1);
      });
    },
  }));

  function getMotion(place: number) {
    // Two places back, one place back, on top, thrown off.
    const inputRange = [place - 2, place - 1, place, place + 1];
    const over = (outputRange: number[] | string[]) =>
      gone.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return {
      opacity: over([0, 1, 1, 1]),
      transform: [
        { translateX: over([0, 0, 0, side * THROW]) },
        { translateY: over([44, 24, 0, 0]) },
        { scale: over([0.88, 0.94, 1, 1]) },
        { rotate: over(['0deg', '0deg', '0deg', `${side * 14}deg`]) },
      ],
    };
  }

  return (
    <View style={styles.deck}>
      {cards
        .slice(index, index + DRAWN_CARDS)
        .map((card, depth) => (
          <Animated.View
            key={index + depth}
            aria-hidden={depth > 0}
            style={[StyleSheet.absoluteFill, styles.place, getMotion(index + depth)]}
          >
            {renderCard(card, depth === 0)}
          </Animated.View>
        ))
        .reverse()}
    </View>
  );
}

const styles = StyleSheet.create({
  deck: { flex: 1, marginTop: space.medium },
  place: { alignItems: 'center', justifyContent: 'center' },
});
