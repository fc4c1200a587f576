import { type Animated, Dimensions } from 'react-native';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';

export const PAGE_WIDTH = scaleSize(DESIGN_WIDTH);
export const CARD_WIDTH = scaleSize(311);
/** Of the favourites drawer, and how far it slides. */
export const COLLECTION_HEIGHT = 0.92 * Dimensions.get('window').height;
/** Of a look's video, and how far its page scrolls to show the shop window. */
export const VKU_VIDEO_HEIGHT = scaleSize(418);

/** Follows a scroll offset from point to point, and holds the end values beyond them. */
export const follow = (offset: Animated.Value, inputRange: number[], outputRange: number[]) =>
  offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

/** The same for points that are given in pages. */
export const followPages = (scrollX: Animated.Value, pages: number[], outputRange: number[]) =>
  follow(
    scrollX,
    pages.map((page) => page * PAGE_WIDTH),
    outputRange,
  );
