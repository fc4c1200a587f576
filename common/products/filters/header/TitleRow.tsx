/*
 * Lays out a header's title line, with the caller's children on the left and the button for all
 * filters at the right end. The children are free, so a header can put the usual ListTitle or a
 * title of its own there.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../../theme';
import { Text } from '../../../ui/text/Text';
import { AllFiltersButton } from '../AllFiltersButton';

export function TitleRow({
  openFilterView,
  children,
}: PropsWithChildren<{ openFilterView?: () => void }>) {
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <AllFiltersButton openFilterView={openFilterView} />
    </View>
  );
}

export function ListTitle({ children = '热门单品' }: { children?: string }) {
  return <Text style={styles.title}>{children}</Text>;
}

/**
 * The content takes all the width that the button leaves, which gives an automatic margin inside
 * it room to push a child to the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 48, paddingLeft: space.medium },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
});
