import { StyleSheet } from 'react-native';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

/** Of whatever spans the feed between its margins. */
export const CONTENT_WIDTH = Math.floor(scaleSize(343));

export const sectionStyles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: CONTENT_WIDTH,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  /** A row that wraps, with its columns at both margins. */
  grid: {
    alignSelf: 'center',
    width: CONTENT_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  banner: { alignSelf: 'center', borderRadius: radius.medium, overflow: 'hidden' },
});

/** A banner's picture, so many points of the design high. */
export const bannerSize = (height: number) => ({
  width: CONTENT_WIDTH,
  height: scaleSize(height),
  backgroundColor: colors.wash,
});
