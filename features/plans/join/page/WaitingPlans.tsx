/*
 * Draws grey blocks in place of the plans page while it loads, with no props or state of its own.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';

/** Where the plans will stand, until they are known. */
export const WaitingPlans = () => (
  <View role="progressbar" aria-label="加载中" style={styles.page}>
    <GreyShape style={styles.banner} />
    <View style={styles.plans}>
      {range(3).map((plan) => (
        <GreyShape key={plan} style={styles.plan} />
      ))}
    </View>
    <GreyShape style={styles.content} />
    <GreyShape style={styles.row} />
    <GreyShape style={styles.row} />
  </View>
);

/**
 * Some sizes repeat those of the real parts and should change with them, or the page jumps when it
 * arrives: 109 by 116 is a PlanCard among three, and 68 is the height of PlanIntervalSwitch.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: space.medium },
  banner: { height: scaleSize(178), marginTop: 8 },
  plans: { flexDirection: 'row', gap: 8, marginTop: 8, overflow: 'hidden' },
  plan: { width: scaleSize(109), height: 116 },
  content: { height: 106 },
  row: { height: 68 },
});
