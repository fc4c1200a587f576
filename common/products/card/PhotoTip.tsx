/*
 * Draws a card's tip as a bold line on a coloured ground, in a second pair of colours when
 * `isNewness` is set.
 */
import { StyleSheet } from 'react-native';
import { radius } from '../../theme';
import { Text } from '../../ui/text/Text';
import { INSET } from './cardGeometry';
import type { CardTip } from './cardRules';

/**
 * Sets the tab's line height, and `ProductCard` lifts the feed labels by the same amount, so the
 * two don't overlap.
 */
export const TIP_HEIGHT = 20;

/** A tab that stands on the lower edge of a card's photo. */
export function PhotoTip({ text, isNewness }: CardTip) {
  return <Text style={[styles.tip, isNewness && styles.newness]}>{text}</Text>;
}

const styles = StyleSheet.create({
  tip: {
    position: 'absolute',
    left: INSET,
    bottom: 0,
    paddingHorizontal: 6,
    borderTopLeftRadius: radius.small,
    borderTopRightRadius: radius.small,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: TIP_HEIGHT,
    fontWeight: 'bold',
    color: '#fd6d3f',
    backgroundColor: '#fef0eb',
  },
  newness: { color: '#8d69fe', backgroundColor: '#f0eeff' },
});
