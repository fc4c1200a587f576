/*
 * Draws one way to pay as a row with a picture, a title, an optional badge and a mark. It keeps no
 * state: `isSelected` comes in from the parent and a tap goes out through `onSelect`, so the mark
 * moves only when the parent renders again with another selection.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { PaymentType } from './PAYMENT_METHODS';

export interface PaymentTypeRow {
  type: PaymentType;
  title: string;
  /**
   * Left out or empty, no badge is drawn.
   */
  badge?: string;
  picture: number;
}

interface Props {
  row: PaymentTypeRow;
  isSelected: boolean;
  onSelect(type: PaymentType): void;
}

/**
 * The whole row is the radio button, not just its mark. A tap on the selected row stays silent, so
 * `onSelect` is called only for a type that differs from the current one.
 */
export function PaymentTypeItem({ row, isSelected, onSelect }: Props) {
  return (
    <Touchable
      role="radio"
      aria-label={row.title}
      aria-checked={isSelected}
      style={styles.row}
      onPress={() => !isSelected && onSelect(row.type)}
    >
      <Line at="top" />
      <AppImage source={row.picture} style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.title}>{row.title}</Text>
        {!!row.badge && <Text style={styles.badge}>{row.badge}</Text>}
      </View>
      <ChoiceMark isChosen={isSelected} />
    </Touchable>
  );
}

/**
 * The row is 60 high whatever the texts, and its top padding of one hairline keeps the content
 * clear of the line there.
 */
const styles = StyleSheet.create({
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: StyleSheet.hairlineWidth,
  },
  picture: { width: 24, height: 24 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: fontSize.body, color: colors.text },
  badge: {
    paddingHorizontal: 6,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
    color: '#2b7de9',
    backgroundColor: '#eaf2fd',
  },
});
