/*
 * Draws the white, centred card that the referral blocks share, with an optional title and note
 * above the children. The title is exported separately too, for a card that needs it further down,
 * and OVER_BANNER is the alternative to the default placing.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

type Props = PropsWithChildren<{
  title?: string;
  note?: string;
  /** Replaces its width and its place. */
  style?: StyleProp<ViewStyle>;
}>;

/**
 * The default placing is swapped out, not merged: a caller's style must bring its own width and
 * top margin. An empty title or note renders nothing, so its margin takes no room either.
 */
export function ReferralCard({ title, note, style = styles.place, children }: Props) {
  return (
    <View style={[styles.card, style]}>
      {!!title && <CardTitle title={title} />}
      {!!note && <Text style={styles.note}>{note}</Text>}
      {children}
    </View>
  );
}

export const CardTitle = ({ title }: { title: string }) => (
  <Text style={styles.title}>{title}</Text>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    paddingVertical: 22,
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  place: { width: '90%', marginTop: 12 },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  note: { marginTop: 6, fontSize: fontSize.small, color: colors.textFaint },
});

/** The place of the first card, which reaches over the banner's foot. */
export const OVER_BANNER: ViewStyle = { width: '90%', marginTop: -32 };
