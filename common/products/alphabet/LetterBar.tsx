/*
 * Turns a touch or drag along a column of letters into an index and hands it to onSelect. The
 * start of a touch stores the top from which each move is measured, and the end clears the touched
 * index. That index also decides whether the large letter is drawn and keeps a hidden bar in sight
 * until the finger lifts.
 */
import clamp from 'lodash/clamp';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useDragSurface } from '@/platform/gestures/useDragSurface';
import { colors, radius } from '../../theme';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';

/**
 * Both the height of a drawn letter and the divisor in follow, so letters must stand without gaps
 * between them.
 */
const LETTER_HEIGHT = scaleSize(20);

interface Props {
  /**
   * Each letter is also its own key, so none may occur twice.
   */
  letters: string[];
  /** It stays for as long as a finger is on it. */
  isHidden: boolean;
  onSelect(index: number): void;
}

/** Lies over a list: the letters at its right edge, and the touched one large in its middle. */
export function LetterBar({ letters, isHidden, onSelect }: Props) {
  const [touched, setTouched] = useState<number>();
  // A ref, because a new top must be there for the follow call right after it, without waiting for
  // a render.
  const top = useRef(0);
  const { ref, pointerEvents } = useDragSurface(() => {});

  function follow({ nativeEvent }: GestureResponderEvent) {
    // With letters 20 high and a top of 200, a touch at 265 gives floor(65 / 20) = 3, the fourth
    // letter.
    const place = Math.floor((nativeEvent.pageY - top.current) / LETTER_HEIGHT);
    // A finger dragged past either end stays on the first or last letter.
    const index = clamp(place, 0, letters.length - 1);
    // Moves within one letter end here, so the list isn't sent to the same place over and over.
    if (index === touched) return;
    setTouched(index);
    onSelect(index);
  }

  function begin(event: GestureResponderEvent) {
    top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
    follow(event);
    // Keeps Android's native pager from taking the touch.
    return true;
  }

  // Compared with undefined, since index 0 is a touched letter as well.
  const isTouched = touched !== undefined;
  return (
    <View
      collapsable={false}
      style={[StyleSheet.absoluteFill, styles.layer, isHidden && !isTouched && styles.hidden]}
    >
      <View
        ref={ref}
        testID="letter-bar"
        style={[styles.bar, { pointerEvents }]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={begin}
        onResponderMove={follow}
        onResponderRelease={() => setTouched(undefined)}
        onResponderTerminate={() => setTouched(undefined)}
      >
        {letters.map((letter) => (
          <Text key={letter} style={styles.letter}>
            {letter}
          </Text>
        ))}
      </View>
      {isTouched && (
        <View testID="touched-letter" style={styles.overlay}>
          <Text style={styles.largeLetter}>{letters[touched]}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The layer covers the whole list, and box-none lets touches beside its children through to it.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  hidden: { display: 'none' },
  bar: { alignSelf: 'flex-end', paddingHorizontal: 10 },
  letter: {
    height: LETTER_HEIGHT,
    lineHeight: LETTER_HEIGHT,
    fontSize: 12,
    color: colors.textSoft,
    textAlign: 'center',
  },
  overlay: {
    position: 'absolute',
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.textFaint,
  },
  largeLetter: { fontSize: 28, fontWeight: '600', color: colors.white },
});
