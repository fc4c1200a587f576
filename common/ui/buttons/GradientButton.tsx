/*
 * Draws a button whose ground runs from a light orange on the left to the accent colour on the
 * right, and hands taps to `onPress`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '../../theme';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

/**
 * The pill's radius is half of this, 25, so the ends stay round if the height changes.
 */
const HEIGHT = 50;

interface Props {
  title: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A pill in the accent gradient, as wide as it is given room. */
export function GradientButton({ title, onPress, style, testID }: Props) {
  // The caller's `style` reaches only the outer touch area, so it can set margins or width but not
  // the pill's own height or colours.
  return (
    <Touchable testID={testID} style={style} onPress={onPress}>
      <LinearGradient
        colors={['#f58560', colors.accent]}
        start={[0, 0]}
        end={[1, 0]}
        style={styles.pill}
      >
        <Text style={styles.title}>{title}</Text>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: fontSize.large, fontWeight: '600', letterSpacing: 1, color: colors.white },
});
