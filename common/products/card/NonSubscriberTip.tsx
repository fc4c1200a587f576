/*
 * A fixed line of text on a pink ground, as wide as its words, which a caller places through
 * `style`.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { radius } from '../../theme';
import { Text } from '../../ui/text/Text';

/** Takes a strip 20 points high. */
export function NonSubscriberTip({ style }: { style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.tip, style]}>会员免费穿</Text>;
}

/**
 * The margin of 3 and the line height of 17 make up the 20 points.
 */
const styles = StyleSheet.create({
  tip: {
    alignSelf: 'flex-start',
    marginTop: 3,
    paddingHorizontal: 5,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 17,
    color: '#f2587b',
    backgroundColor: '#fff0f3',
  },
});
