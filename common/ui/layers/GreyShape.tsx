import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '../../theme';

/** Stands where a picture or a line of text will, until its answer has come. */
export const GreyShape = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.shape, style]} />
);

const styles = StyleSheet.create({
  shape: { height: 14, borderRadius: radius.medium, backgroundColor: colors.wash },
});
