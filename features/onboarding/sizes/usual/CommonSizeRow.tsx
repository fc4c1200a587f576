import { Pressable, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { SizeText } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import type { SizeChoice } from '@/stores/style/clothingSizes';

type Size = string | number;

interface Props {
  title: string;
  choices: readonly SizeChoice<Size>[];
  size?: Size;
  disabled: boolean;
  onChange(size: Size): void;
}

/** The sizes of one kind of garment, five to a line. */
export function CommonSizeRow({ title, choices, size, disabled, onChange }: Props) {
  return (
    <View role="radiogroup" aria-label={title}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.grid}>
        {choices.map(({ name, type }) => (
          <Pressable
            key={type}
            role="radio"
            aria-checked={type === size}
            disabled={disabled}
            style={[styles.cell, name === 'XXXL' && styles.wideCell]}
            onPress={() => type !== size && onChange(type)}
          >
            <View style={[styles.pill, type === size && styles.chosen]}>
              <SizeText style={[styles.name, type === size && styles.chosenName]}>{name}</SizeText>
            </View>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const CELL_PADDING = 5;

const styles = StyleSheet.create({
  title: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  grid: {
    marginTop: 6,
    marginBottom: 14,
    marginHorizontal: -CELL_PADDING,
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  // Five full fifths can round to more than the line.
  cell: { width: '19.9%', padding: CELL_PADDING },
  wideCell: { width: '39.8%' },
  pill: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 16,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.tint },
  name: { fontSize: fontSize.small, color: colors.textSoft },
  chosenName: { color: colors.accent },
});
