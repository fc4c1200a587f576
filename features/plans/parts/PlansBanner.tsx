/*
 * Draws a plan's promotion picture at a height worked out from the picture's own measures, or
 * nothing when the plan has no promotion.
 */
import { StyleSheet } from 'react-native';
import { radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Maybe } from '@/stores/records';

interface Picture {
  image_url?: Maybe<string>;
  image_width?: Maybe<number>;
  image_height?: Maybe<number>;
}

/** The picture of a plan's promotion. No screen places it at present. */
export function PlansBanner({
  currentPlan,
}: {
  currentPlan?: Maybe<{ operation_plan?: Maybe<Picture> }>;
}) {
  if (!currentPlan?.operation_plan) return null;
  const { image_url: uri, image_width, image_height } = currentPlan.operation_plan;
  // A picture of 690 by 690 comes to 345 in design units, which a window twice as wide as the
  // design draws 690 high. Without an address the height is 0 and no measures are needed.
  const height = uri ? scaleSize(getAdoptiveImageHeight(image_width, image_height, 345)) : 0;
  return <AppImage testID="plans-banner" source={{ uri }} style={[styles.picture, { height }]} />;
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'center',
    width: scaleSize(335),
    marginBottom: space.medium,
    borderRadius: radius.medium,
  },
});
