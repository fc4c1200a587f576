import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { look } from '../../parts/look';

export function ProgressContainer({ position, count }: { position: number; count: number }) {
  return (
    <View style={[look.row, styles.row]}>
      <View style={[look.grow, styles.bar]}>
        <View style={[styles.bar, styles.done, { width: `${(100 * position) / count}%` }]} />
      </View>
      <Text style={look.note}>
        {position}/{count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, marginTop: space.medium },
  bar: { height: 3, borderRadius: 2, backgroundColor: colors.line },
  done: { backgroundColor: colors.accent },
});
