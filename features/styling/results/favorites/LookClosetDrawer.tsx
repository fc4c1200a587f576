/*
 * Holds the favourites and the tote bar in a sheet that its owner moves through offset. The sheet
 * stays mounted while it is closed, so isOpen serves to hide it from assistive tools. A pull at
 * the top of the list and the arrow both end in closeLookCloset.
 */
import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { COLLECTION_HEIGHT } from '../resultLayout';
import { BAR_HEIGHT, BottomView } from './BottomView';
import { FavoriteList } from './FavoriteList';

interface Props {
  /** 0 while it rests below the window. */
  offset: Animated.Value;
  isOpen: boolean;
  closeLookCloset(): void;
}

export const LookClosetDrawer = memo(({ offset, isOpen, closeLookCloset }: Props) => (
  <Animated.View
    aria-hidden={!isOpen}
    style={[styles.sheet, { transform: [{ translateY: offset }] }]}
  >
    <FavoriteList closeLookCloset={closeLookCloset} style={styles.list} />
    <BottomView />
    <Touchable aria-label="收起收藏夹" style={styles.arrow} onPress={closeLookCloset}>
      <Icon name="chevron-down" />
    </Touchable>
  </Animated.View>
));

/**
 * With top at 100% the sheet begins just under its parent, so an offset of minus COLLECTION_HEIGHT
 * brings it fully into view.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: COLLECTION_HEIGHT,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // A point taller than its frame, so that it can always be dragged.
  list: { minHeight: COLLECTION_HEIGHT - BAR_HEIGHT + 1, paddingTop: 30 },
  arrow: { position: 'absolute', top: 10, left: 10, padding: 12 },
});
