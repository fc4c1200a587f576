/*
 * Shows topics in a grid of two columns below a bar of filter chips. useTopics supplies both the
 * paged list and the props of the bar, and gets a way to scroll the grid back to its top. Pulling
 * down starts the list over, and reaching the end loads the next page.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { ListScroller } from '@/common/paging/KeptJump';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { HybridCollectionItem } from '@/common/products/HybridCollectionItem';
import { ListEmpty, ListFooter, ReloadSpinner } from '@/common/products/list/ListStates';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { device } from '@/platform/device/device';
import { HybridCollectionFilterBar } from './HybridCollectionFilterBar';
import { useTopics } from './useTopics';

export default observer(function HybridCollctionsContainer({
  navigation,
  route,
}: ScreenProps<'HybridCollctions'>) {
  // The screen can be opened without params; the title then falls back to the default, as it does
  // for an empty one.
  const { title, filters = [], extra } = route.params ?? {};
  const grid = useRef<ListScroller>(null);
  // The grid is looked up at call time, so a call before it has mounted does nothing. The jump
  // isn't animated.
  const { list, chips } = useTopics(filters, () =>
    grid.current?.scrollToOffset({ offset: 0, animated: false }),
  );

  // Keys are positions, so a cell is reused for whichever topic takes its place after a reload. A
  // windowSize of 3 keeps about one screen above and one below the visible one.
  return (
    <TitledScreen title={title || '时尚专题'} hasBottomLine={false}>
      <HybridCollectionFilterBar {...chips} />
      <PagedFlatList
        scrollerRef={grid}
        testID="topic-list"
        data={list.items}
        numColumns={2}
        keyExtractor={(_topic, index) => String(index)}
        renderItem={({ item }) => (
          <HybridCollectionItem item={item} extraData={extra} navigation={navigation} />
        )}
        ListEmptyComponent={
          <ListEmpty list={list} waiting={<PageSpinner style={styles.waiting} />} />
        }
        ListFooterComponent={<ListFooter list={list} />}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
        onEndReached={list.loadMore}
        initialNumToRender={4}
        windowSize={3}
        removeClippedSubviews={device.os === 'android'}
        contentContainerStyle={styles.content}
        columnWrapperStyle={styles.row}
      />
      <ReloadSpinner list={list} />
    </TitledScreen>
  );
});

/**
 * The row style applies to each pair of topics: space-between pushes them to the outer edges, 16
 * from the sides.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 12 },
  waiting: { paddingVertical: 120 },
  row: { paddingHorizontal: 16, paddingBottom: 8, justifyContent: 'space-between' },
});
