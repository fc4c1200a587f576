import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Button, type ButtonProps } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';

/** A bar under a list or a form, filled by one button. */
export function BottomButton(props: ButtonProps) {
  return (
    <BottomBar style={styles.bar}>
      <Button isBold {...props} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
