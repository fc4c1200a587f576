import type { Ref } from 'react';
import { Text as PlainText, Platform, StyleSheet, type TextProps } from 'react-native';
import { tapProps } from '@/platform/gestures/tapProps';

/**
 * Deep in a page an iPhone gives a text a hair less height than it has measured, and leaves out the last
 * line that no longer fits.
 */
function leaveHair(style: TextProps['style']) {
  const lineHeight = StyleSheet.flatten(style)?.lineHeight;
  return lineHeight ? { lineHeight: lineHeight - 0.01 } : null;
}

/** The app's text: the layouts have fixed sizes, so it ignores the system's font scale. */
export function Text({ style, onPress, ...props }: TextProps & { ref?: Ref<PlainText> }) {
  return (
    <PlainText
      allowFontScaling={false}
      {...props}
      {...(onPress && tapProps(onPress))}
      style={[styles.text, style, Platform.OS === 'ios' && leaveHair(style)]}
    />
  );
}

const styles = StyleSheet.create({
  // Without a family some Android makers' fonts are measured too narrow and get cut off. The shell gives
  // the phone's own font this name.
  text: Platform.select({ android: { fontFamily: 'phone' }, default: {} }),
});
