import { Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { space } from '../../theme';
import { keyOf } from './terms';

/** Of a chip with the room around it. */
export const ROW_HEIGHT = 42;

export interface FilterTermRowProps {
  data: readonly Term[];
  /** It keeps its room until the terms have come. */
  isAwaited?: boolean;
  renderItem: (info: { item: Term }) => ReactNode;
  hasSeparator?: boolean;
  /** Stays at the right end while the chips scroll. */
  renderComponent?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Chips that scroll sideways. Without any the row takes no room. */
export function FilterTermRow({
  data,
  isAwaited,
  renderItem,
  hasSeparator,
  renderComponent,
  style,
}: FilterTermRowProps) {
  if (data.length === 0 && !isAwaited) return null;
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
  row: { flexDirection: 'row', minHeight: ROW_HEIGHT },
  // With a chip's own padding, its label lines up with the title above.
  chips: { paddingHorizontal: 5 },
});
