/*
 * Gives result cards one shared size and white ground, and clips what they hold to the round
 * corners. A caller's style comes last in the array, so it wins over the card's own.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { CARD_WIDTH } from './resultLayout';

export function ResultCardFrame({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <View testID="result-card" style={[styles.card, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: scaleSize(561),
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
