/*
 * Holds the state of a picker's wheels and draws them under a bar with cancel, title and confirm.
 * A turned wheel comes back from LinkedWheels as its number and the new row; `turn` has
 * `turnWheel` rebuild the whole list from the data, keeps it as state and passes its values to
 * `onTurn`. Confirming reads the same state, so it hands over what the latest turn left, and
 * cancelling hands over nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickerConfig, PickerValue } from '@/stores/app/PickerConfig';
import { colors, fontSize, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Line } from '../ui/Line';
import { Text } from '../ui/text/Text';
import { LinkedWheels } from './LinkedWheels';
import { chosenValues, openWheels, turnWheel } from './wheels';

interface Props {
  config: PickerConfig;
  onTurn: (values: PickerValue[]) => void;
  onConfirm: (values: PickerValue[]) => void;
  onCancel: () => void;
}

/** The title between its two buttons, and the wheels. */
export function WheelPicker({ config, onTurn, onConfirm, onCancel }: Props) {
  const { data, defaultValue, uiConfig } = config;
  // Runs at mount only. A later `defaultValue` doesn't move the wheels, so a different picker
  // needs a fresh mount.
  const [wheels, setWheels] = useState(() => openWheels(data, defaultValue));

  function turn(wheel: number, index: number) {
    // Worked out once, so that the state and the caller get the same result. Wheels behind the
    // turned one may change with it.
    const turned = turnWheel(data, wheels, wheel, index);
    setWheels(turned);
    onTurn(chosenValues(turned));
  }

  return (
    <>
      <View style={styles.bar}>
        <Line at="bottom" />
        <Touchable style={styles.button} onPress={onCancel}>
          <Text style={styles.cancel}>{uiConfig?.pickerCancelText ?? '取消'}</Text>
        </Touchable>
        <Text numberOfLines={1} style={styles.title}>
          {uiConfig?.pickerTitleText}
        </Text>
        <Touchable style={styles.button} onPress={() => onConfirm(chosenValues(wheels))}>
          <Text style={styles.confirm}>{uiConfig?.pickerConfirmText ?? '确定'}</Text>
        </Touchable>
      </View>
      <LinkedWheels wheels={wheels} uiConfig={uiConfig} onTurn={turn} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  button: { height: 50, justifyContent: 'center', paddingHorizontal: space.medium + 4 },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
  },
  cancel: { fontSize: 15, color: colors.textFaint },
  confirm: { fontSize: 15, fontWeight: '600', color: colors.accent },
});
