import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { getBirthdayTip } from './birthdayRules';

interface Props {
  /** What she chose on the wheel. Without them the tip is about her stored birthday. */
  labels?: readonly PickerValue[] | null;
}

/** Stands to the right of a birthday field's label, when there is something to say. */
export const BirthdayTip = observer(function BirthdayTip({ labels }: Props) {
  const tip = getBirthdayTip(labels);
  if (!tip) return null;
  return (
    <Text numberOfLines={1} style={styles.tip}>
      {tip}
    </Text>
  );
});

const styles = StyleSheet.create({
  tip: { flexShrink: 1, marginLeft: 8, fontSize: 11, color: colors.accent },
});
