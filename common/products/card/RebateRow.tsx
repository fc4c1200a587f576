/*
 * Draws a one-line tag that is as wide as its text, up to 66% of the row, and cuts off what
 * doesn't fit.
 */
import { StyleSheet } from 'react-native';
import { colors, radius } from '../../theme';
import { Text } from '../../ui/text/Text';
import { INSET } from './cardGeometry';

/**
 * The whole row: the tag's 18 plus a margin of (24 - 18) / 2 = 3 above and below it.
 */
export const REBATE_HEIGHT = 24;
const TAG_HEIGHT = 18;

/** Leaves the end of its row to the add button. */
export function RebateRow({ text }: { text: string }) {
  return (
    <Text numberOfLines={1} style={styles.tag}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '66%',
    marginLeft: INSET,
    marginVertical: (REBATE_HEIGHT - TAG_HEIGHT) / 2,
    paddingHorizontal: 5,
    borderRadius: radius.small,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: TAG_HEIGHT,
    fontWeight: '500',
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
