/*
 * Lays out the cards of one row and handles the opening of a post. Opening first updates the
 * post's viewability status, then tells `onClick`, then pushes the details with the post itself as
 * data. Since `memo` compares props by identity, a new `items` array redraws the row, but a change
 * inside the same array does not.
 */
import { memo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { space } from '@/common/theme';
import { Column } from '@/common/viewability/Column';
import { DAQ_TYPE, updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import { idleUnseen } from '@/platform/views/idleUnseen';
import { CustomerPhotoItem, getCardHeight } from './CustomerPhotoItem';
import type { Post } from './Post';

interface Props {
  /**
   * At most two: a third card would get the same index as the first of the next row.
   */
  items: readonly Post[];
  /** The row's number. */
  index: number;
  navigation: AppNavigation;
  onSignIn?: () => void;
  /** Hears of each opened card, with `type`. */
  onClick?: (type?: string) => void;
  type?: string;
}

/** One or two cards side by side. */
export const CustomerPhotoRow = memo(
  ({ items, index, navigation, onSignIn, onClick, type }: Props) => {
    // On a window 390 wide a card is 175 wide. The 40 that the pair leaves free is what the gap
    // and the side paddings have to fit into.
    const width = Dimensions.get('window').width / 2 - 20;

    // `place` is the index in the whole grid, so row 3 reports 6 or 7.
    function open(post: Post, place: number) {
      const { id } = post;
      updateViewableItemStatus(
        id,
        { id, pushToDetail: true },
        { index: place, type: DAQ_TYPE.CustomerPhoto, column: Column.CustomerPhotoFeatured },
      );
      onClick?.(type);
      navigation.push('CustomerPhotoDetails', { data: post, id });
    }

    return (
      <View style={[styles.row, idleUnseen(getCardHeight(width))]}>
        {items.map((post, column) => (
          <CustomerPhotoItem
            key={column}
            style={{ width }}
            data={post}
            index={2 * index + column}
            didSelectedItem={open}
            onSignIn={onSignIn}
          />
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.small,
    paddingHorizontal: space.medium,
    paddingBottom: 12,
  },
});
