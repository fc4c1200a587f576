/*
 * Draws a header with a confirm button above day tabs and a list of slots, and hands the chosen
 * slot on as a `Choice`. The days are computed once from the time of opening; the tabs set `day`,
 * the list sets `slot`, and nothing leaves before confirm is tapped. Tabs and list find their
 * active entry by object identity, so both must get the objects held in `days`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { chinaNow } from '@/platform/clocks';
import { CallbackTimeTabs } from './CallbackTimeTabs';
import { describeCallback, getCallbackDays, type Slot } from './callbackTimes';
import type { Choice } from './questionnaires';
import { TimeFieldList } from './TimeFieldList';

interface Props {
  /** The question that follows. */
  to: string;
  onChoose(choice: Choice): void;
}

/** When the staff may call her, today or tomorrow. */
export function CallbackTimePicker({ to, onChoose }: Props) {
  // Read once, so that the slots and the sentence in `confirm` rest on the same moment, however
  // long she waits.
  const [startDate] = useState(chinaNow);
  const [days] = useState(() => getCallbackDays(startDate));
  const [day, setDay] = useState(days[0]);
  const [slot, setSlot] = useState<Slot>();
  // Narrows the type: tomorrow always has slots, so `days` is never empty.
  if (!day) return null;

  const confirm = () => {
    // Without a slot the tap does nothing.
    if (slot) onChoose({ value: slot.time, to, message: describeCallback(startDate, day, slot) });
  };

  return (
    <View role="dialog" aria-label="请选择接听时间" style={styles.picker}>
      <View style={styles.header}>
        <Line at="bottom" />
        <Text style={styles.title}>请选择接听时间</Text>
        <Touchable style={styles.confirm} onPress={confirm}>
          <Text style={styles.confirmText}>确认</Text>
        </Touchable>
      </View>
      <CallbackTimeTabs
        days={days}
        active={day}
        onChange={(tapped) => {
          setDay(tapped);
          // A slot of the other day would otherwise stay chosen and be confirmed under the wrong
          // day's name.
          setSlot(undefined);
        }}
      />
      <TimeFieldList key={day.name} timeFields={day.slots} selectedItem={slot} onSelect={setSlot} />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  title: {
    flex: 1,
    marginLeft: space.medium,
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
  },
  confirm: { height: 44, paddingHorizontal: space.medium, justifyContent: 'center' },
  confirmText: { fontSize: 15, color: colors.accent },
});
