import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { toSizeWording } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import type { SizeChoice } from '@/stores/style/clothingSizes';
import { OptionButton } from '../../kit/OptionButton';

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
          <View key={type} style={[styles.cell, name === 'XXXL' && styles.wideCell]}>
            <OptionButton
              title={toSizeWording(name)}
              isSelected={type === size}
              disabled={disabled}
              style={styles.pill}
              onPress={() => onChange(type)}
            />
          </View>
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
  pill: { width: '100%' },
});
