import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';

/** Where the first step will stand, until the questions are known. */
export const WaitingStep = () => (
  <View role="progressbar" aria-label="加载中" style={styles.page}>
    <GreyShape style={styles.step} />
    <GreyShape style={styles.title} />
    {range(5).map((field) => (
      <View key={field} style={styles.field}>
        <GreyShape style={styles.label} />
        <GreyShape style={styles.box} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 30, paddingHorizontal: scaleSize(40) },
  step: { width: 80, height: 18 },
  title: { width: 150, height: 26, marginTop: 12, marginBottom: 32 },
  field: { gap: 10, marginBottom: 34 },
  label: { width: 56 },
  box: { height: 32 },
});
