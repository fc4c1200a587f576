/** What the bars at the foot of a product page are put together from. */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Text } from '@/common/ui/text/Text';

export function Bar({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <BottomBar style={[barStyles.bar, style]}>{children}</BottomBar>;
}

export const BarDivider = () => <View style={barStyles.divider} />;

interface ButtonProps {
  title: string;
  disabled?: boolean;
  /** It can be tapped, but has yet to get what it needs. */
  isAwaited?: boolean;
  /** What she has tapped it for is under way. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
}

/** Fills the rest of the bar. */
export function BarButton({ title, disabled, isAwaited, ...props }: ButtonProps) {
  const isBusy = !disabled && props.isBusy;
  return (
    <Touchable
      {...guideTarget('product button')}
      disabled={disabled}
      aria-busy={isAwaited || isBusy}
      style={[barStyles.button, disabled && barStyles.disabled, props.style]}
      onPress={props.onPress}
    >
      <Text style={[barStyles.title, isBusy && barStyles.hidden]}>{title}</Text>
      {isBusy && <Spinner type="circle" size={18} color={colors.white} style={barStyles.spinner} />}
    </Touchable>
  );
}

export const barStyles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.small,
    paddingRight: space.medium,
    borderTopWidth: 1,
    borderTopColor: '#f3f3f3',
    backgroundColor: colors.white,
  },
  divider: { width: 1, height: 24, backgroundColor: colors.line },
  button: {
    flex: 1,
    height: 44,
    marginLeft: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.highlight,
  },
  disabled: { backgroundColor: 'rgba(234, 92, 57, 0.3)' },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
  // A narrow button has no room beside its title.
  hidden: { opacity: 0 },
  spinner: { position: 'absolute' },
  entry: { width: 68, height: 56, alignItems: 'center', justifyContent: 'center' },
  entryIcon: { height: 26, justifyContent: 'center' },
  label: { fontSize: 10, color: colors.textSoft },
});
