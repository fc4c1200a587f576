/*
 * Draws a tab for each wallet group; the selection lives with the caller and changes through
 * `onSelect`.
 */
import { StyleSheet, View } from 'react-native';
import { fontSize } from '@/common/theme';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import { WALLET_TABS, type WalletTab } from './walletTabs';

interface Props {
  selected: WalletTab;
  onSelect(tab: WalletTab): void;
}

export function CouponSelectBar({ selected, onSelect }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {WALLET_TABS.map(({ key, text }) => (
        <DottedTab
          key={key}
          title={text}
          isSelected={key === selected}
          style={styles.tab}
          textStyle={key !== selected && styles.smaller}
          onSelect={() => onSelect(key)}
        />
      ))}
    </View>
  );
}

/**
 * Equal `flex` shares the width evenly among the tabs. `smaller` applies to the tabs that are not
 * selected.
 */
const styles = StyleSheet.create({
  bar: { height: 46, flexDirection: 'row' },
  tab: { flex: 1 },
  smaller: { fontSize: fontSize.body },
});
