/*
 * Draws a round mark from `isChosen` alone. It keeps no state and takes no taps, so the parent
 * must handle the press and pass the new value down.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme';
import { Icon } from '../pictures/Icon';

/** An empty ring or a ticked disc. The control around it carries the role. */
export function ChoiceMark({
  isChosen,
  style,
}: {
  isChosen: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.mark, isChosen && styles.chosen, style]}>
      {isChosen && <Icon name="check" size={13} color={colors.white} />}
    </View>
  );
}

/**
 * The radius is half of the 20-point side; change them together or the mark is no longer round.
 */
const styles = StyleSheet.create({
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#ccc',
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accent },
});
