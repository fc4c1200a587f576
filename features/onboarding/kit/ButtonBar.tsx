/*
 * Lays its children out in a row of fixed height, each wrapped in a box that takes an equal part
 * of the width.
 */
import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

/** The foot of a profile page. Its buttons share the width. */
export function ButtonBar({ children }: PropsWithChildren) {
  // `Children.map` also visits null and false, so a button left out by a condition still takes up
  // a place.
  return (
    <View style={styles.bar}>
      {Children.map(children, (button) => (
        <View style={styles.place}>{button}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: scaleSize(15),
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  place: { flex: 1 },
});
