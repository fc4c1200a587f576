/*
 * Shows a flat list of entries under their first letters, with a bar that jumps to a letter. The
 * entries become groups, each group becomes a section with a single row, and layOutCells computes
 * where every cell lies. Both getItemLayout and the jumps read these cells, so a drawn row must be
 * exactly itemHeight times its number of entries high, or jumps land in the wrong place.
 */
import { type ReactElement, useMemo, useRef, useState } from 'react';
import { SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { device } from '@/platform/device/device';
import { colors, fontSize } from '../../theme';
import { Text } from '../../ui/text/Text';
import { EmptyProduct } from '../list/EmptyProduct';
import { LetterBar } from './LetterBar';
import {
  type AlphabetEntry,
  CELLS_PER_GROUP,
  groupByLetter,
  LETTER_HEADER_HEIGHT,
  type LetterGroup,
  layOutCells,
} from './letterGroups';

/**
 * The first three get types of their own below. getItemLayout is barred because the passed props
 * are spread after the one computed here and would replace it.
 */
type PassedOn<Entry> = Omit<
  SectionListProps<LetterGroup<Entry>>,
  'sections' | 'renderItem' | 'ListHeaderComponent' | 'getItemLayout'
>;

interface Props<Entry> extends PassedOn<Entry> {
  /** A flat list, which is grouped here. */
  sections: readonly Entry[];
  /** Draws all the entries of one letter, each `itemHeight` high. */
  renderItem(row: { item: LetterGroup<Entry> }): ReactElement;
  itemHeight?: number;
  ListHeaderComponent?: ReactElement | null;
  /** Counts until the list header has been laid out. */
  headerHeight?: number;
  /** The letter bar shows only beyond this offset. */
  scrollToShowOffsetY?: number;
}

/** A list by first letters, with a bar to jump to one. */
export function AlphabetIndexList<Entry extends AlphabetEntry>({
  sections: entries,
  itemHeight = 48,
  ListHeaderComponent,
  headerHeight = 0,
  scrollToShowOffsetY,
  ...props
}: Props<Entry>) {
  const list = useRef<SectionList<LetterGroup<Entry>>>(null);
  const [measuredHeight, setMeasuredHeight] = useState<number>();
  // Without an offset to scroll beyond, the bar shows from the start and scrolling doesn't change
  // that.
  const [isBarHidden, setIsBarHidden] = useState(scrollToShowOffsetY !== undefined);
  const groups = useMemo(() => groupByLetter(entries), [entries]);
  const sections = useMemo(() => groups.map((row) => ({ key: row.key, data: [row] })), [groups]);
  // With a header of 100, rows of 48 and two entries under the first letter, that letter lies at
  // 100, its row at 160, and the second letter at 160 + 96 = 256. A measured height of 0 counts
  // too, as only undefined falls back to headerHeight.
  const cells = layOutCells(groups, itemHeight, measuredHeight ?? headerHeight);

  function jumpTo(group: number) {
    // The letter is the first cell of its group, so group 2 starts at cell 2 * 3 = 6.
    const y = cells[group * CELLS_PER_GROUP]?.offset;
    list.current?.getScrollResponder()?.scrollTo({ y, animated: true });
  }

  // This stays below the hooks, which must run in the same order on each render. The list header
  // isn't drawn in this case either.
  if (groups.length === 0) return <EmptyProduct />;
  return (
    <View style={styles.fill}>
      <SectionList
        ref={list}
        testID="alphabet-list"
        sections={sections}
        renderSectionHeader={({ section }) => <LetterHeader letter={section.key} />}
        getItemLayout={(_data, index) => cells[index] ?? { index, length: 0, offset: 0 }}
        ListHeaderComponent={
          // A browser reports no size for a screen that is covered.
          <View
            onLayout={({ nativeEvent: { layout } }) =>
              layout.width > 0 && setMeasuredHeight(layout.height)
            }
          >
            {ListHeaderComponent}
          </View>
        }
        stickySectionHeadersEnabled
        showsVerticalScrollIndicator={false}
        removeClippedSubviews={device.os === 'android'}
        scrollEventThrottle={16}
        {...props}
        onScroll={(event) => {
          // This handler comes after the spread props, so it replaces the caller's onScroll and
          // has to pass the event on itself.
          const { contentOffset, layoutMeasurement } = event.nativeEvent;
          // An event from a list without height says nothing about the reader's place, so the bar
          // stays as it was. At exactly the given offset it is still hidden.
          if (scrollToShowOffsetY !== undefined && layoutMeasurement.height > 0) {
            setIsBarHidden(contentOffset.y <= scrollToShowOffsetY);
          }
          props.onScroll?.(event);
        }}
      />
      <LetterBar letters={groups.map(({ key }) => key)} isHidden={isBarHidden} onSelect={jumpTo} />
    </View>
  );
}

function LetterHeader({ letter }: { letter?: string }) {
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.letter}>
        {letter}
      </Text>
    </View>
  );
}

/**
 * The header's height is the constant that layOutCells counts with; padding that made it higher
 * would shift the letters after it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    height: LETTER_HEADER_HEIGHT,
    paddingLeft: 16,
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  letter: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
});
