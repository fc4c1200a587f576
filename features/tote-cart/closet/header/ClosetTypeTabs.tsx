/*
 * Draws a row with the type tabs on the left and, behind a thin rule, a button that opens the
 * filter view. The caller owns the selection: a tap only reports its type through onSelect, and
 * the mark moves once selectedType comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { type ClosetType, TYPE_NAMES } from '../closetLists';

interface Props {
  /**
   * Sets the order of the tabs. Each type is also the React key of its tab, so none may occur
   * twice.
   */
  types: readonly ClosetType[];
  selectedType: ClosetType;
  onSelect(type: ClosetType): void;
  openFilterView(): void;
}

export function ClosetTypeTabs({ types, selectedType, onSelect, openFilterView }: Props) {
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.tabs}>
        {types.map((type) => (
          <DottedTab
            key={type}
            title={TYPE_NAMES[type]}
            isSelected={type === selectedType}
            textStyle={styles.tab}
            onSelect={() => onSelect(type)}
          />
        ))}
      </View>
      <Touchable {...touchSlop(12)} style={styles.more} onPress={openFilterView}>
        <Text style={styles.moreText}>更多筛选</Text>
        <Icon name="arrow-forward" size={14} color={colors.textFaint} />
      </Touchable>
    </View>
  );
}

/**
 * The tabs take the width that the button leaves, and stretch to the row's full height of 44
 * although the row centres its children.
 */
const styles = StyleSheet.create({
  row: { height: 44, paddingLeft: 2, paddingRight: 12, flexDirection: 'row', alignItems: 'center' },
  tabs: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  tab: { fontSize: fontSize.body },
  more: {
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderLeftWidth: 1,
    borderLeftColor: colors.line,
  },
  moreText: { fontSize: 13, color: colors.textSoft },
});
