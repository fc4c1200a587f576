/*
 * Turns one row of any tab into its view, chosen by `type`. Taps on posts end in `open`, which
 * passes the post along with the column it was opened from. `memo` compares `row` by identity, so
 * a row must be replaced, not changed in place, to be drawn again.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Column } from '@/common/viewability/Column';
import { CustomerPhotoItem } from '../../kit/CustomerPhotoItem';
import type { ShownPost } from '../../photos/ShownPost';
import type { HomeRow } from '../homePages';
import { CustomerFollowItem } from './CustomerFollowItem';
import { CustomerHomePhotoItem } from './CustomerHomePhotoItem';
import { PerfectClosetProductRow } from './PerfectClosetProductRow';

/**
 * The same three lists exist in both homes but count as different columns. Posts of followed
 * customers have no entry, because that tab exists only in her own home.
 */
const OWN_COLUMNS = {
  posts: Column.MyCustomerHomeCurrentCustomerPhotos,
  products: Column.MyCustomerHomeSatisfiedCloset,
  album: Column.MyCustomerHomeStyleAlbum,
};
const OTHER_COLUMNS = {
  posts: Column.CustomerHomeCurrentCustomerPhotos,
  products: Column.CustomerHomeSatisfiedCloset,
  album: Column.CustomerHomeStyleAlbum,
};

/** A row of any tab. */
export const HomeRowView = memo(({ row, isMe }: { row: HomeRow; isMe: boolean }) => {
  const navigation = useNavigation<AppNavigation>();
  const columns = isMe ? OWN_COLUMNS : OTHER_COLUMNS;
  // Read at each render without listening for changes, so a new window size shows only when the
  // row is next drawn.
  const half = Dimensions.get('window').width / 2;

  // `push` adds a screen even if a post is already open further down the stack, where `navigate`
  // could reuse one. `index` is the tapped photo; albums and cards leave it out.
  const open = (data: ShownPost, column: Column, index?: number) =>
    navigation.push('ProductCustomerPhoto', {
      id: data.id,
      data,
      column,
      index,
      sharePoster: true,
    });

  switch (row.type) {
    case 'CustomerPhotos':
      return (
        <CustomerHomePhotoItem
          post={row.post}
          showsDate={isMe}
          onPhoto={(index) => open(row.post, columns.posts, index)}
        />
      );
    case 'PerfectClosets':
      return <PerfectClosetProductRow {...row} column={columns.products} />;
    case 'CustomerFollows':
      return <CustomerFollowItem customer={row.customer} />;
    case 'StyleAlbum':
      // In a window 390 wide `half` is 195, so a tile is 194 wide and 292.5 high. The 2 left over
      // become the gap between the tiles, equal to the margin below. A lone last tile stays on the
      // left.
      return (
        <View style={styles.album}>
          {row.items.map((post, side) => (
            <Touchable key={side} aria-label="晒单" onPress={() => open(post, columns.album)}>
              <AppImage
                source={{ uri: post.photos?.[0]?.mobile_url }}
                qWidth={half * 3}
                style={[styles.tile, { width: half - 1, height: half * 1.5 }]}
              />
            </Touchable>
          ))}
        </View>
      );
    case 'FollowCustomerPhotos':
      // `row.index` counts pairs, so the card's place within its page is twice that plus its side:
      // the row with index 3 holds places 6 and 7. The numbers start again with each page.
      return (
        <View style={styles.cards}>
          {row.items.map((post, side) => (
            <CustomerPhotoItem
              key={side}
              style={{ width: half - 20 }}
              data={post}
              index={2 * row.index + side}
              didSelectedItem={() => open(post, Column.MyCustomerHomeFollowCustomerPhotos)}
            />
          ))}
        </View>
      );
  }
});

const styles = StyleSheet.create({
  album: { marginBottom: 2, flexDirection: 'row', justifyContent: 'space-between' },
  tile: { backgroundColor: colors.wash },
  cards: {
    paddingTop: 12,
    paddingHorizontal: space.medium,
    flexDirection: 'row',
    gap: space.small,
  },
});
