import { StyleSheet, View } from 'react-native';
import { useWheel, type WheelProps } from '@/common/picker/useWheel';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { PLACEHOLDER_COLOR } from '../kit/PickerSelector';

interface Props extends WheelProps {
  title: string;
  unit?: string;
  disabled: boolean;
}

/** A titled pill that opens the wheel. */
export function PickerField({ title, unit = '', disabled, ...wheel }: Props) {
  const { text, open } = useWheel(wheel);
  const shown = text ? text + unit : '请选择';
  return (
    <View style={styles.field}>
      <Text style={styles.title}>{title}</Text>
      <Touchable
        aria-label={`${title} ${shown}`}
        disabled={disabled}
        style={styles.pill}
        onPress={open}
      >
        <Text style={[styles.value, !text && styles.placeholder]}>{shown}</Text>
        <Icon name="sort" size={18} color={colors.textFaint} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 24, gap: 12 },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  pill: {
    height: 44,
    paddingLeft: 20,
    paddingRight: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 22,
  },
  value: { flex: 1, fontSize: fontSize.body, color: colors.text },
  placeholder: { color: PLACEHOLDER_COLOR },
});
