/*
 * Shows sizes in a grid of absolutely placed squares and, once one is chosen and another question
 * follows, folds them into a chip beside the title. The motion derives from fold, which runs from
 * 0 (open) to 1 (folded): the squares move, shrink and fade, while the chip takes the same path as
 * the chosen square. useFolding keeps the open state, and its give and reopen start the change.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { SizeText } from '@/common/ui/text/SizeText';
import { toEntry } from '../../personaRecord';
import { PersonaChoice } from '../PersonaChoice';
import { PAGE_MARGIN, PersonaHeading } from '../PersonaFrame';
import { FOLDING_MS, type SizeQuestionProps, useFolding } from './useFolding';

const SQUARE = 64;
const COLUMNS = 4;
const TITLE_HEIGHT = 20;
const ROW_PITCH = SQUARE + 20;
/**
 * Spreads the columns so that the fourth square ends at the right margin: three pitches and one
 * square fill the width between the margins.
 */
const COLUMN_PITCH = (scaleSize(DESIGN_WIDTH) - 2 * PAGE_MARGIN - SQUARE) / (COLUMNS - 1);
/** Where the chosen size comes to rest, beside the title. */
const CHIP = { left: 45, top: -4, width: 49, height: 28 };

/**
 * Place 5 is column 1 in row 1: left is one COLUMN_PITCH, top is 20 + 20 + 84 = 124.
 */
const cornerOf = (place: number) => ({
  left: (place % COLUMNS) * COLUMN_PITCH,
  top: TITLE_HEIGHT + 20 + Math.floor(place / COLUMNS) * ROW_PITCH,
});

/** A grid of sizes that flies into the title line once she has chosen. */
export function PersonaSizeQuestion(props: SizeQuestionProps) {
  const { question, answer, mayFold } = props;
  const { give, reopen, ...folding } = useFolding(props);
  // useFolding doesn't look at mayFold, so it is applied here: the last question keeps its grid
  // open even when answered.
  const isFolded = folding.isFolded && mayFold;
  const options = question.portrait_options ?? [];
  const chosenPlace = options.findIndex(({ id }) => id === answer?.portrait_option_id);

  const [fold] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = Number(isFolded);
    Animated.timing(fold, {
      toValue,
      duration: FOLDING_MS,
      easing: Easing.linear,
      useNativeDriver,
    }).start();
  }, [fold, isFolded]);

  const towards = (open: number, folded: number) =>
    fold.interpolate({ inputRange: [0, 1], outputRange: [open, folded] });
  // Brings each square's corner onto the chip's; place 5 moves by -4 - 124 = -128 vertically.
  // These have to stand before the scaling in the transform, or the distance would shrink with the
  // square. The origin at the left top keeps that corner still while it scales.
  const flight = (place: number) => [
    { translateX: towards(0, CHIP.left - cornerOf(place).left) },
    { translateY: towards(0, CHIP.top - cornerOf(place).top) },
  ];
  // For the squares only. The chip has its own height and padding, so its text isn't squashed.
  const shrinking = [
    { scaleX: towards(1, CHIP.width / SQUARE) },
    { scaleY: towards(1, CHIP.height / SQUARE) },
  ];
  // Absolute squares give the view no height, so it is worked out: 8 sizes make 2 rows, 20 + 2 *
  // 84 = 188, just where the last square ends. Folded, the title's 20 remain.
  const height = TITLE_HEIGHT + (isFolded ? 0 : Math.ceil(options.length / COLUMNS) * ROW_PITCH);

  return (
    <View role="group" aria-label={question.content ?? undefined} style={{ height }}>
      <Touchable disabled={!isFolded} hitSlop={12} onPress={reopen}>
        <PersonaHeading>{question.content}</PersonaHeading>
      </Touchable>
      {options.map((option, place) => (
        <Animated.View
          key={option.id}
          aria-hidden={isFolded}
          style={[
            styles.placed,
            cornerOf(place),
            isFolded && styles.untouchable,
            { opacity: towards(1, 0), transform: [...flight(place), ...shrinking] },
          ]}
        >
          <PersonaChoice
            label={option.content}
            isChosen={place === chosenPlace}
            style={styles.square}
            onPress={() => give(toEntry(question, option))}
          >
            <SizeText withLineBreak style={[styles.size, place === chosenPlace && styles.accent]}>
              {option.content}
            </SizeText>
          </PersonaChoice>
        </Animated.View>
      ))}
      {isFolded && (
        <Animated.View
          style={[
            styles.placed,
            styles.chip,
            styles.untouchable,
            cornerOf(chosenPlace),
            { transform: flight(chosenPlace) },
          ]}
        >
          <SizeText style={styles.size}>{answer?.content}</SizeText>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  placed: { position: 'absolute', transformOrigin: 'left top' },
  untouchable: { pointerEvents: 'none' },
  square: { width: SQUARE, height: SQUARE },
  size: { fontSize: fontSize.body, color: colors.text, textAlign: 'center' },
  accent: { color: colors.accent },
  chip: {
    height: CHIP.height,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
});
