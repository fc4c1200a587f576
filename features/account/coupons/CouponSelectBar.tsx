import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/Text';
import { Touchable } from '@/common/ui/Touchable';
import { WALLET_TABS, type WalletTab } from './walletTabs';

interface Props {
  selected: WalletTab;
  onSelect(tab: WalletTab): void;
}

export function CouponSelectBar({ selected, onSelect }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {WALLET_TABS.map(({ key, text }) => (
        <Touchable
          key={key}
          role="tab"
          aria-selected={key === selected}
          style={styles.tab}
          onPress={() => onSelect(key)}
        >
          <Text style={[styles.text, key === selected && styles.selected]}>{text}</Text>
          {key === selected && <View style={styles.dot} />}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: fontSize.body, color: colors.textFaint },
  selected: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  dot: {
    position: 'absolute',
    bottom: 5,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
});
