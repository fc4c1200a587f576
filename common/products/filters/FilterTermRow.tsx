import { Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { space } from '../../theme';
import { keyOf } from './terms';

export interface FilterTermRowProps {
  data: readonly Term[];
  renderItem: (info: { item: Term }) => ReactNode;
  hasSeparator?: boolean;
  /** Stays at the right end while the chips scroll. */
  renderComponent?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Chips that scroll sideways. Without any the row takes no room. */
export function FilterTermRow({
  data,
  renderItem,
  hasSeparator,
  renderComponent,
  style,
}: FilterTermRowProps) {
  if (data.length === 0) return null;
  return (
    <View style={style}>
      {hasSeparator && <RowSeparator />}
      <View style={styles.row}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {data.map((item) => (
            <Fragment key={keyOf(item)}>{renderItem({ item })}</Fragment>
          ))}
        </ScrollView>
        {renderComponent?.()}
      </View>
    </View>
  );
}

export function RowSeparator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  separator: { height: 1, marginHorizontal: space.medium, backgroundColor: '#f3f3f3' },
  row: { flexDirection: 'row' },
  // With a chip's own padding, its label lines up with the title above.
  chips: { paddingHorizontal: 5 },
});
