/*
 * Lays out one wheel for each state it is given and reports turns with the wheel's position. It
 * keeps no state: the chosen rows come in as props, and a turn shows up there only once the owner
 * has passed new ones.
 */
import { StyleSheet, View } from 'react-native';
import type { PickerConfig } from '@/stores/app/PickerConfig';
import { colors, fontSize, radius, space } from '../theme';
import { Wheel } from './Wheel';
import { ROW_HEIGHT, ROWS_AROUND } from './WheelGestures';
import { shortenLabel, type WheelState } from './wheels';

interface Props extends Pick<PickerConfig, 'uiConfig'> {
  wheels: readonly WheelState[];
  /**
   * The first number is the wheel's place from the left, the second the row it was turned to.
   */
  onTurn: (wheel: number, index: number) => void;
}

/** The wheels side by side, over the band that marks the chosen row. */
export function LinkedWheels({ wheels, uiConfig, onTurn }: Props) {
  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      {wheels.map(({ entries, index }, position) => (
        <Wheel
          key={position}
          labels={entries.map((entry) => shortenLabel(`${entry}`, uiConfig?.pickerTextEllipsisLen))}
          index={index}
          flex={uiConfig?.wheelFlex?.[position] ?? 1}
          fontSize={wheels.length > 2 ? fontSize.large : fontSize.title}
          onTurn={(row) => onTurn(position, row)}
        />
      ))}
    </View>
  );
}

/**
 * The height is an odd number of rows, so one is in the middle: with two rows around it, five rows
 * in all, and the band starts two rows down.
 */
const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    height: (2 * ROWS_AROUND + 1) * ROW_HEIGHT,
    marginHorizontal: space.medium,
    marginVertical: space.small,
  },
  band: {
    position: 'absolute',
    top: ROWS_AROUND * ROW_HEIGHT,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: radius.large,
    backgroundColor: colors.wash,
  },
});
