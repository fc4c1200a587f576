import { StyleSheet, View, type ViewProps } from 'react-native';
import { EdgesTaken } from './EdgesTaken';
import { useInsets } from './useInsets';

/**
 * A view at the bottom edge. Style it as for a phone without a system bar: it grows by what that
 * bar still covers here, and its background reaches under it.
 */
export function BottomBar({ style, children, ...props }: ViewProps) {
  const { bottom } = useInsets();
  const own = StyleSheet.flatten(style) ?? {};
  const grown = {
    paddingBottom: Number(own.paddingBottom ?? own.paddingVertical ?? own.padding ?? 0) + bottom,
    ...(typeof own.height === 'number' && { height: own.height + bottom }),
  };

  return (
    <View {...props} style={[style, grown]}>
      <EdgesTaken bottom={bottom}>{children}</EdgesTaken>
    </View>
  );
}
