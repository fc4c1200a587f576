import { StyleSheet } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';

export const GROUND = '#fafafc';
export const CARD_PADDING = scaleSize(16);

/** What the cards of the tab have in common. */
export const toteLook = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: scaleSize(343),
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.06)',
  },
  greyBox: { padding: 12, borderRadius: radius.medium, backgroundColor: colors.wash },
  row: { flexDirection: 'row', alignItems: 'center' },
  // A long word breaks, and doesn't push what stands beside it.
  fill: { flex: 1, minWidth: 0 },
  title: { fontSize: fontSize.body, lineHeight: 20, fontWeight: '700', color: colors.text },
  note: { fontSize: fontSize.small, lineHeight: 18, color: colors.textSoft },
  fullPrice: { fontSize: 10, color: colors.textFaint, textDecorationLine: 'line-through' },
});
