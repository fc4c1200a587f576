/*
 * Asks for four hybrid collections, hands them to the shared collections store and draws the
 * store's first four as a wrapping grid under a title. As an observer it redraws when that list
 * changes, also when another screen changed it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { HybridCollectionItem } from '@/common/products/HybridCollectionItem';
import { ask } from '@/common/requests/ask';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';

const COUNT = 4;

export const HomeFashionTopicsSection = observer(({ navigation }: FeedProps) => {
  const { hybrid_collections: topics, updateHybridCollections } = rootStores.collectionsStore;
  useSectionLoad(
    () => ask(SERVICE_TYPES.collections.QUERY_COLLECTION_HYBRID, { per_page: COUNT }),
    (data) => updateHybridCollections(data.collection_hybrid?.items),
    { isAwaited: true },
  );
  // Three topics or fewer hide the whole section, title included. The store may hold more than
  // were asked for here, so the slice below still cuts the list to four.
  if (topics.length < COUNT) return null;

  return (
    <View>
      <HomeCommonTitle title="时尚专题" onPress={() => navigation.navigate('HybridCollctions')} />
      <View style={styles.grid}>
        {topics.slice(0, COUNT).map((topic, place) => (
          <HybridCollectionItem key={place} item={topic} navigation={navigation} />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  grid: {
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
  },
});
