/*
 * Lays out the head of a closet list from the model that useClosetList returns. It holds no state
 * of its own: taps on the switch, the tabs and the chips go straight to the model's methods, which
 * change the choices and reload the list. Being an observer, it follows the list's items and the
 * choices.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FitFirstGuideBubble } from '@/common/products/filters/FitFirstGuideBubble';
import { FitFirstSwitch } from '@/common/products/filters/FitFirstSwitch';
import { ListTitle } from '@/common/products/filters/header/TitleRow';
import { colors, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { rootStores } from '@/stores';
import type { ClosetListModel } from '../useClosetList';
import { ClosetFilterChips } from './ClosetFilterChips';
import { ClosetTypeTabs } from './ClosetTypeTabs';

interface Props {
  closet: ClosetListModel;
  style?: StyleProp<ViewStyle>;
}

/** Title, switch, tabs and chips. An empty list that nothing narrows has none of them. */
export const ClosetListHeader = observer(({ closet, style }: Props) => {
  const { kind, list, selectedType } = closet;
  // All three must hold to hide the header. If a tab or a filter of hers empties the list the
  // header stays, for the tabs and chips are her way back. isClickedFilter covers a return to
  // 'all' that is still empty.
  if (list.items.length === 0 && selectedType === 'all' && !closet.isClickedFilter) return null;
  // The switch and its guide bubble come and go together, since the bubble points at the switch.
  const hasSwitch = !!kind.fitFirstSort && rootStores.currentCustomerStore.isValidSubscriber;

  return (
    <View style={[styles.header, style]}>
      <Line at="bottom" />
      <View style={styles.titleRow}>
        <ListTitle>{kind.title}</ListTitle>
        {hasSwitch && (
          <FitFirstSwitch isOn={closet.fitFirst.isOn} onToggle={closet.toggleFitFirst} />
        )}
      </View>
      <ClosetTypeTabs
        types={kind.types}
        selectedType={selectedType}
        onSelect={closet.selectType}
        openFilterView={closet.openFilterView}
      />
      <ClosetFilterChips choices={closet.choices} onDrop={closet.dropTerm} />
      {hasSwitch && <FitFirstGuideBubble style={styles.bubble} arrowStyle={styles.arrow} />}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    paddingBottom: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  titleRow: {
    height: 48,
    paddingHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  bubble: { position: 'absolute', top: 34, right: 10 },
  arrow: { alignSelf: 'flex-end', marginRight: 17 },
});
