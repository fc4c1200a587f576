import { StyleSheet } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';

/** What recurs on the screens that ask for her opinion. */
export const look = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  grow: { flex: 1 },
  question: {
    fontSize: fontSize.title,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.text,
  },
  title: { fontSize: 15, fontWeight: '600', color: colors.text },
  text: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
  note: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  red: { color: colors.accent },
  centred: { textAlign: 'center' },
  greyBox: { padding: 12, borderRadius: radius.medium, backgroundColor: colors.wash },
  /** One question of a garment's rating. */
  section: {
    gap: 12,
    paddingVertical: 20,
    paddingTop: 20 + StyleSheet.hairlineWidth,
  },
});
