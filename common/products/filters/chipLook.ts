import { StyleSheet } from 'react-native';
import { colors } from '../../theme';

/** How a chosen term looks, wherever it shows. */
export const chosenLook = StyleSheet.create({
  pill: { borderColor: '#f6b5a6', backgroundColor: '#fff5f2' },
  text: { color: colors.accent },
});

/** Tells screen readers whether a button is chosen: a browser knows the first, phones the second. */
export const chosenState = (isChosen: boolean) => ({
  'aria-pressed': isChosen,
  accessibilityState: { selected: isChosen },
});
