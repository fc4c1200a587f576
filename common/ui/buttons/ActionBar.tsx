import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors, space } from '../../theme';
import { BottomBar } from '../edges/BottomBar';
import { Line } from '../Line';
import { Button, type ButtonProps } from './Button';

/** The row of buttons at the foot of a screen. */
export function ActionBar({ children }: PropsWithChildren) {
  return (
    <BottomBar style={styles.bar}>
      <Line at="top" />
      {children}
    </BottomBar>
  );
}

/** Shares its row with the others. */
export function ActionButton({ style, ...props }: ButtonProps) {
  return <Button isBold={!props.isOutlined} {...props} style={[styles.button, style]} />;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    paddingTop: space.small + StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  button: { flexGrow: 1, flexBasis: 0, minWidth: 0, paddingHorizontal: 0 },
});
