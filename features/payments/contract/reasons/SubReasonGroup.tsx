/*
 * Shows the sub-reasons of the form's current reason as chips that toggle in the form. It observes
 * the form itself, since its only prop is the same object throughout and wouldn't cause a redraw.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Bubble } from '../views/Bubble';
import type { CancelForm } from './CancelForm';
import { ReasonToggleButton } from './ReasonToggleButton';

/** The chips under the chosen reason, if it has any. */
export const SubReasonGroup = observer(({ form }: { form: CancelForm }) => {
  // The empty object stands in when no reason is chosen, so the check below covers that case as
  // well as a reason without sub-reasons.
  const { subReasons, note, isSingle } = form.reason ?? {};
  if (!subReasons) return null;
  // Single-choice chips are wide and the others about half of that: two of 131 and the gap of 10
  // make 272, close to 275.
  return (
    <Bubble>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.chips}>
        {subReasons.map((text) => (
          <ReasonToggleButton
            key={text}
            text={text}
            isSelected={form.chosenSubReasons.includes(text)}
            style={{ width: scaleSize(isSingle ? 275 : 131) }}
            titleStyle={styles.title}
            onPress={() => form.toggleSubReason(text)}
          />
        ))}
      </View>
    </Bubble>
  );
});

const styles = StyleSheet.create({
  note: { fontSize: fontSize.small, color: colors.textFaint, textAlign: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  title: { fontSize: fontSize.small },
});
