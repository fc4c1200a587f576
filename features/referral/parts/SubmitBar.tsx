import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import type { ButtonProps } from '@/common/ui/buttons/Button';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Line } from '@/common/ui/Line';

/** A screen's main button at its foot. The children stand before it. */
export function SubmitBar({ children, ...button }: PropsWithChildren<ButtonProps>) {
  return (
    <BottomBar style={styles.bar}>
      <Line at="top" />
      {children}
      <Button {...button} style={styles.button} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    paddingHorizontal: '4%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  button: { flex: 1, backgroundColor: colors.highlight },
});
