import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { restartOnNewParams } from '@/common/navigation/restartOnNewParams';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { ListScroller } from '@/common/paging/KeptJump';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { HybridCollectionItem } from '@/common/products/HybridCollectionItem';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { device } from '@/platform/device/device';
import { HybridCollectionFilterBar } from './HybridCollectionFilterBar';
import { useTopics } from './useTopics';

function HybridCollctionsContainer({ navigation, route }: ScreenProps<'HybridCollctions'>) {
  const { title, filters = [], extra } = route.params ?? {};
  const grid = useRef<ListScroller>(null);
  const { list, chips } = useTopics(filters, () =>
    grid.current?.scrollToOffset({ offset: 0, animated: false }),
  );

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
        ListEmptyComponent={list.isMore ? <Spinner style={styles.spinner} /> : null}
        ListFooterComponent={
          list.items.length > 4 ? <AllLoadedFooter isMore={list.isMore} /> : null
        }
        refreshing={list.refreshing}
        onRefresh={list.refresh}
        onEndReached={list.loadMore}
        initialNumToRender={4}
        windowSize={3}
        removeClippedSubviews={device.os === 'android'}
        contentContainerStyle={styles.content}
        columnWrapperStyle={styles.row}
      />
    </TitledScreen>
  );
}

export default restartOnNewParams(observer(HybridCollctionsContainer));

const styles = StyleSheet.create({
  content: { paddingTop: 12 },
  row: { paddingHorizontal: 16, paddingBottom: 8, justifyContent: 'space-between' },
  spinner: { marginTop: 120, alignSelf: 'center' },
});
