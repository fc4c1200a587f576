/*
 * A timer counts turns, and the remainder by the number of rows picks the one to show. All rows
 * stay mounted, so a turn only fades one out and the next in.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { fadeTo } from '@/common/ui/motion/fadeTo';

/**
 * The fade takes the first half of each turn.
 */
const TURN_MS = 4000;
const FADE_MS = 2000;

/** Rows of one size that lie on top of each other, and show in turn. */
export function NewArrivalRotator({ rows }: { rows: ReactNode[] }) {
  const [turns, setTurns] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setTurns((count) => count + 1), TURN_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View>
      {rows.map((row, place) => (
        <Layer key={place} isFirst={place === 0} isShown={place === turns % rows.length}>
          {row}
        </Layer>
      ))}
    </View>
  );
}

/**
 * The first layer stays in the layout and gives the stack its height. The others are laid over it.
 */
function Layer(props: { isFirst: boolean; isShown: boolean; children: ReactNode }) {
  const { isFirst, isShown, children } = props;
  // Starts at the target opacity, so the first row is there without fading in.
  const [opacity] = useState(() => new Animated.Value(Number(isShown)));
  useEffect(() => fadeTo(opacity, Number(isShown), FADE_MS), [opacity, isShown]);

  return (
    <Animated.View style={[!isFirst && StyleSheet.absoluteFill, { opacity }]}>
      {children}
    </Animated.View>
  );
}
