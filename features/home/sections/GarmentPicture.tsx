/*
 * Turns a width of the design into a picture box in the size of the device, with a plain colour
 * behind the image.
 */
import { StyleSheet } from 'react-native';
import { colors, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Maybe } from '@/stores/records';

/** In the catalogue's shape of 2 by 3. `width` is in points of the design. */
export function GarmentPicture({ uri, width }: { uri: Maybe<string>; width: number }) {
  // The height follows from the scaled width, so the shape holds whatever scaleSize returns: 100
  // points give a box of 100 by 150 and a qWidth of 300.
  const points = scaleSize(width);
  return (
    <AppImage
      source={{ uri }}
      qWidth={points * 3}
      style={[styles.picture, { width: points, height: points * 1.5 }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: radius.medium, backgroundColor: colors.wash },
});
