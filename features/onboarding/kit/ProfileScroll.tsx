/*
 * Wraps a `ScrollView` with the side margins of a profile page, no bounce and no scroll bar.
 */
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { scaleSize } from '@/common/ui/scaleSize';

/** The body of a profile page, above its `ActionBar`. */
export function ProfileScroll({ contentContainerStyle, ...props }: ScrollViewProps) {
  // The content style is taken out of the props and merged, while other props come last and can
  // override the defaults.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaleSize(28), paddingBottom: 20 },
});
