/*
 * Floats a button over a list that opens the 'Closet' route, but only if `requireSignIn` returns a
 * truthy value.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { requireSignIn } from '../../requireSignIn';
import { FloatBadgeButton } from '../FloatBadgeButton';

interface Props {
  navigation: AppNavigation;
  /** Replaces the usual placement, above the scroll-to-top button. */
  style?: StyleProp<ViewStyle>;
}

export function ClosetFloatButton({ navigation, style }: Props) {
  // A given `style` isn't merged with `styles.place`, so it must bring its own position if the
  // button is still to float.
  return (
    <FloatBadgeButton
      aria-label="愿望衣橱"
      source={require('@/assets/images/product_list/closet_float.svg')}
      style={style ?? styles.place}
      onClick={() => requireSignIn() && navigation.navigate('Closet')}
    />
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 126, zIndex: 1 },
});
