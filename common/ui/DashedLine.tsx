import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors, radius } from '../theme';

interface Props {
  lineWidth: number;
  color?: string;
  /** The colour of what the line lies on. */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Phones dash only a border that goes all round, so the lower side of a flat box is masked. */
export function DashedLine({
  lineWidth,
  color = '#ccc',
  backgroundColor = colors.white,
  style,
}: Props) {
  return (
    <View style={[{ height: lineWidth, overflow: 'hidden' }, style]}>
      <View
        style={{
          height: 0,
          borderWidth: lineWidth,
          borderColor: color,
          borderStyle: 'dashed',
          borderRadius: radius.small,
        }}
      />
      <View style={{ height: lineWidth, marginTop: -lineWidth, backgroundColor }} />
    </View>
  );
}
