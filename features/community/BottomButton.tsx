/*
 * Passes its props to a button and frames it in a padded white bar with a line along the top.
 */
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Button, type ButtonProps } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Line } from '@/common/ui/Line';

/** A bar under a list or a form, filled by one button. */
export function BottomButton(props: ButtonProps) {
  // The props come after isBold, so a caller can switch it off.
  return (
    <BottomBar style={styles.bar}>
      <Line at="top" />
      <Button isBold {...props} />
    </BottomBar>
  );
}

/**
 * The top padding grows by the hairline, so the line takes no space from the button.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    paddingTop: space.small + StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
});
