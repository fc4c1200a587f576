/*
 * Gives the gap between cart tiles and the styles of a tile, its caption and the strip along its
 * bottom edge.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

// Rounded down, so that three tiles always fit a row.
export const TILE_GAP = Math.floor(scaleSize(12.5) * 2) / 2;

/**
 * The width is cut to half points like the gap: 106.7 becomes 106.5.
 */
export const tileStyles = StyleSheet.create({
  tile: { width: Math.floor(scaleSize(106) * 2) / 2, height: scaleSize(159) },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { fontSize: fontSize.small, color: colors.textSoft },
});
