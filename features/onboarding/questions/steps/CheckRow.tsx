import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { Option } from '../../kit/questionDocument';

interface Props {
  option: Option;
  values: readonly string[];
  onToggle(value: string): void;
}

export function CheckRow({ option: { value, tips }, values, onToggle }: Props) {
  const isTicked = values.includes(value);
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      {...touchSlop(10)}
      style={styles.row}
      onPress={() => onToggle(value)}
    >
      <View style={[styles.box, isTicked && styles.ticked]}>
        {isTicked && <Icon name="check" size={14} color={colors.white} />}
      </View>
      <Text style={styles.label}>{tips}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#cccccc',
    borderRadius: radius.small,
  },
  ticked: { borderColor: colors.accent, backgroundColor: colors.accent },
  label: { flexShrink: 1, fontSize: fontSize.body, color: colors.text },
});
