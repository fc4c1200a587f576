import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { Button } from '@/common/ui/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';

/** The row at the foot of a screen. */
export function ActionBar({ children }: PropsWithChildren) {
  return <BottomBar style={styles.bar}>{children}</BottomBar>;
}

/** Shares the row evenly with its neighbour. */
export function ActionButton(props: ComponentProps<typeof Button>) {
  return <Button {...props} style={styles.button} />;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  button: { flex: 1, minWidth: 0 },
});
