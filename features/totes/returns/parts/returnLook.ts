import { StyleSheet } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

/** What the screens of a return have in common. */
export const returnLook = StyleSheet.create({
  section: {
    gap: 12,
    paddingHorizontal: scaleSize(16),
    paddingVertical: 20,
    backgroundColor: colors.white,
  },
  gap: { height: space.small, backgroundColor: colors.wash },
  heading: { fontSize: fontSize.large, lineHeight: 22, fontWeight: '700', color: colors.text },
  hint: { fontSize: fontSize.small, lineHeight: 20, color: colors.textFaint },
  photo: { width: 80, height: 120, backgroundColor: colors.wash },
});
