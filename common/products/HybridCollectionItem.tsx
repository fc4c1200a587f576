/*
 * Draws the cover of one topic as a tile and opens the topic when it is pressed. The tile works
 * out its own size from the window, so the grid around it has to leave room for that.
 */
import { memo } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import type { AppNavigation } from '../navigation/AppNavigation';
import { colors, radius } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { openTopic, type Topic, type TopicCampaign } from './openTopic';

/** Long enough that the start of a scroll isn't taken for a press. */
const PRESS_DELAY_MS = 100;

/**
 * memo compares these by identity, so a parent that builds a new extraData for each render makes
 * the tiles draw again.
 */
interface Props {
  item: Topic;
  navigation: AppNavigation;
  extraData?: TopicCampaign;
}

/** A tile of a two-column grid of fashion topics. */
export const HybridCollectionItem = memo(({ item, navigation, extraData }: Props) => {
  // In a window 390 wide, a tile is (390 - 42) / 2 = 174 wide and 174 / 0.75 = 232 high.
  const width = (Dimensions.get('window').width - 42) / 2;
  return (
    <Touchable
      aria-label={('title' in item && item.title) || '穿搭专题'}
      testID="topic"
      unstable_pressDelay={PRESS_DELAY_MS}
      style={styles.tile}
      onPress={() => openTopic(navigation, item, extraData)}
    >
      <AppImage
        source={{ uri: item.cover_photo?.url }}
        qWidth={width * 3}
        style={[styles.cover, { width, height: width / 0.75 }]}
      />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: { borderRadius: radius.medium, backgroundColor: colors.wash },
  cover: { borderRadius: radius.medium },
});
