/*
 * Draws the mall's collections as a wrapping grid of picture tiles under a heading. The parent
 * supplies the collections and the loading flag and decides what a tile press does; nothing is
 * kept here. Grey tiles stand in while the list is empty and loading, and the whole section goes
 * when it is empty and settled.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Member } from '@/stores/records';
import { SectionTitle } from './SectionTitle';
import type { MallSummary } from './useMallSections';

/**
 * One entry of the summary's collections, derived from the query's answer so that it follows the
 * query's type.
 */
export type MallCollection = Member<MallSummary, 'collections'>;

/** So many stand there until the answer comes, and what lies below keeps its place. */
const USUAL_TILES = 8;

interface Props {
  collections: readonly MallCollection[];
  isLoading: boolean;
  onPress(collection: MallCollection): void;
}

export function MallCollectionGrid({ collections, isLoading, onPress }: Props) {
  // Empty and still loading falls through to the grey tiles. With tiles already held, a reload
  // keeps showing them, as the loading flag counts only for an empty list.
  if (collections.length === 0 && !isLoading) return null;

  return (
    <View>
      <SectionTitle title="精选推荐" description="件件都是好货" />
      <View style={styles.grid}>
        {collections.length === 0 &&
          range(USUAL_TILES).map((key) => <View key={key} style={styles.tile} />)}
        {collections.map((collection, place) => (
          <Touchable
            key={place}
            aria-label={collection.title ?? ''}
            onPress={() => onPress(collection)}
          >
            <AppImage
              source={{ uri: collection.mall_cover_url }}
              qWidth={480}
              style={styles.tile}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(10),
    marginHorizontal: space.medium,
    padding: scaleSize(11),
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  tile: {
    width: scaleSize(155),
    height: scaleSize(98),
    borderRadius: radius.medium,
    backgroundColor: colors.line,
  },
});
