import type { ViewStyle } from 'react-native';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

/** The white cards on the tab's grey ground. */
export const cardStyle = {
  marginHorizontal: scaleSize(16),
  marginBottom: 10,
  borderRadius: radius.large,
  backgroundColor: colors.white,
} as const satisfies ViewStyle;
