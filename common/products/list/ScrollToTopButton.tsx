/*
 * Floats a button over a list that scrolls it smoothly back to offset 0.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FloatBadgeButton } from '../FloatBadgeButton';

interface Props {
  /** The list to bring back to its top. */
  component?: { scrollToOffset(target: { offset: number; animated?: boolean }): void } | null;
  /** Replaces the usual placement. */
  style?: StyleProp<ViewStyle>;
}

/**
 * As long as no list has been given, a press does nothing.
 */
export function ScrollToTopButton({ component, style }: Props) {
  return (
    <FloatBadgeButton
      aria-label="回到顶部"
      source={require('@/assets/images/product_list/back_to_top.svg')}
      style={style ?? styles.place}
      onClick={() => component?.scrollToOffset({ offset: 0, animated: true })}
    />
  );
}

/**
 * A given style takes the place of this whole block, so it must bring its own position.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 60, zIndex: 1 },
});
