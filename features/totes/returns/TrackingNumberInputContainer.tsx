/*
 * Lets her enter or correct the tracking number of a booked return. WholeTote turns the tote id of
 * the route into a tote and hands it to the form, which reads the booked return out of it and
 * passes that to useTrackingSubmit. The field shows the stored number until she types; from then
 * on her own text wins, and it goes out in upper case.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { KeyboardLiftScrollArea } from '@/common/ui/edges/KeyboardLiftScrollArea';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { keyboard } from '@/platform/device/keyboard';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { WholeTote } from '../kit/WholeTote';
import { toteLook } from '../parts/toteLook';
import { readBookedReturn } from './booked/bookedReturn';
import { useTrackingSubmit } from './booked/useTrackingSubmit';
import { SubmitButton } from './parts/SubmitButton';

/**
 * The fewest typed characters that open the submit button: 11 keep it disabled, 12 enable it.
 */
const SHORTEST = 12;

type Props = ScreenProps<'TrackingNumberInput'>;

export default (props: Props) => (
  <WholeTote id={props.route.params.toteId} title="快递单号">
    {(tote) => <TrackingNumberForm {...props} tote={tote} />}
  </WholeTote>
);

const TrackingNumberForm = observer(function TrackingNumberForm({
  navigation,
  route,
  tote,
}: Props & { tote: CurrentTote }) {
  const booked = readBookedReturn(tote, route.params.scheduledReturnType);
  // A return without a parcel or without a number gives an empty string, so the field starts
  // blank.
  const stored = booked.parcel?.shipping_code ?? '';
  // null means that she has not typed yet, which differs from a field she has emptied: after
  // clearing it the field stays blank instead of springing back to the stored number.
  const [typed, setTyped] = useState<string | null>(null);
  const { submit, isBusy } = useTrackingSubmit(
    navigation,
    booked,
    route.params.isScheduledAutoPickup,
  );
  const code = typed?.toUpperCase() ?? stored;

  return (
    <TitledScreen title="快递单号">
      <KeyboardLiftScrollArea contentContainerStyle={styles.content}>
        <View style={[toteLook.row, styles.field]}>
          <Text style={toteLook.title}>快递单号</Text>
          <TextInput
            aria-label="快递单号"
            placeholder="请输入快递单号"
            placeholderTextColor={colors.textFaint}
            number="parcel"
            autoCapitalize="characters"
            autoCorrect={false}
            value={code}
            editable={!isBusy}
            style={styles.input}
            onChangeText={setTyped}
          />
        </View>
        <View style={toteLook.row}>
          <SubmitButton
            title="提交"
            isBusy={isBusy}
            disabled={!typed || typed.length < SHORTEST || typed === stored}
            onPress={() => {
              // It would lie over the buttons of a dialog.
              keyboard.dismiss();
              // The button is disabled while typed is null, so code is her own input in upper case
              // here, never the untouched stored number.
              submit(code);
            }}
          />
        </View>
      </KeyboardLiftScrollArea>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  content: { gap: 40, paddingHorizontal: space.medium, paddingVertical: space.small },
  field: { gap: space.large, borderBottomWidth: 1, borderColor: colors.line },
  input: {
    flex: 1,
    height: 56,
    fontSize: fontSize.large,
    color: colors.text,
  },
});
