/*
 * Draws a persona question's options as picture tiles that can be ticked on and off. The selection
 * starts from what the stores hold, and a tap runs it through `toggleOption`, which applies the
 * limit. An effect then reports the result through `updateOptions`, so the parent learns of saved
 * and tapped selections by the same path.
 */
import { useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useLatest } from '@/platform/useLatest';
import { getSavedOptions } from './getSavedOptions';
import { type PortraitOption, type PortraitQuestion, toggleOption } from './toggleOption';

interface Props {
  data: Pick<PortraitQuestion, 'portrait_options'>;
  /** The most options that a new choice may leave selected. */
  maxCount?: number;
  /** Hears her saved styles at the start, and then every new selection, the oldest option first. */
  updateOptions?(selection: PortraitOption[]): void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** The styles of a persona question as pictures to choose from. */
export function PortraitOptionGrid({ data, maxCount = 2, updateOptions, ...looks }: Props) {
  // A null list gives an empty grid, and the report is then an empty selection.
  const options = data.portrait_options ?? [];
  // Read once, on mount: options that arrive later don't seed it again. A saved selection longer
  // than `maxCount` is kept as it is.
  const [selection, setSelection] = useState(() => getSavedOptions(options));
  const tell = useLatest(updateOptions);
  // The effect depends on the selection and not on the callback, so a parent that passes a new
  // function on each render isn't told again. `void` keeps the callback's result from being taken
  // for an effect cleanup.
  useLayoutEffect(() => void tell.current?.(selection), [tell, selection]);

  return (
    <View style={[styles.grid, looks.style]}>
      {options.map((option, place) => {
        // Compared by id, so a tile stays ticked if `data` is replaced by new objects with the
        // same ids.
        const isSelected = selection.some(({ id }) => id === option.id);
        return (
          <Touchable
            activeOpacity={1}
            key={place}
            role="checkbox"
            aria-label={option.content ?? undefined}
            aria-checked={isSelected}
            style={[styles.tile, looks.itemStyle, isSelected && styles.lifted]}
            onPress={() => setSelection((current) => toggleOption(current, option, maxCount))}
          >
            {/* Under the picture, until that has come. */}
            <Text style={styles.name}>{option.content}</Text>
            <AppImage source={{ uri: option.image }} qWidth={300} style={styles.picture} />
            {isSelected && <View style={[StyleSheet.absoluteFill, styles.frame]} />}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Shared by tile, picture and frame, so that their corners coincide.
 */
const RADIUS = radius.medium;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(15),
  },
  tile: {
    width: scaleSize(88),
    height: scaleSize(176),
    borderRadius: RADIUS,
    backgroundColor: colors.wash,
  },
  lifted: { boxShadow: '0 3px 8px rgba(232, 92, 64, 0.35)' },
  picture: { flex: 1, borderRadius: RADIUS },
  name: {
    position: 'absolute',
    top: '45%',
    left: 4,
    right: 4,
    fontSize: fontSize.small,
    color: colors.textSoft,
    textAlign: 'center',
  },
  frame: { borderWidth: 2, borderRadius: RADIUS, borderColor: colors.accent },
});
