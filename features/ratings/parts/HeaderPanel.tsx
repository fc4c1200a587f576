/*
 * Draws the ratings picture at a scaled height and lays the caller's children in a white panel
 * under it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';

/** The ratings' picture, and the white panel that reaches into it. */
export function HeaderPanel({ children }: PropsWithChildren) {
  return (
    <>
      <AppImage source={require('@/assets/images/rating/header.svg')} style={styles.picture} />
      <View style={styles.panel}>{children}</View>
    </>
  );
}

/**
 * The panel's top margin of -28 pulls it up over the picture, so the picture shows behind its
 * rounded corners. It follows the picture in the tree and is therefore drawn on top.
 */
const styles = StyleSheet.create({
  picture: { height: scaleSize(170) },
  panel: {
    marginTop: -28,
    padding: space.large,
    paddingTop: 32,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.white,
  },
});
