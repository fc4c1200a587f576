import type { ComponentProps, ReactNode } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../theme';
import { Text } from './text/Text';

export { BarButtonItem } from './buttons/BarButtonItem';
export { SafeAreaView } from './edges/SafeAreaView';

interface Props {
  title?: string | null;
  /** Where it is cut if it is too long: at its end, unless told otherwise. */
  ellipsizeMode?: TextProps['ellipsizeMode'];
  /** Drawn in place of the title. */
  titleView?: ReactNode;
  leftBarButtonItem?: ReactNode;
  rightBarButtonItem?: ReactNode;
  hasBottomLine?: boolean;
  /** Lets `style` carry animated values. */
  isAnimated?: boolean;
  style?: ComponentProps<typeof Animated.View>['style'];
  headerTitleViewStyle?: StyleProp<ViewStyle>;
  /** Added to both side slots. */
  barButtonItemStyle?: StyleProp<ViewStyle>;
  /** A style, added to the title. */
  titleColor?: StyleProp<TextStyle>;
  pointerEvents?: 'auto' | 'none' | 'box-none';
}

/** The header that every screen draws for itself. */
export function NavigationBar({
  title,
  ellipsizeMode,
  titleView,
  leftBarButtonItem,
  rightBarButtonItem,
  hasBottomLine = true,
  isAnimated,
  style,
  headerTitleViewStyle,
  barButtonItemStyle,
  titleColor,
  pointerEvents = 'auto',
}: Props) {
  const Bar = (isAnimated ? Animated.View : View) as typeof Animated.View;
  return (
    <Bar style={[styles.bar, hasBottomLine && styles.line, touches[pointerEvents], style]}>
      <View style={[styles.side, barButtonItemStyle]}>{leftBarButtonItem}</View>
      <View style={[styles.middle, headerTitleViewStyle]}>
        {titleView ||
          (!!title && (
            <Text
              role="heading"
              numberOfLines={1}
              ellipsizeMode={ellipsizeMode}
              style={[styles.title, titleColor]}
            >
              {title}
            </Text>
          ))}
      </View>
      <View style={[styles.side, barButtonItemStyle]}>{rightBarButtonItem}</View>
    </Bar>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  line: { borderBottomWidth: 1, borderBottomColor: '#f6f6f6' },
  // As wide as its button, if that is wider. The title has what is left.
  side: { minWidth: '15%', height: '100%', justifyContent: 'center' },
  middle: { flex: 1, height: '100%', justifyContent: 'center' },
  title: {
    fontSize: 17,
    fontWeight: '700',
    letterSpacing: -0.41,
    color: '#333',
    textAlign: 'center',
  },
});

// A browser knows "box-none" only from a style sheet.
const touches = StyleSheet.create({
  auto: {},
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
});
