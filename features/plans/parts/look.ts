import { Platform, StyleSheet } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';

/** What recurs on the plans' screens. */
export const look = StyleSheet.create({
  digits: {
    fontFamily: Platform.select({ ios: 'DINAlternate-Bold', android: 'sans-serif-condensed' }),
    fontWeight: '700',
  },
  bold: { fontWeight: '600', color: colors.text },
  red: { color: colors.accent },
  struck: { color: colors.textFaint, textDecorationLine: 'line-through' },
  card: {
    marginHorizontal: 16,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.accent, backgroundColor: '#fff4f1' },
  row: { flexDirection: 'row', alignItems: 'center' },
  note: { fontSize: fontSize.small, color: colors.textFaint },
});
