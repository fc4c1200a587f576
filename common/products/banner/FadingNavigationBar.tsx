import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '../../theme';
import { useInsets } from '../../ui/edges/useInsets';
import { BarButtonItem, NavigationBar } from '../../ui/NavigationBar';

const BAR_HEIGHT = 44;

interface Props {
  /** The list's vertical offset. */
  scrollY: Animated.Value;
  /** The bar is clear up to the first offset and opaque from the second. */
  fadeBetween: readonly [start: number, end: number];
  title?: string | null;
  /** In place of the back button. */
  leftBarButtonItem?: ReactNode;
  rightBarButtonItem?: ReactNode;
  hasBottomLine?: boolean;
  /** Between its buttons, what lies under the bar can be touched. */
  letsTouchesThrough?: boolean;
}

/** How much of the list's top the bar covers. */
export const useFadingBarHeight = () => useInsets().top + BAR_HEIGHT;

/** Lies over the top of a list. Its ground and title fade in; the buttons always show. */
export function FadingNavigationBar(props: Props) {
  const { scrollY, title, rightBarButtonItem, hasBottomLine = false, letsTouchesThrough } = props;
  const [start, end] = props.fadeBetween;
  const navigation = useNavigation();
  const { top } = useInsets();
  const opacity = useMemo(
    () =>
      scrollY.interpolate({ inputRange: [start, end], outputRange: [0, 1], extrapolate: 'clamp' }),
    [scrollY, start, end],
  );

  return (
    <View style={[styles.place, letsTouchesThrough && styles.open]}>
      <Animated.View testID="fading-bar" style={[styles.ground, { paddingTop: top, opacity }]}>
        <NavigationBar title={title} hasBottomLine={hasBottomLine} />
      </Animated.View>
      <NavigationBar
        hasBottomLine={false}
        style={styles.buttons}
        pointerEvents="box-none"
        headerTitleViewStyle={styles.middle}
        leftBarButtonItem={
          props.leftBarButtonItem ?? <BarButtonItem buttonType="back" onPress={navigation.goBack} />
        }
        rightBarButtonItem={rightBarButtonItem}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  open: { pointerEvents: 'box-none' },
  ground: { backgroundColor: colors.white, pointerEvents: 'none' },
  middle: { pointerEvents: 'none' },
  buttons: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'transparent' },
});
