/*
 * Lists the delivery methods of an order draft by group and hands her choice back to it. The panel
 * keeps no state of its own: the options, the current method and the durations come from the draft
 * on each render, and a tap goes to `selectExpress`, which asks for the price again. The rows only
 * draw what they are given.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { ExpressOption } from '../kit/order/ExpressOption';
import { ExpressTags } from '../kit/order/ExpressTags';
import { PanelCloseButton } from '../kit/panels/PanelCloseButton';
import type { OrderDraft } from './OrderDraft';

/** Reads the draft itself: the durations may arrive while it is open. */
export const ExpressPickerPanel = observer(({ draft }: { draft: OrderDraft }) => {
  const { panelStore } = rootStores;
  // `currentExpress` is a pending order's own method if there is one, so the marked row can differ
  // from the one she chose.
  const { expressData, currentExpress, durations } = draft;

  // The panel closes at once and does not wait for the new price. The id is the option's own, not
  // that of its express type.
  function select({ id }: ExpressOption) {
    panelStore.hide();
    draft.selectExpress(id);
  }

  // Durations are looked up by express type, so two options of one type show the same text. While
  // the draft has no current method, no row is marked.
  return (
    <View role="dialog" aria-label="选择配送方式">
      <Text style={styles.heading}>选择配送方式</Text>
      <PanelCloseButton onPress={() => panelStore.hide()} />
      <ScrollView style={styles.list} contentContainerStyle={styles.groups}>
        {expressData?.express_groups?.map((group, place) => (
          <View key={place}>
            {!!expressData.show_express_group_title && (
              <Text style={[styles.group, place > 0 && styles.laterGroup]}>{group.title}</Text>
            )}
            {group.subscription_type_express_types?.map((option, row) => (
              <ExpressOptionRow
                key={row}
                option={option}
                duration={durations.get(option.express_type?.id)}
                isSelected={!!currentExpress && option.id === currentExpress.id}
                onPress={() => select(option)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

interface RowProps {
  option: ExpressOption;
  /**
   * Missing until the answer for its company has come, and the row then simply leaves the line
   * out.
   */
  duration: Maybe<string>;
  isSelected: boolean;
  onPress(): void;
}

/**
 * A disabled row keeps its title and tips in grey but loses the mark and the duration. The mark's
 * box stays at its width of 20, so the titles remain in line.
 */
function ExpressOptionRow({ option, duration, isSelected, onPress }: RowProps) {
  const { disabled, tips } = option;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.mark}>{!disabled && <ChoiceMark isChosen={isSelected} />}</View>
      <View style={styles.texts}>
        <Text style={[styles.title, disabled && styles.greyed]}>
          {option.express_title}
          {!!tips && <Text style={styles.tips}>{`  ${tips}`}</Text>}
        </Text>
        {!disabled && !!duration && <Text style={styles.duration}>{duration}</Text>}
      </View>
      <ExpressTags tags={option.btn_tags} borderWidth={1} />
    </Touchable>
  );
}

/**
 * Only the list scrolls, beyond a height of 440, so the heading and the close button stay in
 * sight.
 */
const styles = StyleSheet.create({
  heading: {
    padding: space.medium,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  list: { maxHeight: 440 },
  groups: { paddingHorizontal: space.medium, paddingBottom: space.large },
  group: { marginVertical: 4, fontSize: fontSize.small, color: colors.textFaint },
  laterGroup: { marginTop: space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  mark: { width: 20 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: fontSize.body, color: colors.text },
  greyed: { color: colors.textFaint },
  tips: { fontSize: 11, color: '#bbb' },
  duration: { fontSize: fontSize.small, color: colors.textSoft },
});
