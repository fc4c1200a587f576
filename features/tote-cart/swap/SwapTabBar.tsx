/*
 * Draws the bar for a set of top tabs and switches between them through the navigator, whose state
 * alone decides which tab is selected.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import type { TopTabBarProps } from '@/platform/views/TopTabs.types';

/**
 * Titles are matched to routes by index, so both must have the same order and length.
 */
export function SwapTabBar({ titles, state, navigation }: TopTabBarProps & { titles: string[] }) {
  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => (
        <DottedTab
          key={key}
          title={titles[index]}
          isSelected={index === state.index}
          style={styles.tab}
          textStyle={index !== state.index && styles.smaller}
          onSelect={() => navigation.navigate(name)}
        />
      ))}
    </View>
  );
}

/**
 * Equal flex gives the tabs equal widths.
 */
const styles = StyleSheet.create({
  bar: { height: 42, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.line },
  tab: { flex: 1 },
  smaller: { fontSize: fontSize.body },
});
