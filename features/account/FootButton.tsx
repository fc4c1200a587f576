import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';

/** The one button of a screen, in a bar under what scrolls. */
export function FootButton(props: ComponentProps<typeof Button>) {
  return (
    <BottomBar style={styles.bar}>
      <Button {...props} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    paddingHorizontal: space.medium,
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
