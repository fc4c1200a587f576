import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';

interface Props {
  text: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** The arrow points down from the middle, instead of up from the left. */
  bottom?: boolean;
  hiddenClose?: boolean;
  /** Of the text. */
  size?: number;
}

/** A one-line hint with an arrow to what it explains. */
export function GuideBubble({
  text,
  onPress,
  style,
  arrowStyle,
  contentStyle,
  backgroundColor = '#000',
  bottom,
  hiddenClose,
  size = 13,
}: Props) {
  return (
    <Touchable style={style} onPress={onPress}>
      {!bottom && (
        <View
          style={[styles.arrow, styles.up, { borderBottomColor: backgroundColor }, arrowStyle]}
        />
      )}
      <View style={[styles.body, { backgroundColor }, contentStyle]}>
        <Text numberOfLines={1} style={[styles.text, { fontSize: size }]}>
          {text}
        </Text>
        {!hiddenClose && <Icon name="close" size={14} color={colors.white} />}
      </View>
      {bottom && (
        <View
          style={[styles.arrow, styles.down, { borderTopColor: backgroundColor }, arrowStyle]}
        />
      )}
    </Touchable>
  );
}

const ARROW = 10;

const styles = StyleSheet.create({
  arrow: {
    width: 2 * ARROW,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  // Each overlaps the body, so that no seam shows while the bubble moves.
  up: { marginLeft: 40, marginBottom: -1, borderBottomWidth: ARROW },
  down: { alignSelf: 'center', marginTop: -1, borderTopWidth: ARROW },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radius.medium,
  },
  text: { flexShrink: 1, color: colors.white },
});
