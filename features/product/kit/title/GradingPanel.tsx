/*
 * Explains the newness grades in a panel, one row for each entry of a constant table. Each entry
 * points to one of two looks, which sets the icon and both colours of its tag, so a grade's
 * verdict is changed in the table and not in the markup. The panel holds no state and closes
 * itself through the shared panel store.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { BarButtonItem, NavigationBar } from '@/common/ui/NavigationBar';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';

/**
 * The const assertion keeps 'check' a literal type rather than a plain string, so it can be
 * checked against the names that Icon takes.
 */
const KEPT = { icon: 'check', color: '#3aa675', backgroundColor: '#e8f6ef' } as const;
const ELIMINATED = { icon: 'close', color: colors.accent, backgroundColor: '#fdece8' } as const;

/**
 * Shown in this order, from best to worst. The grade is also the row's key, so no two entries may
 * share one. The tag adds 新 to it: '9.5' reads 9.5新.
 */
const GRADES = [
  { grade: '9.9', look: KEPT, description: '新衣的完美程度，已经洗水保证穿着品质。' },
  { grade: '9.5', look: KEPT, description: '新衣的相近品质，单件有少量租赁。' },
  { grade: '9.0', look: KEPT, description: '新衣穿着5到8次状态。专业洗护，无可见问题。' },
  { grade: '8.0', look: ELIMINATED, description: '统一淘汰下架。' },
];

/** For the bottom panel: what the newness grades mean. */
export function GradingPanel() {
  return (
    <View style={styles.panel}>
      <NavigationBar
        title="成色评级标准"
        style={styles.header}
        rightBarButtonItem={
          <BarButtonItem
            buttonType="close"
            arrowColor={colors.textFaint}
            style={styles.close}
            onPress={() => rootStores.panelStore.hide()}
          />
        }
      />
      {GRADES.map(({ grade, look: { icon, color, backgroundColor }, description }) => (
        <View key={grade} style={styles.row}>
          <View style={[styles.tag, { backgroundColor }]}>
            <Icon name={icon} size={12} color={color} />
            <Text style={[styles.grade, { color }]}>{`${grade}新`}</Text>
          </View>
          <Text style={styles.description}>{description}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 32 },
  header: { height: 54 },
  close: { paddingLeft: 12 },
  row: { alignItems: 'flex-start', gap: 6, marginTop: 20, marginHorizontal: space.large },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: radius.small,
  },
  grade: { fontSize: fontSize.small, lineHeight: 22, fontWeight: '700' },
  description: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
});
